import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { RightArrowBoldSvg } from '@/components/icons/arrows';
import { iconMapping } from '@/components/icons/iconMapping';
import { TEST_IDS } from '@/components/testIds';
import { Body } from '@/components/text/Body';
import { SemanticColors } from '@/theme/designTokens';
import { Theme } from '@/theme/palette';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';
import { CardBrandStrip } from '../sheet/methodIcons';
import { paymentCardStyles as shared, usePaymentCard } from './paymentCardStyles';

const { Card, PayPal, Sofort, Klarna, SEPA, ApplePay, GooglePay, ideal } = iconMapping;
const iDEAL = { icon: ideal, text: 'Pay with iDEAL' };
const choices = { Card, PayPal, Sofort, Klarna, SEPA, ApplePay, GooglePay, iDEAL };

export type PaymentChoice = keyof typeof choices;

interface PaymentsButtonCardProps {
  paymentType: PaymentChoice;
  onPress(paymentType: PaymentChoice): void;
  customTitleText?: string;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
}

/** Picks a kind of method, to add or to pay with. That of cards shows the brands that the country takes. */
export function PaymentsButtonCard(props: PaymentsButtonCardProps) {
  const { paymentType, customTitleText, disabled = false } = props;
  const card = usePaymentCard();
  const { icon, text } = choices[paymentType];
  return (
    <Touchable
      disabled={disabled}
      aria-disabled={disabled}
      onPress={() => props.onPress(paymentType)}
      style={[card, shared.button, props.style]}
    >
      <View style={[shared.line, shared.wide, disabled && shared.disabled, props.containerStyle]}>
        <View testID={`${TEST_IDS.PAYMENT_ICON}-${paymentType}`} style={styles.icon}>
          {icon}
        </View>
        <Body
          bold
          tone="brand"
          testID={TEST_IDS.PAYMENTBUTTONCARD_LABEL_PAYMENTTYPE + paymentType.toLowerCase()}
          style={shared.wide}
          {...(customTitleText && { numberOfLines: 1, adjustsFontSizeToFit: true })}
        >
          {customTitleText || text}
        </Body>
        {paymentType === 'Card' && <CardBrandStrip />}
        <OnwardArrow />
      </View>
    </Touchable>
  );
}

export function OnwardArrow() {
  const reskin = useReskinStyle();
  const old = Theme.monochromeColors.grey1;
  return (
    <View testID={TEST_IDS.RIGHT_ICON_DEFAULT}>
      <RightArrowBoldSvg color={reskin(ReskinTypes.color, { color: SemanticColors.iconLink, old })} />
    </View>
  );
}

const styles = StyleSheet.create({
  icon: { width: 56, height: 40, alignItems: 'center', justifyContent: 'center' },
});
