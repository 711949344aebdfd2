/*
 * Lists sample cards between a row for changing the method and a button for adding a card, which
 * opens the card form. The screen supplies the data and the navigation; the list only draws them
 * and passes presses up.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { TEST_IDS } from '@/components/testIds';
import { moveTo, type ScreenProps } from '@/navigation/moveTo';
import { ScreenMap } from '@/navigation/routes';
import { CreditCardButton } from '../methods/CreditCardButton';
import { ChangeMethodRow, SampleScreen } from './SampleScreen';

/**
 * The entries differ in `cardType` alone and share one `cardId`, which is why the list below uses
 * the position as its key.
 */
const PaymentCardListData = ['Visa', 'masterCard', 'Visa', 'Visa'].map((cardType) => ({
  cardId: '1',
  name: 'Alex Morgan',
  cardType,
  expiry: '06/2025',
  title: 'Debit card xxxx 1234',
}));

export function SavedCard({ navigation }: ScreenProps<'SavedCardScreen'>) {
  return (
    <SampleScreen>
      <PaymentsCardList
        cardDetails={PaymentCardListData}
        onAddCardPress={() => moveTo(navigation, 'navigate', ScreenMap.PaymentCardScreen)}
      />
    </SampleScreen>
  );
}

interface PaymentsCardListProps {
  /**
   * Takes its type from the sample data, so a field added there becomes required here as well.
   */
  cardDetails?: typeof PaymentCardListData;
  onChangePaymentMethodPress?(): void;
  onAddCardPress(): void;
  container?: StyleProp<ViewStyle>;
}

/**
 * Without cards the default empty array leaves just the row at the top and the button. A position
 * as key suits a list that is not reordered; with cards added or removed in the middle, React
 * would match rows to the wrong cards.
 */
function PaymentsCardList({ cardDetails = [], ...list }: PaymentsCardListProps) {
  return (
    <View style={[{ gap: 12 }, list.container]}>
      <ChangeMethodRow
        title="Select card type"
        label="change payment method"
        testID={TEST_IDS.PAYMENT_CARDLIST_TEXTBUTTON_CHANGEPAYMENT}
        onPress={list.onChangePaymentMethodPress}
      />
      {cardDetails.map(({ cardType, name, expiry }, place) => (
        <CreditCardButton
          key={place}
          cardType={cardType}
          nameText={name}
          expiryText={expiry}
          cardNumberText="card number placeholder"
        />
      ))}
      <Button accessibilityID={TEST_IDS.PAYMENTCARD_BUTTON_ADDNEW} onPress={list.onAddCardPress}>
        ADD A NEW CARD +
      </Button>
    </View>
  );
}
