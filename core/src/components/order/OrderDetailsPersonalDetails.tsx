/*
 * Shows the buyer's name, email and shipping address in a card, with an edit link that opens the
 * contact form. The screen identifier picks the store record to read: the one for ordering a new
 * SIM in the checkout, the migration one elsewhere. Whether an eSIM is selected then changes the
 * title, the address label and what the edit link passes on. Texts come from the page's content,
 * or from the translations where one is missing or empty. Outside the checkout an arrow folds the
 * details, and whether they are open is kept in the card's own state.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSelector } from 'react-redux';
import { reportPress } from '@/analytics/reportPress';
import { GET_ORDER_DETAILS_CONTENT } from '@/common/constants/contentTypes';
import { CLICK_EVENTS } from '@/common/enums/analytics';
import { ScreenIdentifierEnum } from '@/common/enums/journeys';
import type { RootState } from '@/common/store/stateAccess';
import { Touchable } from '@/components/buttons/Touchable';
import { CollapseArrowSvg, ExpandArrowSvg } from '@/components/icons/arrows';
import { TEST_IDS } from '@/components/testIds';
import { Body } from '@/components/text/Body';
import { Heading } from '@/components/text/Heading';
import { useConfigJs } from '@/content/configJs';
import { moveTo, type Navigation } from '@/navigation/moveTo';
import { ScreenMap } from '@/navigation/routes';
import { useCustomer } from '@/state/user/useCustomer';
import { COLORS } from '@/theme/palette';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';
import { DetailRows } from './DetailRows';

interface Labels {
  personalDetailsLabel?: string;
  nameLabel?: string;
  emailLabel?: string;
  shippingAddressLabel?: string;
  editLabel?: string;
  /**
   * Replaces the two labels of the same names above when an eSIM is selected. The name, email and
   * edit labels are shared by both kinds of SIM.
   */
  esimConfigs?: { personalDetailsLabel?: string; shippingAddressLabel?: string };
}

interface OrderDetailsPersonalDetailsProps {
  navigation?: Navigation;
  /** The record of the page that holds the labels. */
  aemContent?: { data?: { [GET_ORDER_DETAILS_CONTENT]?: Labels } };
  containerStyle?: StyleProp<ViewStyle>;
  /** "order-details" in the checkout. Elsewhere the card shows the details for a migration SIM, and can be folded. */
  screenIdentifier?: string;
  hidePersonalDetailsTitle?: boolean;
}

