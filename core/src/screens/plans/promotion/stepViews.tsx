import { StyleSheet, View } from 'react-native';
import { Config } from '@/common/config/config';
import { TVToggleSwitch } from '@/components/choices/TVToggleSwitch';
import { FormPanel } from '@/components/layout/FormPanel';
import { Body } from '@/components/text/Body';
import { Heading } from '@/components/text/Heading';
import { getDynamicValues } from '@/content/contentTexts';
import type { MethodsContent } from '@/screens/payments/methods/methodsContent';
import { type PaymentChoice, PaymentsButtonCard } from '@/screens/payments/methods/PaymentsButtonCard';
import type { AddableType } from '@/screens/payments/methods/wallet';
import { SemanticColors } from '@/theme/designTokens';
import { COLORS } from '@/theme/palette';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';
import { type PromotionViewProps, RetentionPromoPlanView } from './offerViews';
import { PAYMENT_METHODS, SEGMENT } from './promotionConstants';
import { filterPaymentMethods } from './promotionRules';

function RetentionPromoActionTitleView({
  step,
  ...view
}: PromotionViewProps & { step: 'autorenew' | 'cpa' }) {
  const { titlePrefix, title } = view.content[step] ?? {};
  const isOneOfTwo = view.segment === SEGMENT.B;
  return (
    <Heading level={3}>
      {isOneOfTwo && titlePrefix ? (
        <Body bold tone="highlight" style={styles.prefix}>
          {`${titlePrefix} `}
        </Body>
      ) : null}
      {getDynamicValues(title, [view.offer.planName])}
    </Heading>
  );
}

interface AutoRenewalProps extends PromotionViewProps {
  switchToggle: boolean;
  setSwitchToggle(isOn: boolean): void;
}

export function RetentionPromoAutoRenewalView({ switchToggle, setSwitchToggle, ...view }: AutoRenewalProps) {
  const reskin = useReskinStyle();
  const { title, labels, styles: colors = {} } = view.content.autorenew ?? {};
  const borderColor = reskin(
    ReskinTypes.color,
    switchToggle
      ? { color: SemanticColors.borderSuccess, old: colors.enabledBorderColor }
      : { color: SemanticColors.borderWarning, old: colors.disabledBorderColor },
  );
  return (
    <View style={styles.step}>
      <RetentionPromoActionTitleView {...view} step="autorenew" />
      <FormPanel style={[styles.box, { borderColor }]}>
        <RetentionPromoPlanView planDetail={view.planDetail} offer={view.offer} />
        <View style={styles.switchRow}>
          <Body tone="strong" style={styles.label}>
            {switchToggle ? labels?.on : labels?.off}
          </Body>
          <TVToggleSwitch
            label={getDynamicValues(title, [view.offer.planName])}
            defaultOn={switchToggle}
            onChangeState={setSwitchToggle}
            color={COLORS.tuvoraWhite}
            switchColor={colors.enabledColor}
            borderColor={colors.enabledColor}
            offBorderColor={colors.disabledColor}
            borderWidth={1}
            size={2}
          />
        </View>
      </FormPanel>
    </View>
  );
}

const buttonsOf = (texts: MethodsContent): Record<AddableType, [PaymentChoice, label?: string]> => ({
  paypal: [PAYMENT_METHODS.PAYPAL, texts.payWithPaypalLabel ?? 'PayPal'],
  scheme: [PAYMENT_METHODS.CARD, texts.creditOrDeditCardLabel ?? 'Card'],
  directEbanking: [PAYMENT_METHODS.SOFORT, texts.sofortLabel],
  klarna_paynow: [PAYMENT_METHODS.KLARNA, texts.klarnaLabel],
});

interface AddCpaProps extends PromotionViewProps {
  methodTexts: MethodsContent;
  disabled: boolean;
  onAdd(type: AddableType): void;
}

export function RetentionPromoAddCpaView({ methodTexts, disabled, onAdd, ...view }: AddCpaProps) {
  const types = filterPaymentMethods(
    Config.countryCode,
    methodTexts,
    view.content.cpa?.allowedPaymentMethods,
  );
  return (
    <View style={styles.step}>
      <RetentionPromoActionTitleView {...view} step="cpa" />
      {types.map((type) => {
        const [paymentType, label] = buttonsOf(methodTexts)[type];
        return (
          <PaymentsButtonCard
            key={type}
            paymentType={paymentType}
            customTitleText={label}
            disabled={disabled}
            onPress={() => onAdd(type)}
          />
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  step: { gap: 10 },
  prefix: { fontSize: 18 },
  box: { gap: 8, paddingVertical: 10, borderWidth: 1 },
  switchRow: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 48,
    paddingTop: 6,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: COLORS.tuvoraGrey3,
  },
  label: { flex: 1 },
});
