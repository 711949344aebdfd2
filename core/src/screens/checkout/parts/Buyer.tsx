import { type ComponentProps, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { reportPress } from '@/analytics/reportPress';
import { DK } from '@/common/constants/countries';
import { NO_NUMBER } from '@/common/constants/markers';
import { CLICK_EVENTS } from '@/common/enums/analytics';
import { ScreenIdentifierEnum } from '@/common/enums/journeys';
import { PlanType } from '@/common/enums/plans';
import { addressLine } from '@/common/format/addressLine';
import { formatPhoneNumberByCountry } from '@/common/format/phoneNumbers';
import { validateCountryCode } from '@/common/validate/phoneNumbers';
import { Touchable } from '@/components/buttons/Touchable';
import { CollapseArrowSvg, ExpandArrowSvg } from '@/components/icons/arrows';
import { DetailRows } from '@/components/order/DetailRows';
import { ESimAlertBanner, type ESimAlertContent } from '@/components/order/ESimAlertBanner';
import { OrderDetailsPersonalDetails } from '@/components/order/OrderDetailsPersonalDetails';
import { TitleWithSelectionText, useNickname } from '@/components/rows/TitleWithSelectionText';
import { TEST_IDS } from '@/components/testIds';
import { Body } from '@/components/text/Body';
import { Heading } from '@/components/text/Heading';
import { updateIsESIMSelected } from '@/gateway/store/oldActions';
import type { UserDetails } from '@/gateway/store/oldState';
import { moveTo } from '@/navigation/moveTo';
import { ScreenMap } from '@/navigation/routes';
import type { CartPlan } from '@/state/cart/cartPlans';
import { isDeliveryIncomplete } from '@/state/cart/delivery';
import { FootButton, LineCard, lineStyles } from '../lines/LineCard';
import { numberOf } from '../order/buyer';
import type { Order } from '../order/order';
import type { CheckoutView } from '../useCheckout';

/** As the country writes it. */
const written = (number: string, { country }: Order) =>
  (country === DK ? formatPhoneNumberByCountry : validateCountryCode)(number, country) ?? number;

function numberOfLine(order: Order, { phone }: CartPlan) {
  const number = phone || numberOf(order);
  return number && written(number, order);
}

/** Each line then says which number it is for. */
const isForSeveral = (order: Order) =>
  new Set(order.offers.map((line) => numberOfLine(order, line))).size > 1;

export function NumberBox({ order }: CheckoutView) {
  const number = numberOf(order);
  if (!number || isForSeveral(order)) return null;
  return (
    <View style={styles.section}>
      <Heading level={2} tone="highlight" testID={TEST_IDS.TITLETEXTWITHSELECTION_LABEL_TITLE}>
        {order.texts.mobileNumberLabel}
      </Heading>
      <TitleWithSelectionText text={written(number, order)} />
    </View>
  );
}

/** Stands above each line where they are for several of the customer's numbers. */
export function LineNumber({ order, line }: Pick<CheckoutView, 'order'> & { line: CartPlan }) {
  const number = numberOfLine(order, line);
  const nickname = useNickname(number);
  if (!numberOf(order) || !isForSeveral(order)) return null;
  return (
    <Body bold tone="strong">
      {[number, nickname].filter(Boolean).join('  ')}
    </Body>
  );
}

/** Name and address that the payment will carry: those for a SIM may have been asked for anew. */
function recipientOf({ isFreeSimFlow, delivery, addresses: [address] }: Order, buyer: UserDetails) {
  const { name, address: ofSim } = delivery;
  return isFreeSimFlow && !isDeliveryIncomplete(delivery)
    ? { names: [name?.txtFirstName, name?.txtLastName], address: ofSim }
    : { names: [buyer.firstName, buyer.lastName], address };
}

/** What a buyer without a number has entered on the way here. */
export function PersonalDetails({ order, checkout }: CheckoutView) {
  // Whoever gets a SIM by post has to see where it goes.
  const [isOpen = order.isFreeSimFlow, setOpen] = useState<boolean>();
  const { texts, portIn } = order;
  const buyer = order.user.type ? order.user : order.userDetail;
  if (order.hasNumber || !buyer || !order.addresses.length) return null;
  const { names, address } = recipientOf(order, buyer);

  const rows = [
    {
      label: texts.nameLabel,
      value: addressLine(names, ' '),
      labelId: TEST_IDS.ORDERDETAILS_LABEL_PERSONALDETAILSNAME,
      valueId: TEST_IDS.ORDERDETAILS_LABEL_PERSONALDETAILSNAMETEXT,
    },
    {
      label: texts.emailLabel,
      value: buyer.emailId,
      labelId: TEST_IDS.ORDERDETAILS_LABEL_PERSONALDETAILSEMAIL,
      valueId: TEST_IDS.ORDERDETAILS_LABEL_PERSONALDETAILSEMAILTEXT,
    },
    {
      label: texts.mobileNumberLabel,
      value: portIn?.msisdn === NO_NUMBER ? undefined : portIn?.msisdn,
      labelId: TEST_IDS.ORDERDETAILS_LABEL_PERSONALDETAILSPORTIN,
      valueId: TEST_IDS.ORDERDETAILS_LABEL_PERSONALDETAILSPORTINTEXT,
    },
    {
      label: texts.shippingAddressLabel,
      value: address?.fullFormattedAddress,
      labelId: TEST_IDS.ORDERDETAILS_LABEL_PERSONALDETAILSADDRESS,
      valueId: TEST_IDS.ORDERDETAILS_LABEL_PERSONALDETAILSADDRESSTEXT,
    },
  ].filter(({ value }) => value);
  const firstStep = order.has(PlanType.FREE_SIM)
    ? ScreenMap.SimPortKeepExistingSimChoiceScreen
    : ScreenMap.SimPortChoiceScreen;
  const toggle = () => {
    setOpen(!isOpen);
    const clickId = TEST_IDS.ORDERDETAILS_TEXTBUTTON_EXPAND;
    reportPress({ text: ' ', element: CLICK_EVENTS.PERSONAL_DETAILS_EXPANDED, clickId });
  };

  return (
    <LineCard>
      <Touchable
        aria-expanded={isOpen}
        testID={TEST_IDS.ORDERDETAILS_TEXTBUTTON_EXPAND}
        onPress={toggle}
        style={lineStyles.row}
      >
        <Body bold tone="strong" testID={TEST_IDS.ORDERDETAILS_LABEL_PERSONALDETAILS} style={lineStyles.wide}>
          {texts.personalDetailsLabel}
        </Body>
        {isOpen ? <ExpandArrowSvg /> : <CollapseArrowSvg />}
      </Touchable>
      {isOpen && (
        <>
          <DetailRows rows={rows} />
          <FootButton
            accessibilityID={TEST_IDS.ORDERDETAILS_LABEL_PERSONALDETAILSEDIT}
            textStyle={styles.link}
            onPress={() => moveTo(checkout.navigation, 'navigate', firstStep)}
          >
            {texts.editLabel}
          </FootButton>
        </>
      )}
    </LineCard>
  );
}

interface FreeSimDeliveryProps extends CheckoutView {
  page: ComponentProps<typeof OrderDetailsPersonalDetails>['aemContent'];
  eSimAlert?: ESimAlertContent;
}

/** Where a free SIM goes, or that it is an eSIM. */
export function FreeSimDelivery({ order, checkout, page, eSimAlert }: FreeSimDeliveryProps) {
  const { t } = useTranslation();
  const { isESIMSelected, texts } = order;
  // The buyer of a first SIM has `PersonalDetails`, which would say the same.
  if (!order.isFreeSimFlow || !(order.hasNumber || isESIMSelected)) return null;
  const title = isESIMSelected ? texts.esimConfigs?.personalDetailsLabel : texts.personalDetailsLabel;
  return (
    <View style={styles.section}>
      {eSimAlert && isESIMSelected && (
        <ESimAlertBanner
          aemContent={eSimAlert}
          onPress={() => checkout.store.dispatch(updateIsESIMSelected(false))}
        />
      )}
      <Heading level={2} tone="highlight">
        {title || t('personalDetails')}
      </Heading>
      <OrderDetailsPersonalDetails
        hidePersonalDetailsTitle
        aemContent={page}
        navigation={checkout.navigation}
        screenIdentifier={ScreenIdentifierEnum.ORDER_DETAILS}
      />
    </View>
  );
}

const styles = StyleSheet.create({ section: { gap: 12 }, link: { textDecorationLine: 'underline' } });
