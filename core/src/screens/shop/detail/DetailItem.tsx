import { StyleSheet, View } from 'react-native';
import {
  GET_BEST_SIM_ONLY_DEALS_DETAIL_TABS,
  GET_BEST_SIM_ONLY_DEALS_DETAIL_USPLIST,
  GET_TEXT_DATA,
} from '@/common/constants/contentTypes';
import { APP_USER, TEXT_ALIGHNMENT } from '@/common/constants/contentValues';
import { getValuesAppliedStyle } from '@/common/html/build';
import { plainText } from '@/common/html/clean';
import type { Dynamic } from '@/common/types/dynamic';
import { CheckSvgIcon } from '@/components/icons/signs';
import { Body } from '@/components/text/Body';
import { Theme } from '@/theme/palette';
import { DetailHtml } from './DetailHtml';
import type { SellingPointsEntry, TextEntry } from './detailContent';
import { type DetailInputs, ProductOfferBlock } from './ProductOfferBlock';
import type { OnLink } from './useDetailLinks';

/** One entry of a detail page. It knows three kinds; the others show nothing. */
export function DetailItem({ item, ...inputs }: DetailInputs & { item: Dynamic }) {
  switch (item[':type']) {
    case GET_BEST_SIM_ONLY_DEALS_DETAIL_TABS:
      return <ProductOfferBlock block={item} {...inputs} />;
    case GET_TEXT_DATA:
      return <FreeText entry={item} onLink={inputs.onLink} />;
    case GET_BEST_SIM_ONLY_DEALS_DETAIL_USPLIST:
      return <SellingPoints {...item} />;
    default:
      return null;
  }
}

function FreeText({ entry, onLink }: { entry: TextEntry; onLink: OnLink }) {
  const { text, textalignment, boxBgColor, appliedStyles, hideUserType } = entry;
  if (!text || hideUserType?.some((tag) => tag.includes(APP_USER))) return null;
  return (
    <View
      style={[
        boxBgColor ? [styles.box, { backgroundColor: boxBgColor }] : null,
        getValuesAppliedStyle(appliedStyles),
      ]}
    >
      <DetailHtml html={text} isCentred={textalignment === TEXT_ALIGHNMENT.CENTER} onLink={onLink} />
    </View>
  );
}

function SellingPoints({ uspList }: SellingPointsEntry) {
  if (!uspList?.length) return null;
  return (
    <View style={styles.points}>
      {uspList.map(({ title, description }, index) => (
        <View key={index} style={styles.point}>
          <CheckSvgIcon width={20} height={20} color={Theme.monochromeColors.black} />
          <View style={styles.pointTexts}>
            <Body bold>{title?.trim()}</Body>
            {description ? <Body size="small">{plainText(description)}</Body> : null}
          </View>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { padding: 20, borderRadius: 12 },
  points: { gap: 16, paddingHorizontal: 20 },
  point: { flexDirection: 'row', gap: 12 },
  pointTexts: { flex: 1, gap: 2 },
});
