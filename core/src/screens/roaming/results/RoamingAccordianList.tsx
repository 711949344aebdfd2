import { StyleSheet, View } from 'react-native';
import { commonTagStylesRemovingMargin, escapeHtml } from '@/common/html/build';
import { linksOutside } from '@/components/cards/linksOutside';
import { AppHtmlRenderer } from '@/components/html/AppHtmlRenderer';
import type { HtmlTextProps } from '@/components/html/HtmlText';
import { ImageSvgUri } from '@/components/images/ImageSvgUri';
import { TEST_IDS } from '@/components/testIds';
import { Body } from '@/components/text/Body';
import { getDynamicValues } from '@/content/contentTexts';
import { Theme } from '@/theme/palette';
import type { AccordionEntry } from './resultsContent';

const withoutMargins = commonTagStylesRemovingMargin();

/** Heading and text side by side. */
export const RoamingAccordianList = ({ item }: { item: AccordionEntry }) => (
  <View style={styles.row}>
    <Body bold size="small" style={styles.heading}>
      {item.heading}
    </Body>
    <View style={styles.description}>
      <AppHtmlRenderer
        source={{ html: item.description }}
        baseStyle={styles.text}
        tagsStyles={withoutMargins}
        reskinTags={withoutMargins}
        renderersProps={linksOutside}
      />
    </View>
  </View>
);

interface SecondaryRowProps {
  item: AccordionEntry;
  /** The destination's name. */
  country: string | undefined;
  links: HtmlTextProps['renderersProps'];
}

/** A picture, and beside it the text below its heading. */
export const RoamingAccordianListSecondary = ({ item, country, links }: SecondaryRowProps) => (
  <View style={styles.row}>
    <ImageSvgUri iconUri={item.icon} imageStyle={styles.icon} svgStyle={styles.icon} />
    <View style={styles.column}>
      <Body bold testID={TEST_IDS.ROAMING_ACCORDIAN_SECONDARY_LIST_TITLE + item.heading}>
        {item.heading}
      </Body>
      <AppHtmlRenderer
        source={{ html: getDynamicValues(item.descriptionSecondary, [escapeHtml(country)]) }}
        baseStyle={styles.text}
        tagsStyles={withoutMargins}
        reskinTags={withoutMargins}
        renderersProps={links}
      />
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12, paddingVertical: 12 },
  heading: { width: '30%' },
  description: { flex: 1 },
  text: { fontSize: 14, lineHeight: 20, color: Theme.primaryColors.darkChambray },
  icon: { width: 32, height: 32 },
  column: { flex: 1, gap: 2 },
});
