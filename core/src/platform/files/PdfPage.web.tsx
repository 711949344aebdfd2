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

/** The document as an address of this page, so that a refusal is noticed; one of another host is shown unseen. */
async function load(address: string): Promise<string> {
  const { origin, protocol, href } = new URL(address, window.location.href);
  if (protocol !== 'https:' && protocol !== 'http:') throw new Error('This is no document.');
  if (origin !== window.location.origin) return href;
  const response = await fetch(href, { cache: 'no-store', signal: AbortSignal.timeout(TIME_LIMIT) });
  const content = await response.blob();
  if (!response.ok || !content.type.includes('pdf')) throw new Error('The document could not be loaded.');
  return URL.createObjectURL(content);
}

/** For a document of another host, in a browser that shows none inside a page. */
function OpenElsewhere({ address }: { address: string }) {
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
      onPress={() => openLink(address)}
      style={({ pressed }) => [styles.link, pressed && styles.pressed]}
    >
      <Text style={styles.words}>{label}</Text>
    </Pressable>
  );
}

export function PdfPage({ address, onError, onLoad, style, testID }: phone.PdfPageProps) {
  const [shown, setShown] = useState<string>();
  const failed = useEffectEvent((error: unknown) => onError?.(error as Error));
  useEffect(() => {
    let current = true;
    let found: string | undefined;
    load(address).then(
      (loaded) => {
        found = loaded;
        if (current) setShown(loaded);
      },
      (error) => current && failed(error),
    );
    return () => {
      current = false;
      if (found?.startsWith('blob:')) URL.revokeObjectURL(found);
    };
  }, [address]);

  return (
    <View style={[styles.page, style]} testID={testID}>
      {shown && <Document address={address} content={shown} onLoad={() => onLoad?.()} />}
    </View>
  );
}

interface DocumentProps {
  address: string;
  /** What `load` made of the address. */
  content: string;
  onLoad(): void;
}

function Document({ address, content, onLoad }: DocumentProps) {
  const [isDrawn, setDrawn] = useState(content.startsWith('blob:'));
  const isLink = !navigator.pdfViewerEnabled && !isDrawn;
  const settled = useEffectEvent(onLoad);
  useEffect(() => {
    if (isLink) settled();
  }, [isLink]);

  if (navigator.pdfViewerEnabled) {
    return (
      <iframe
        title="Document"
        src={`${content}#toolbar=0&view=FitH`}
        style={{ border: 0, width: '100%', height: '100%' }}
        onLoad={onLoad}
      />
    );
  }
  if (isDrawn) return <PdfPages address={content} onLoad={onLoad} onError={() => setDrawn(false)} />;
  return <OpenElsewhere address={new URL(address, window.location.href).href} />;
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
