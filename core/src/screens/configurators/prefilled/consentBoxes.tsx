import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { iconMapping } from '@/components/icons/iconMapping';
import { InfoIconSVG } from '@/components/icons/signs';
import { ConsentRow, ConsentText } from '@/components/inputs/ConsentRow';
import { summaryLinks } from '@/components/purchase/summaryLinks';
import { ShowMoreText } from '@/components/rows/ShowMoreText';
import { TEST_IDS } from '@/components/testIds';
import { Body } from '@/components/text/Body';
import { SemanticColors } from '@/theme/designTokens';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';
import { contractIn, selectCart } from '../totals/purchaseSummary';
import { type BoxesProps, ConsentBoxes, TermsBoxes, type Tick } from '../widgets/germanConsents';
import type { PrefilledBlock, PrefilledProps } from './prefilledContent';
import type { PrefilledPayment } from './usePrefilledPayment';

type PrefilledBoxes = BoxesProps & { block: PrefilledBlock };

const testIds: Record<Tick, string> = {
  terms: TEST_IDS.AUTOFILLED_PERSONAL_DETAILS_NEWCONTRACT_TCCHECK,
  summary: TEST_IDS.AUTOFILLED_PERSONAL_DETAILS_NEWCONTRACTSUMMARY_TCCHECK,
  contact: TEST_IDS.AUTOFILLED_PERSONAL_DETAILS_NEWMARKETINGACCEPT_TCCHECK,
  profileUse: TEST_IDS.AUTOFILLED_PERSONAL_DETAILS_MARKETING_PROFILE_USAGE_CHECK,
  partners: TEST_IDS.AUTOFILLED_PERSONAL_DETAILS_IS_PARTNERS_ACCEPTED_CHECK,
};

/** What the boxes of either layout are given. */
export function useBoxes(
  { navigation, labelContent: block }: PrefilledProps,
  { ticks, setTick }: PrefilledPayment,
  { prefersOffersSummary = false } = {},
): PrefilledBoxes {
  const offer = contractIn(useSelector(selectCart));
  const links = summaryLinks(navigation, {
    isWithSim: true,
    rootPath: block.contractSummaryPdfRootPath,
    offerId: offer?.id,
    ownPath: prefersOffersSummary ? offer?.contractSummaryWithSim : undefined,
    header: block.heading,
  });
  const testIdOf = (name: Tick, isTicked: boolean) => testIds[name] + isTicked;
  return { block, texts: block.marketingConsent ?? {}, links, ticks, setTick, testIdOf };
}

export function ContractTerms({ block, texts, ...boxes }: PrefilledBoxes) {
  const inBold = texts.contractSummaryDescription?.replace(/<p>(.*?)<\/p>/gs, '<p><b>$1</b></p>');
  return (
    <TermsBoxes
      {...boxes}
      texts={{ ...texts, contractSummaryDescription: inBold }}
      pulses={block.enableAnimationforMandatoryCheckboxs}
    />
  );
}

export function MarketingConsents({ block, ...boxes }: PrefilledBoxes) {
  const note = block.marketingConsent?.contractAutoActivationInfo;
  const iconColor = useReskinStyle()(ReskinTypes.color, { color: SemanticColors.iconLink });
  return (
    <>
      <ConsentText text={boxes.texts.privacyPolicyDeclarationText} links={boxes.links} />
      <ConsentBoxes {...boxes} />
      {note ? (
        <View style={styles.note}>
          <InfoIconSVG width={20} height={20} stroke={iconColor} />
          <View style={styles.words}>
            <ConsentText text={note} links={boxes.links} />
          </View>
        </View>
      ) : null}
    </>
  );
}

/** The older form of the consent. Its box accepts the terms as well. */
export function ProductAndServiceBox({ block, setTick }: PrefilledBoxes) {
  const [isTicked, setTicked] = useState(false);
  const description = block.productAndServiceDescription?.replaceAll('<br />', '\n').replace(/<\/?p>/g, ' ');
  const onChange = (next: boolean) => {
    setTicked(next);
    setTick('terms', next);
  };
  return (
    <>
      <View style={styles.note}>
        <View testID={`${TEST_IDS.AUTOFILLEDPERSONAL_LABEL_HEADING}-${TEST_IDS.INFO_BLUE_ICON}`}>
          {iconMapping.infoBlueIcon}
        </View>
        <Body size="small" testID={TEST_IDS.AUTOFILLEDPERSONAL_LABEL_CUSTOMERSUPPORT} style={styles.words}>
          {block.customerSupportText}
        </Body>
      </View>
      <ConsentRow
        isTicked={isTicked}
        onChange={onChange}
        testID={TEST_IDS.AUTOFILLED_PERSONAL_DETAILS_NEWMARKETING_TCCHECK + isTicked}
      >
        <View testID={TEST_IDS.AUTOFILLEDPERSONAL_LABEL_CHECKBOX}>
          <ShowMoreText
            numberOfLines={2}
            textTestID={TEST_IDS.AUTOFILLEDPERSONAL_LABEL_CHECKBOXTEXT}
            toggleTestID={TEST_IDS.AUTOFILLEDPERSONAL_LABEL_CHECKBOXSHOW}
          >
            {(block.productAndServicePreviewText ?? '') + (description ?? '')}
          </ShowMoreText>
        </View>
      </ConsentRow>
    </>
  );
}

const styles = StyleSheet.create({
  note: { flexDirection: 'row', alignItems: 'center', gap: 15, paddingHorizontal: '2.5%' },
  words: { flex: 1 },
});
