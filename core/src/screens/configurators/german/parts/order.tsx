import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { APP_CONSTANTS } from '@/common/constants/appValues';
import { Button } from '@/components/buttons/Button';
import { TEST_IDS } from '@/components/testIds';
import { Body } from '@/components/text/Body';
import { ScreenMap } from '@/navigation/routes';
import { Section } from '@/screens/configurators/widgets/Section';
import { getFormattedAmount } from '@/screens/shop/prices/offerPriceUtils';
import type { Configurator } from '../useConfigurator';
import { OrderSummary } from './OrderSummary';

const { POST_PAID_SCREEN_DE } = TEST_IDS;

const monthlyTotal = (model: Configurator) => getFormattedAmount(model.selectedSearchedOffer?.cost ?? 0);

function OrderButton({ model, testID }: { model: Configurator; testID: string }) {
  const { t } = useTranslation();
  const { switchCtaLabel, orderNowLabel } = model.texts;
  return (
    <Button
      capitalize
      disabled={!model.canOrder}
      onPress={model.submitOrder}
      accessibilityID={POST_PAID_SCREEN_DE + testID}
      clickEvent={ScreenMap.OrderDetailScreen}
    >
      {(model.account.currentOfferId ? switchCtaLabel : orderNowLabel) || t('Continue')}
    </Button>
  );
}

/** What the choice comes to, and the button that orders it. */
export function OrderSection({ model }: { model: Configurator }) {
  const { texts, selectedSearchedOffer: offer } = model;
  return (
    <Section
      title={texts.yourOrderLabel}
      titleTestID={POST_PAID_SCREEN_DE + TEST_IDS.TEXT_NEW_PLAN}
      link={{
        label: texts.productInformationLabel,
        testID: POST_PAID_SCREEN_DE + TEST_IDS.TEXT_NEW_PLAN + TEST_IDS.CONTRACT_BUTTON_MOREINFO,
        onPress: () => model.details.showProductInformation(texts.productInformationLabel, offer?.offerId),
      }}
    >
      <OrderSummary
        showProduct
        accessibilityID={POST_PAID_SCREEN_DE + (offer?.offerId ?? '')}
        planLabel={texts.yourOrdersimPlanLabel}
        plan={offer?.name}
        productList={model.productList}
        grandTotalText={texts.yourOrderPerMonthOrderTotalLabel}
        grandTotalAmount={monthlyTotal(model)}
        oneTimeActivationPrice={model.account.currentOfferId ? '' : texts.yourOrderOneTimeActivationFeeLabel}
        oneTimeActivationText={model.paysActivationFee ? texts.yourOrderOneTimeActivationFeeValue : ''}
      />
      <View style={styles.below}>
        <OrderButton model={model} testID={TEST_IDS.CONTRACT_BUTTON_ORDERNOW} />
      </View>
    </Section>
  );
}

/** The price and the order button, in sight while the customer chooses. */
export function OrderBar({ model }: { model: Configurator }) {
  const { totalPriceLabel, yourOrderOneTimeActivationFeeLabel, yourOrderOneTimeActivationFeeValue } =
    model.texts;
  return (
    <View style={styles.bar}>
      <View aria-live="polite" style={styles.prices}>
        <Body bold tone="strong" testID={POST_PAID_SCREEN_DE + TEST_IDS.TEXT_LABEL_AMOUNT}>
          {`${totalPriceLabel || APP_CONSTANTS.fallbackDETotalLabel} ${monthlyTotal(model)}`}
        </Body>
        {model.paysActivationFee && yourOrderOneTimeActivationFeeValue ? (
          <Body size="tiny" testID={POST_PAID_SCREEN_DE + TEST_IDS.TEXT_LABEL_ACTIVATION_FEE}>
            {`+ ${yourOrderOneTimeActivationFeeLabel ?? ''} ${yourOrderOneTimeActivationFeeValue}`}
          </Body>
        ) : null}
      </View>
      <View style={styles.button}>
        <OrderButton model={model} testID={TEST_IDS.STICKY_CONTRACT_BUTTON_ORDERNOW} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  below: { marginTop: 8 },
  bar: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  prices: { flex: 1 },
  button: { minWidth: '40%', maxWidth: '55%' },
});
