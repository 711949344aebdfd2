import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { TEXT_ALIGHNMENT } from '@/common/constants/contentValues';
import { FontFamily } from '@/common/enums/display';
import { PlanType } from '@/common/enums/plans';
import { removeHtmlTags, removeUnwantedLinesAndTagsHtml } from '@/common/html/clean';
import { FontsManager } from '@/common/screen/fonts';
import type { Dynamic } from '@/common/types/dynamic';
import { HtmlText } from '@/components/html/HtmlText';
import { routeHtmlLink } from '@/components/html/routeHtmlLink';
import { useTextLook } from '@/components/html/textLook';
import { BlueCheckPink } from '@/components/icons/signs';
import { SemanticColors, TextStyles } from '@/theme/designTokens';
import { COLORS, Theme } from '@/theme/palette';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';
import type { BlockPage } from './blockPage';
import { pageTags } from './textStyles';

interface BoxProps {
  entry: Dynamic;
  page: BlockPage;
}

/** Free add-ons have a page of their own, whose boxes take the whole width. */
const isOnFreeAddOnPage = ({ planType }: BlockPage) => planType === PlanType.FREE_BOLTON;

function Box({ entry, page, children }: BoxProps & { children: ReactNode }) {
  const fill = entry.backgroundColorHexCode;
  return (
    <View
      style={[
        styles.box,
        isOnFreeAddOnPage(page) && styles.wholeWidth,
        fill ? [styles.filled, { backgroundColor: fill }] : undefined,
      ]}
    >
      {children}
    </View>
  );
}

/** A text in a box, as German pages have it. */
export function TextBox({ entry, page }: BoxProps) {
  const { navigation, identifier } = page;
  const isCentred = entry.textalignment === TEXT_ALIGHNMENT.CENTER;
  const look = useTextLook({
    tagsStyles: pageTags,
    baseStyle: isCentred ? { textAlign: 'center' } : undefined,
  });
  const classesStyles = isOnFreeAddOnPage(page)
    ? { ...look.classesStyles, verticalAlign: styles.besideEachOther }
    : look.classesStyles;
  return (
    <Box entry={entry} page={page}>
      <HtmlText
        {...look}
        isFlush
        html={entry.text}
        classesStyles={classesStyles}
        renderersProps={{
          a: {
            onPress: (event, link, attributes) =>
              routeHtmlLink(event, link, attributes, { navigation, currentFlow: identifier }),
          },
        }}
      />
    </Box>
  );
}

function Reason({ title, description }: { title?: string; description?: string }) {
  const reskin = useReskinStyle();
  const color = reskin(ReskinTypes.color, {
    color: SemanticColors.iconHighlight,
    old: COLORS.tuvoraChambray,
  });
  const text = removeHtmlTags(removeUnwantedLinesAndTagsHtml(description)).trim();
  return (
    <View style={styles.reason}>
      <BlueCheckPink width={20} height={20} circleColor={color} checkColor={color} />
      <View style={styles.reasonTexts}>
        <Text style={[styles.reasonTitle, reskin(ReskinTypes.font, reasonLooks.title)]}>{title?.trim()}</Text>
        {text ? (
          <Text style={[styles.reasonText, reskin(ReskinTypes.font, reasonLooks.text)]}>{text}</Text>
        ) : null}
      </View>
    </View>
  );
}

/** Reasons with a tick each, in such a box. */
export function ReasonsBox({ entry, page }: BoxProps) {
  return (
    <Box entry={entry} page={page}>
      <View style={styles.reasons}>
        {entry.uspList?.map(({ id, title, description }: Dynamic) => (
          <Reason key={id} title={title} description={description} />
        ))}
      </View>
    </Box>
  );
}

const reasonLooks = {
  title: { text: TextStyles.labelDefault, color: SemanticColors.textStrong },
  text: { text: TextStyles.defaultBodyBase, color: SemanticColors.textBody },
} as const;

const styles = StyleSheet.create({
  box: {
    width: '90%',
    alignSelf: 'center',
    marginVertical: 10,
    padding: 20,
    borderRadius: 16,
    backgroundColor: Theme.monochromeColors.white,
  },
  wholeWidth: { width: '100%', marginTop: 0, borderRadius: 0 },
  filled: { width: '95%' },
  reasons: { gap: 16 },
  reason: { flexDirection: 'row', gap: 12 },
  reasonTexts: { flex: 1, gap: 2 },
  reasonTitle: {
    fontSize: 16,
    lineHeight: 22,
    fontFamily: FontsManager('700', FontFamily.Roboto),
    color: COLORS.tuvoraChambray,
  },
  reasonText: { fontSize: 14, lineHeight: 20, color: Theme.monochromeColors.grey0 },
  besideEachOther: { width: '90%', flexDirection: 'row', alignItems: 'center' },
});
