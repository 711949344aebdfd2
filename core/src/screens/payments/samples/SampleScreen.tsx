import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { roboto } from '@/common/screen/fonts';
import { TextIconButton } from '@/components/buttons/TextIconButton';
import { InfoBox } from '@/components/cards/InfoBox';
import { Screen } from '@/components/layout/Screen';
import { OrderProgress } from '@/components/order/OrderProgress';
import { Heading } from '@/components/text/Heading';
import { ScreenMap } from '@/navigation/routes';
import { COLORS } from '@/theme/palette';
import { paymentCardStyles } from '../methods/paymentCardStyles';

/*
 * The screens of this folder sketch a way of paying with fixed data. No flow opens them, and they send nothing:
 * `/gallery/paymentSamples` shows them. Real payments run through `PaymentsScreen`.
 */

interface SampleScreenProps {
  title?: string;
  /** Shows the order's progress, at the payment. */
  isStep?: boolean;
  children: ReactNode;
}

export function SampleScreen({ title = 'Payment', isStep = true, children }: SampleScreenProps) {
  return (
    <Screen title={title} header={{ showActionIcons: true }} ground="tinted">
      {isStep && <OrderProgress currentStep={2} />}
      {children}
    </Screen>
  );
}

export function RecurringNotice({ testID }: { testID: string }) {
  return (
    <InfoBox>
      This is a recurring payment. Amount will be deducted automatically by{' '}
      <Text testID={testID} style={roboto('700')}>
        XX th
      </Text>{' '}
      of each month.
    </InfoBox>
  );
}

interface ChangeMethodRowProps {
  title: string;
  titleID?: string;
  label: string;
  testID: string;
  onPress?(): void;
}

/** A title, and the link back to the choice of a method. */
export function ChangeMethodRow({ title, titleID, label, testID, onPress }: ChangeMethodRowProps) {
  return (
    <View style={paymentCardStyles.line}>
      <Heading level={2} testID={titleID} style={paymentCardStyles.wide}>
        {title}
      </Heading>
      <TextIconButton
        capitalizeText
        size={13}
        textColor={COLORS.tuvoraFuschiaDark}
        accessibilityID={testID}
        clickEvent={ScreenMap.PaymentMethodScreen}
        onPress={onPress}
        style={{ width: 130 }}
      >
        {label}
      </TextIconButton>
    </View>
  );
}
