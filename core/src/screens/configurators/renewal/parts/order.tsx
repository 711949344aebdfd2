import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { FormPanel } from '@/components/layout/FormPanel';
import { PurchaseSummary } from '@/components/order/PurchaseSummary';
import { TEST_IDS } from '@/components/testIds';
import { Body } from '@/components/text/Body';
import { Heading } from '@/components/text/Heading';
import { getDynamicValues } from '@/content/contentTexts';
import { ScreenMap } from '@/navigation/routes';
import { Section } from '@/screens/configurators/widgets/Section';
import { StickyLines } from '@/screens/configurators/widgets/StickyLines';
import { getMonthsText } from '../renewalOffers';
import { renewalID, renewalLines } from '../renewalRows';
import type { Renewal } from '../useRenewalConfigurator';

function RenewButton({ model, testID }: { model: Renewal; testID: string }) {
  return (
    <Button
      capitalize
      disabled={!model.offer}
      onPress={model.navigateToRetentionContractScreen}
      accessibilityID={renewalID(testID)}
      clickEvent={ScreenMap.RetentionContractSummaryScreen}
    >
      {model.orderTexts.buttonLabel || 'Renew Now'}
    </Button>
  );
}

/** What the renewed contract costs, and the button that leads to its summary. */
export function RenewalOrderSection({ model }: { model: Renewal }) {
  const { orderTexts: texts, offer } = model;
  const information = texts.productInformationLabel || 'Proudct Information';
  return (
    <Section
      title={texts.title || 'Order'}
      link={
        offer && {
          label: information,
          testID: renewalID(TEST_IDS.CONTRACT_BUTTON_MOREINFO),
          onPress: () => model.details.showProductInformation(information, offer.offerId),
        }
      }
    >
      {offer && (
        <FormPanel style={styles.box}>
          <View>
            <Heading level={3} testID={renewalID(offer.offerId, TEST_IDS.TEXT_CURRENT_PLAN_NAME)}>
              {getDynamicValues(texts.selectedPlanLabel || '{0}', [offer.name])}
            </Heading>
            <Body tone="strong" testID={renewalID(offer.offerId, TEST_IDS.TEXT_CURRENT_PLAN_DURATION)}>
              {getMonthsText(model.chosenDuration)}
            </Body>
            {texts.monthsLabelDescription ? (
              <Body size="small" tone="muted">
                {texts.monthsLabelDescription}
              </Body>
            ) : null}
          </View>
          <PurchaseSummary
            showProduct
            hideSeparator
            lastItemSeparator
            {...model.labels}
            productList={model.productList}
            postPaidPageDetails={model.page}
            screenIdentifier={ScreenMap.PostPaidScreen}
            container={styles.table}
          />
        </FormPanel>
      )}
      <RenewButton model={model} testID={TEST_IDS.CONTRACT_BUTTON_ORDERNOW} />
    </Section>
  );
}

/** The prices and the button, in sight while the customer chooses. */
export const RenewalBar = ({ model }: { model: Renewal }) => (
  <>
    <StickyLines lines={renewalLines(model.productList)} />
    <RenewButton model={model} testID={TEST_IDS.RENEW_PACKAGE_NOW} />
  </>
);

const styles = StyleSheet.create({
  box: { gap: 8, marginBottom: 8, paddingBottom: 8 },
  table: { paddingHorizontal: 0, paddingVertical: 0 },
});
