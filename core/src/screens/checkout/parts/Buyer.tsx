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
import { TitleWithSelectionText } from '@/components/rows/TitleWithSelectionText';
import { TEST_IDS } from '@/components/testIds';
import { Body } from '@/components/text/Body';
import { Heading } from '@/components/text/Heading';
import { updateIsESIMSelected } from '@/gateway/store/oldActions';
import { moveTo } from '@/navigation/moveTo';
import { ScreenMap } from '@/navigation/routes';
import { FootButton, LineCard, lineStyles } from '../lines/LineCard';
import type { CheckoutView } from '../useCheckout';

const ifNumber = (number?: string) => (number === NO_NUMBER ? undefined : number);

/** The number that the order is for. A free SIM has none yet. */
export function NumberBox({ order }: CheckoutView) {
  const { country, portIn, guestLogin, user, isLoggedIn, texts } = order;
  const number = ifNumber(portIn?.msisdn) || guestLogin?.msisdn || ifNumber(user.phone);
  if (order.isFreeSimFlow || !number || !(isLoggedIn || guestLogin)) return null;
  const format = country === DK ? formatPhoneNumberByCountry : validateCountryCode;
  return (
    <View style={styles.section}>
      <Heading level={2} tone="highlight" testID={TEST_IDS.TITLETEXTWITHSELECTION_LABEL_TITLE}>
        {texts.mobileNumberLabel}
      </Heading>
      <TitleWithSelectionText text={format(number, country)} />
    </View>
  );
}

/** What a buyer without a number has entered on the way here. */
export function PersonalDetails({ order, checkout }: CheckoutView) {
  const [isOpen, setOpen] = useState(false);
  const { texts, addresses, portIn } = order;
  const buyer = order.user.type ? order.user : order.userDetail;
  if (order.hasNumber || !buyer || !addresses.length) return null;

  const rows = [
    {
      label: texts.nameLabel,
      value: addressLine([buyer.firstName, buyer.lastName], ' '),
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
      value: ifNumber(portIn?.msisdn),
      labelId: TEST_IDS.ORDERDETAILS_LABEL_PERSONALDETAILSPORTIN,
      valueId: TEST_IDS.ORDERDETAILS_LABEL_PERSONALDETAILSPORTINTEXT,
    },
    {
      label: texts.shippingAddressLabel,
      value: addresses[0]?.fullFormattedAddress,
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
