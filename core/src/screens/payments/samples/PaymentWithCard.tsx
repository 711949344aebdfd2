/*
 * Shows a card form under the sample summary and moves on to the confirmation. The form is made of
 * fields that each keep their own text and report it through optional handlers. The screen passes
 * none of those handlers, so what is typed stays inside the form and paying does not depend on it.
 * The saving and top-up choices are reported in the same optional way.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { PaymentMethodType } from '@/common/enums/payments';
import { Address } from '@/components/address/Address';
import { Button } from '@/components/buttons/Button';
import { TVCheckBox } from '@/components/choices/TVCheckBox';
import { TVToggleSwitch } from '@/components/choices/TVToggleSwitch';
import { iconMapping } from '@/components/icons/iconMapping';
import { InputField, type InputFieldProps } from '@/components/inputs/InputField';
import { TEST_IDS } from '@/components/testIds';
import { Body } from '@/components/text/Body';
import { moveTo, type ScreenProps } from '@/navigation/moveTo';
import { ScreenMap } from '@/navigation/routes';
import { paymentCardStyles as styles, usePaymentCard } from '../methods/paymentCardStyles';
import { SampleSummary } from './ExpandablePurchaseSummary';
import { MonthYearPicker } from './MonthYearPicker';
import { ChangeMethodRow, RecurringNotice, SampleScreen } from './SampleScreen';

/**
 * The texts of the form. `cardNumber`, `nameOnCard` and `cvv` are hints for empty fields and not
 * values, so a field showing them still holds an empty string.
 */
const mockData = {
  title: 'Pay with Card',
  changePaymentText: 'CHANGE PAYMENT METHOD',
  cardNumberTitle: 'Card Number *',
  cardNumber: '233 xxx xxx xxxx 029',
  nameOnCardTitle: 'Name on Card *',
  nameOnCard: 'xxxxxxx xxxx xxxx',
  cvvTitle: 'CVV*',
  cvv: 'XXX',
  checkBoxTitle: 'Save Card for future payment',
  autoTopUp: 'Auto Top Up',
  topUpMessage: 'Every time your credit reaches x it will be topped up by x',
};

export function PaymentWithCard({ navigation }: ScreenProps<'PaymentCardScreen'>) {
  // The confirmation is told the method and nothing else; no field of the form is read here.
  const pay = () =>
    moveTo(navigation, 'navigate', ScreenMap.PaymentConfirmationScreen, {
      paymentMethodIdentifier: PaymentMethodType.CARD,
    });
  return (
    <SampleScreen>
      <SampleSummary />
      <PayWithCard isTopUp />
      <Address savedAddress="asxasxsaxaxs" onSelectedAddressChanged={() => undefined} />
      <Button
        accessibilityID={TEST_IDS.PAYMENT_WITHCARD_BUTTON_PAYNOW}
        clickEvent={ScreenMap.PaymentConfirmationScreen}
        onPress={pay}
      >
        PAY NOW
      </Button>
    </SampleScreen>
  );
}

/**
 * The two flags decide the foot of the form. With `isTopUp` it ends in the switch, with `isAddOn`
 * alone in nothing more, and with neither in the notice about renewals. If both are set, the
 * switch is shown.
 */
interface PayWithCardProps {
  /** Offers to top up automatically. */
  isTopUp?: boolean;
  /** Is paid once, so there is no word of renewals. */
  isAddOn?: boolean;
  /**
   * This handler and those below may be left out; the form works without them.
   */
  onChangePaymentMethod?(): void;
  onChangeTextCardNumber?(text: string): void;
  onChangeTextCardName?(text: string): void;
  onChangeTextCvv?(text: string): void;
  onCheckChanged?(savesCard: boolean): void;
  onToggleChange?(isOn: boolean): void;
}

/**
 * The rest parameter gathers the handlers under `on`, so a new flag has to be named before it or
 * it will end up among them.
 */
function PayWithCard({ isTopUp, isAddOn, ...on }: PayWithCardProps) {
  // Kept here for the checkbox's accessibility ID, which ends in true or false and so tells the
  // state of the box. The box is not given this value to display.
  const [savesCard, setSavesCard] = useState(false);
  // The code field hides its text and turns autofill off in three props because the platforms
  // differ: `textContentType` is read on iOS, `importantForAutofill` on Android, and
  // `autoComplete` is the shared one. Dropping one could let a system offer to fill in or keep the
  // code.
  return (
    <View style={[usePaymentCard(), { gap: 16 }]}>
      <ChangeMethodRow
        title={mockData.title}
        titleID={TEST_IDS.PAYWITHCARD_LABEL_TITLE}
        label={mockData.changePaymentText}
        testID={TEST_IDS.PAYWITHCARD_TEXTBUTTON_CHANGEMETHOD}
        onPress={on.onChangePaymentMethod}
      />
      <Field
        title={mockData.cardNumberTitle}
        hint={mockData.cardNumber}
        accessibilityID={TEST_IDS.PAYWITHCARD_TEXTINPUT_CARDNUMBER}
        onChangeText={on.onChangeTextCardNumber}
      />
      <Field
        title={mockData.nameOnCardTitle}
        hint={mockData.nameOnCard}
        accessibilityID={TEST_IDS.PAYWITHCARD_TEXTINPUT_NAME}
        onChangeText={on.onChangeTextCardName}
      />
      <MonthYearPicker />
      <Field
        secureTextEntry
        editable
        autoComplete="off"
        textContentType="none"
        importantForAutofill="no"
        title={mockData.cvvTitle}
        hint={mockData.cvv}
        renderRightIcon={iconMapping.infoBlueIcon}
        accessibilityID={TEST_IDS.PAYWITHCARD_TEXTINPUT_CVV}
        onChangeText={on.onChangeTextCvv}
      />
      <TVCheckBox
        accessibilityID={`${TEST_IDS.PAYWITHCARD_CHECK}${savesCard}`}
        onCheckChanged={(isChecked) => {
          // The own state is set before the caller is told, and it is set even when no handler was
          // given.
          setSavesCard(isChecked);
          on.onCheckChanged?.(isChecked);
        }}
      >
        {mockData.checkBoxTitle}
      </TVCheckBox>
      {isTopUp && (
        <View style={styles.line}>
          <View style={styles.wide}>
            <Body bold testID={TEST_IDS.PAYWITHCARD_LABEL_TOPUPTITLE}>
              {mockData.autoTopUp}
            </Body>
            <Body size="small" testID={TEST_IDS.PAYWITHCARD_LABEL_TOPUPMSG}>
              {mockData.topUpMessage}
            </Body>
          </View>
          <TVToggleSwitch label={mockData.autoTopUp} onChangeState={(isOn) => on.onToggleChange?.(isOn)} />
        </View>
      )}
      {!isTopUp && !isAddOn && <RecurringNotice testID={TEST_IDS.PAYWITHCARD_LABEL_INLINETEXT} />}
    </View>
  );
}

/** A field that keeps its own text. */
function Field({ onChangeText, ...field }: Partial<InputFieldProps>) {
  // The text lives as long as the field is mounted, and a new mount starts empty. As `value` and
  // `onChangeText` come after the spread, a `value` passed in has no effect.
  const [value, setValue] = useState('');
  return (
    <InputField
      {...field}
      value={value}
      onChangeText={(text) => {
        // The input is controlled by `value`, so without this line typed text would not stay in
        // it. The caller's handler comes second and may be missing.
        setValue(text);
        onChangeText?.(text);
      }}
    />
  );
}
