import { roboto } from '@/common/screen/fonts';
import { AppHtmlRenderer } from '@/components/html/AppHtmlRenderer';
import type { TagStyles } from '@/components/html/textLook';
import { pageTags } from '@/content/blocks/textStyles';
import { COLORS, Theme } from '@/theme/palette';
import type { OnLink } from './useDetailLinks';

const text = { fontSize: 14, lineHeight: 20 };
const base = { ...text, ...roboto('400'), color: Theme.primaryColors.darkChambray };
const link = COLORS.tuvoraFuschiaDark;
const tags: TagStyles = { ...pageTags, p: text, li: text, a: { color: link, textDecorationColor: link } };
const refreshedTags: TagStyles = { a: text, h2: { paddingHorizontal: 0 }, h3: { paddingHorizontal: 0 } };

interface DetailHtmlProps {
  html?: string;
  isCentred?: boolean;
  onLink: OnLink;
}

/** A text of the detail page, whose links the page follows. */
export function DetailHtml({ html, isCentred, onLink }: DetailHtmlProps) {
  return (
    <AppHtmlRenderer
      isFlush
      source={{ html }}
      baseStyle={{ ...base, textAlign: isCentred ? 'center' : undefined }}
      tagsStyles={tags}
      reskinTags={refreshedTags}
      renderersProps={{ a: { onPress: onLink } }}
    />
  );
}