/** Whom a free SIM is sent to, with the way back to the form. */
export function OrderDetailsPersonalDetails({
  navigation,
  aemContent,
  containerStyle,
  screenIdentifier,
  hidePersonalDetailsTitle = false,
}: OrderDetailsPersonalDetailsProps) {
  const { t } = useTranslation();
  const reskin = useReskinStyle();
  // Starts open. The checkout draws no arrow, so there the details can't be folded.
  const [isExpanded, setExpanded] = useState(true);
  const isCheckout = screenIdentifier === ScreenIdentifierEnum.ORDER_DETAILS;
  const { name, address } = useSelector(({ oldReducer }: RootState) =>
    isCheckout ? oldReducer.tempAddressOrderNewSim : oldReducer.tempAddressFmvno,
  );
  // Read from the same place in both flows, unlike the name and the address.
  const email = useCustomer(({ email }) => email);
  const isESim = useSelector(({ oldReducer }: RootState) => oldReducer.eSIMConfigs.isESIMSelected);
  const formPage = useConfigJs((config) => config.fmvnoSimOrderCta?.personalDetailsCtaLink);

  const labels = aemContent?.data?.[GET_ORDER_DETAILS_CONTENT] ?? {};
  // With an eSIM and no esimConfigs this is undefined, and the title and address label fall back
  // to the translations, not to the labels of the plastic SIM.
  const bySim = isESim ? labels.esimConfigs : labels;
  const title = bySim?.personalDetailsLabel || t('personalDetails');
  // The name skips parts that are missing or empty, so a first name "Nina" without a last name
  // gives "Nina" with no trailing space. A record without a name gives an empty string, and the
  // row stays.
  const rows = [
    {
      label: labels.nameLabel || t('nameLabel'),
      value: [name?.txtFirstName, name?.txtLastName].filter(Boolean).join(' '),
      labelId: TEST_IDS.FMVNO_ORDERDETAILS_LABEL_NAME,
      valueId: TEST_IDS.FMVNO_ORDERDETAILS_TEXT_NAME,
    },
    {
      label: labels.emailLabel || t('emailLabel'),
      value: email,
      labelId: TEST_IDS.FMVNO_ORDERDETAILS_LABEL_EMAIL,
      valueId: TEST_IDS.FMVNO_ORDERDETAILS_TEXT_EMAIL,
    },
    {
      label: bySim?.shippingAddressLabel || t('addressLabel'),
      value: address?.fullFormattedAddress,
      labelId: TEST_IDS.FMVNO_ORDERDETAILS_LABEL_ADDRESS,
      valueId: TEST_IDS.FMVNO_ORDERDETAILS_TEXT_ADDRESS,
    },
  ];

  const toggleId = isExpanded
    ? TEST_IDS.FMVNO_ORDERDETAILS_TEXTBUTTON_EXPAND
    : TEST_IDS.FMVNO_ORDERDETAILS_TEXTBUTTON_COLLAPSE;
  // toggleId belongs to the render before the press, so the report carries the id of the state
  // that the press is leaving.
  const toggle = () => {
    setExpanded(!isExpanded);
    reportPress({ text: ' ', element: CLICK_EVENTS.PERSONAL_DETAILS_EXPANDED, clickId: toggleId });
  };
  const edit = () => {
    // Without navigation the link is still drawn, but a press on it does nothing.
    if (!navigation) return;
    moveTo(navigation, 'navigate', ScreenMap.FmvnoContactInformationPage, {
      screenIdentifier: screenIdentifier ?? ScreenIdentifierEnum.UK_FMVNO_FLOW,
      pageUrl: isESim ? formPage : undefined,
      isOrderFreeSimFlow: isESim,
    });
  };

  // The head row goes only when it would be empty, that is, with the title hidden and no arrow in
  // the checkout. An empty row would still take up the card's gap of 12.
  return (
    <View style={[styles.card, containerStyle]}>
      {!(hidePersonalDetailsTitle && isCheckout) && (
        <View style={styles.head}>
          {!hidePersonalDetailsTitle && (
            <Heading level={3} testID={TEST_IDS.FMVNO_ORDERDETAILS_LABEL_PERSONALDETAILS} style={styles.wide}>
              {title}
            </Heading>
          )}
          {!isCheckout && (
            <Touchable aria-label={title} aria-expanded={isExpanded} testID={toggleId} onPress={toggle}>
              {isExpanded ? <ExpandArrowSvg /> : <CollapseArrowSvg />}
            </Touchable>
          )}
        </View>
      )}
      {isExpanded && (
        <View style={styles.details}>
          <DetailRows rows={rows} style={styles.wide} />
          <Touchable testID={TEST_IDS.FMVNO_ORDERDETAILS_LABEL_PERSONALDETAILS_EDIT} onPress={edit}>
            <Body size="small" tone="link" style={reskin(ReskinTypes.general, styles.underlined)}>
              {labels.editLabel?.toUpperCase() || t('edit')}
            </Body>
          </Touchable>
        </View>
      )}
    </View>
  );
}

/**
 * flex-end matters when the title is hidden: nothing then fills the head row, and the arrow would
 * otherwise move to its start.
 */
const styles = StyleSheet.create({
  card: { gap: 12, padding: 16, overflow: 'hidden', borderRadius: 12, backgroundColor: COLORS.tuvoraWhite },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: 12 },
  details: { flexDirection: 'row', alignItems: 'flex-start', gap: 12 },
  wide: { flex: 1 },
  underlined: { textDecorationLine: 'underline' },
});
