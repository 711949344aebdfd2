import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Screen } from '@/components/layout/Screen';
import type { BlockParams } from '@/content/blocks/blockPage';
import { useBlockCode } from '@/content/blocks/featureBlocks';
import { renderAEMUI } from '@/content/blocks/renderAEMUI';
import type { ContentPage } from '@/content/useContentPage';
import type { Navigation } from '@/navigation/moveTo';

interface BlocksPageProps extends Pick<ComponentProps<typeof Screen>, 'header' | 'onBack' | 'ground'> {
  page: ContentPage;
  /** Of a page that has none of its own. Null shows the brand's name. */
  title: string | null;
  navigation: Navigation;
  /** The name of the screen, by which blocks know where they are. */
  identifier?: string;
  params?: BlockParams;
  /** Stands above the blocks. */
  children?: ReactNode;
}

/** A page of news or help that is nothing but its blocks. */
export function BlocksPage({
  page,
  title,
  navigation,
  identifier,
  params,
  header,
  children,
  ...frame
}: BlocksPageProps) {
  const code = useBlockCode('NewsLetterCard');
  // What has come stays while it is asked for again.
  const record = { status: 'success', data: page.data };
  const [first] = [page.data?.array ?? page.data].flat();
  return (
    <Screen
      {...frame}
      title={first?.title || title}
      header={{ showActionIcons: true, ...header }}
      page={[page, code]}
      contentStyle={styles.blocks}
    >
      {children}
      {renderAEMUI(record, navigation, identifier, undefined, undefined, params)}
    </Screen>
  );
}

/** Blocks bring their own margins. */
const styles = StyleSheet.create({ blocks: { gap: 0, padding: 0 } });
