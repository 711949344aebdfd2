import { useEffect, useEffectEvent, useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { FONTS } from '@/theme/fontTable';
import { Theme } from '@/theme/palette';
import { PdfPages } from '../browser/PdfPages';
import { say } from '../browser/say';
import { openLink } from '../links.web';
import type * as phone from './PdfPage';

/** What a phone waits, too. */
const TIME_LIMIT = 60_000;
/** Some browsers never report their own viewer as loaded. */
const VIEWER_LIMIT = 3000;

/** What the address holds; undefined where another host lets nobody but the browser itself read it. */
async function read(address: string): Promise<Blob | undefined> {
  const { origin, protocol, href } = new URL(address, window.location.href);
  if (protocol !== 'https:' && protocol !== 'http:') throw new Error('This is no document.');
  const signal = AbortSignal.timeout(TIME_LIMIT);
  const response = await fetch(href, { cache: 'no-store', credentials: 'include', signal }).catch((error) => {
    if (origin === window.location.origin) throw error;
  });
  if (!response) return undefined;
  const bytes = await response.arrayBuffer();
  const start = new TextDecoder().decode(bytes.slice(0, 1024));
  if (!response.ok || !start.includes('%PDF-')) throw new Error('The document could not be loaded.');
  return new Blob([bytes], { type: 'application/pdf' });
}

interface DocumentProps {
  address: string;
  /** What the address holds, if this page may read it. */
  content?: Blob;
  onLoad(): void;
}

/** For a browser that shows no document inside a page. */
function OpenElsewhere({ address, onLoad }: DocumentProps) {
  const settled = useEffectEvent(onLoad);
  useEffect(() => {
    settled();
  }, []);
  const label = say({
    en: 'Open the document',
    de: 'Dokument öffnen',
    nl: 'Document openen',
    fr: 'Ouvrir le document',
    da: 'Åbn dokumentet',
  });
  return (
    <Pressable
      accessibilityRole="link"
      onPress={() => openLink(new URL(address, window.location.href).href)}
      style={({ pressed }) => [styles.link, pressed && styles.pressed]}
    >
      <Text style={styles.words}>{label}</Text>
    </Pressable>
  );
}

export function PdfPage({ address, onError, onLoad, style, testID }: phone.PdfPageProps) {
  const [shown, setShown] = useState<{ address: string; content?: Blob }>();
  const failed = useEffectEvent((error: unknown) => onError?.(error as Error));
  useEffect(() => {
    let isCurrent = true;
    read(address).then(
      (content) => isCurrent && setShown({ address, content }),
      (error) => isCurrent && failed(error),
    );
    return () => {
      isCurrent = false;
    };
  }, [address]);

  return (
    <View style={[styles.page, style]} testID={testID}>
      {shown && <Document key={shown.address} {...shown} onLoad={() => onLoad?.()} />}
    </View>
  );
}

function Document({ address, content, onLoad }: DocumentProps) {
  const [isDrawn, setDrawn] = useState(true);
  if (content && isDrawn) {
    return <PdfPages content={content} onLoad={onLoad} onError={() => setDrawn(false)} />;
  }
  return navigator.pdfViewerEnabled ? (
    <Viewer {...{ address, content, onLoad }} />
  ) : (
    <OpenElsewhere {...{ address, onLoad }} />
  );
}

/** The browser's own. */
function Viewer({ address, content, onLoad }: DocumentProps) {
  const [source] = useState(() => (content ? URL.createObjectURL(content) : address));
  const settled = useEffectEvent(onLoad);
  useEffect(() => {
    const late = setTimeout(settled, VIEWER_LIMIT);
    return () => {
      clearTimeout(late);
      URL.revokeObjectURL(source);
    };
  }, [source]);
  return (
    <iframe
      title={say({ en: 'Document', de: 'Dokument', nl: 'Document', fr: 'Document', da: 'Dokument' })}
      src={`${source}#toolbar=0&view=FitH`}
      style={{ border: 0, width: '100%', height: '100%' }}
      onLoad={onLoad}
    />
  );
}

const navy = Theme.primaryColors.darkChambray;

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center' },
  link: {
    alignSelf: 'center',
    minHeight: 48,
    paddingHorizontal: 24,
    justifyContent: 'center',
    borderWidth: 1.5,
    borderColor: navy,
    borderRadius: 24,
  },
  pressed: { opacity: 0.6 },
  words: { color: navy, fontFamily: FONTS.VidododEzezSemiBold, fontSize: 16 },
});
