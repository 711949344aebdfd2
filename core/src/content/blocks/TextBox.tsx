import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { TEXT_ALIGHNMENT } from '@/common/constants/contentValues';
import { PlanType } from '@/common/enums/plans';
import { removeHtmlTags, removeUnwantedLinesAndTagsHtml } from '@/common/html/clean';
import type { Dynamic } from '@/common/types/dynamic';
import { HtmlText } from '@/components/html/HtmlText';
import { ListItemComponent } from '@/components/html/ListItemComponent';
import { routeHtmlLink } from '@/components/html/routeHtmlLink';
import { useTextLook } from '@/components/html/textLook';
import { COLORS, Theme } from '@/theme/palette';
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

/** Reasons with a tick each, in such a box. */
export function ReasonsBox({ entry, page }: BoxProps) {
  return (
    <Box entry={entry} page={page}>
      {entry.uspList?.map(({ id, title, description }: Dynamic) => (
        <ListItemComponent
          key={id}
          boldTitle
          title={title}
          description={removeHtmlTags(removeUnwantedLinesAndTagsHtml(description))}
          color={COLORS.tuvoraChambray}
        />
      ))}
    </Box>
  );
}

const styles = StyleSheet.create({
  box: {
    width: '90%',
    alignSelf: 'center',
    marginVertical: 10,
    padding: 20,
    borderRadius: 16,
    backgroundColor: Theme.monochromeColors.white,
  },
  wholeWidth: { width: '100%', borderRadius: 0 },
  filled: { width: '95%' },
  besideEachOther: { width: '90%', flexDirection: 'row', alignItems: 'center' },
});
