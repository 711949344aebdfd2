import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { POSTPAID_RETENTION_DETAILS_DE } from '@/common/constants/contentTypes';
import { calculateStartDate } from '@/common/dates/contractDates';
import { dayjs } from '@/common/dates/dayjs';
import { toContentUrl } from '@/common/links/url';
import { Touchable } from '@/components/buttons/Touchable';
import { HTMLTextComponent } from '@/components/html/HTMLTextComponent';
import { CachedSvgUri } from '@/components/images/CachedSvgUri';
import { ConsentRow, ConsentText } from '@/components/inputs/ConsentRow';
import { summaryLinks } from '@/components/purchase/summaryLinks';
import { TEST_IDS } from '@/components/testIds';
import { Body } from '@/components/text/Body';
import { Heading } from '@/components/text/Heading';
import { fetchRetentionPreviewContentDERequest } from '@/content/aemOffers';
import { useContentPage } from '@/content/useContentPage';
import { urlConstants } from '@/gateway/urls';
import { getFullUserDetailsRequest } from '@/state/apiUser';
import { useRequestOutcome } from '@/state/useRequestOutcome';
import { COLORS } from '@/theme/palette';
import { Card, SummaryFrame, type SummaryProps, testName } from './SummaryFrame';
import { type GermanSummaryTexts, type Term, termsOf } from './summaryContent';

/** Whoever has agreed to some advertising needn't be asked again. */
function useHasConsented() {
  const [hasConsented, setConsented] = useState(false);
  const ask = useRequestOutcome(({ apiUser }) => apiUser.fullUserDetails, {
    onSuccess: ({ data }) =>
      setConsented(Object.values(data.getPersonalDetails?.marketingConsent ?? {}).includes(true)),
  });
  useEffect(() => ask(getFullUserDetailsRequest()), []);
  return hasConsented;
}

/** A German renewal needs its two legal terms ticked. The ticks for advertising are free, and go nowhere. */
export function GermanSummary(props: SummaryProps) {
  const { cartData, navigation } = props;
  const page = useContentPage(
    ({ aemOffers }) => aemOffers.retentionPreviewDE,
    urlConstants.FETCH_RETENTION_DE_PREVIEW,
    () => fetchRetentionPreviewContentDERequest(),
    { always: true },
  );
  const hasConsented = useHasConsented();
  const [ticks, setTicks] = useState<Partial<Record<string, boolean>>>({});

  const block: GermanSummaryTexts = page.data?.[POSTPAID_RETENTION_DETAILS_DE] ?? {};
  const {
    title,
    buttonLabel,
    contractSummaryPdfRootPath,
    marketingConsent: texts = {},
  } = block.orderSummary ?? {};
  const consents = termsOf(TEST_IDS.CONSENT_TERM_AND_CONDITION + TEST_IDS.CHECK_BOX, [
    texts.consentToContactCheckbox,
    texts.consentToUserProfilesCheckbox,
    texts.consentPartnerPromotionCheckbox,
  ]);
  const legalTerms = termsOf(TEST_IDS.LEGAL_TERM_AND_CONDITION + TEST_IDS.CHECK_BOX, [
    texts.contractSummaryTncCheckboxPrepaid,
    texts.contractSummaryAcceptedCheckbox?.replace(/[{}]/g, ''),
  ]);
  const links = summaryLinks(navigation, {
    rootPath: contractSummaryPdfRootPath,
    offerId: cartData.offerDetails[0]?.offerId,
    header: block.heading,
  });
  const toRow = ({ name, text }: Term) => (
    <ConsentRow
      key={name}
      text={text}
      links={links}
      isTicked={Boolean(ticks[name])}
      onChange={(isTicked) => setTicks((before) => ({ ...before, [name]: isTicked }))}
      testID={testName(
        TEST_IDS.RETENTION_CONTRACT_SUMMARY_CHECK +
          name +
          (ticks[name] ? TEST_IDS.SELECTED : TEST_IDS.NOTSELECTED),
      )}
    />
  );

  return (
    <SummaryFrame
      {...props}
      page={page}
      title={title}
      contractName={`${cartData.selectedDuration ?? ''}`}
      prices={{ productList: cartData.productList, discountLabel: cartData.discountLabel }}
      buttonLabel={buttonLabel}
      isAccepted={legalTerms.every(({ name }) => ticks[name])}
    >
      <Card>
        <ConsentText text={texts.privacyPolicyDeclarationText} links={links} />
        {!(block.hideMarketingConsentIfAlreadyGiven && hasConsented) && (
          <>
            <Heading level={3} testID={testName(TEST_IDS.AUTOFILLEDPERSONAL_LABEL_TC)} style={styles.heading}>
              {texts.consentDeclarationTitle}
            </Heading>
            <ConsentText text={texts.consentDeclarationText} links={links} />
            {consents.map(toRow)}
            <ConsentText isIndented text={texts.revokeConsentInFutureText} links={links} />
          </>
        )}
        <Heading level={3} testID={testName(TEST_IDS.AUTOFILLEDPERSONAL_LABEL_TC)} style={styles.heading}>
          {texts.tncPolicyHeading}
          <Body bold testID={testName(TEST_IDS.AUTOFILLEDPERSONAL_LABEL_TC_ASTERISK)} style={styles.asterisk}>
            *
          </Body>
        </Heading>
        {legalTerms.map(toRow)}
        <ConsentText isIndented text={texts.contractSummaryDescription} links={links} />
      </Card>
      <ContractStart {...block} />
    </SummaryFrame>
  );
}

/** When the new contract begins; a press tells more. */
function ContractStart({ contractStartDateSection: texts = {}, contractSummaryInfo }: GermanSummaryTexts) {
  const [isOpen, setOpen] = useState(false);
  const arrow = isOpen ? texts.accordionOpenIcon : texts.accordionCloseIcon;
  return (
    <Card>
      <Touchable
        aria-expanded={isOpen}
        onPress={() => setOpen(!isOpen)}
        testID={testName(TEST_IDS.CONTRACT_SUMMARY_INFO_BUTTON + (isOpen ? TEST_IDS.OPEN : TEST_IDS.CLOSE))}
        style={styles.row}
      >
        <CachedSvgUri uri={toContentUrl(texts.icon) ?? undefined} width={28} height={28} />
        <View testID={testName(TEST_IDS.CONTRACT_SUMMARY_INFO_HEADER)} style={styles.wide}>
          <Body bold tone="strong" testID={testName(TEST_IDS.YOUR_NEW_CONTRACT)}>
            {texts.text}
          </Body>
          <Body size="small" testID={testName(TEST_IDS.YOUR_NEW_CONTRACT_STARTS_ON)}>
            {texts.datetext}{' '}
            <Body bold size="small" testID={testName(TEST_IDS.YOUR_NEW_CONTRACT_STARTS_ON_DATE)}>
              {calculateStartDate(dayjs().format('DD/MM/YYYY'), '/')}
            </Body>
          </Body>
        </View>
        <CachedSvgUri uri={toContentUrl(arrow) ?? undefined} width={20} height={20} />
      </Touchable>
      {isOpen && (
        <HTMLTextComponent
          text={contractSummaryInfo}
          isFlush
          accessibilityID={TEST_IDS.CONTAINER + testName(TEST_IDS.CONTRACT_SUMMARY_INFO_VIEW)}
        />
      )}
    </Card>
  );
}

const styles = StyleSheet.create({
  heading: { marginTop: 8 },
  asterisk: { color: COLORS.tuvoraFuschiaDark },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  wide: { flex: 1 },
});
