/*
 * Shows a warning card whose words come from the remote configuration, with built-in English for
 * the title and the button. The caller decides when it is visible; the card reads no failure from
 * the store itself. Its button first clears the not-eligible flag through the store and then opens
 * the add-on screen with the configured offer address.
 */
import { type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { useDispatch } from 'react-redux';
import { testIDForText } from '@/common/screen/testIds';
import { Button } from '@/components/buttons/Button';
import { styles as cardStyles } from '@/components/cards/success/successCardStyles';
import { WarningIconSvg } from '@/components/icons/signs';
import { Modal } from '@/components/modal/Modal';
import { TEST_IDS } from '@/components/testIds';
import { useConfigJs } from '@/content/configJs';
import { customerNotEligible } from '@/gateway/store/oldActions';
import { moveTo } from '@/navigation/moveTo';
import { navigationRef } from '@/navigation/navigationRef';
import { ScreenMap } from '@/navigation/routes';

/**
 * The style props each come last in their array, so they override the shared card styles.
 */
interface FailurePlanPopUpFRProps {
  isVisible?: boolean;
  onClose?(): void;
  style?: StyleProp<ViewStyle>;
  modalStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  descStyles?: StyleProp<TextStyle>;
}

/** Says that an offer is for new customers, and leads to those for existing ones. */
export function FailurePlanPopUpFR({
  isVisible,
  onClose,
  style,
  modalStyle,
  titleStyle,
  descStyles,
}: FailurePlanPopUpFRProps) {
  const dispatch = useDispatch();
  const config = useConfigJs();
  // An empty configured title also falls back, because the test is for a falsy value. The same
  // text names the modal.
  const title = config.alertMessageTitleExistingCustomer || 'Cannot be purchased ';

  // Doesn't call onClose; the dispatch with false is the only signal that the notice is done, and
  // it goes out before the move to the other screen.
  const openOffers = () => {
    dispatch(customerNotEligible(false));
    moveTo(navigationRef, 'navigate', ScreenMap.AddOnScreen, {
      OfferUrl: config.linkToExistingCustomerBundle,
    });
  };

  // The description has no fallback: if the configuration lacks it, the card goes from title to
  // button.
  return (
    <Modal name={title} isVisible={isVisible} onClose={onClose} onDismiss={onClose} style={modalStyle}>
      <View style={[cardStyles.panel, style]}>
        <View style={cardStyles.icon}>
          <WarningIconSvg width={30} height={30} />
        </View>
        <Text
          {...testIDForText(TEST_IDS.SUCCESSCARD_LABEL_TITLE)}
          role="heading"
          style={[cardStyles.title, titleStyle]}
        >
          {title}
        </Text>
        {config.alertMessageExistingCustomer ? (
          <Text {...testIDForText(TEST_IDS.SUCCESSCARD_LABEL_DESC)} style={[cardStyles.text, descStyles]}>
            {config.alertMessageExistingCustomer}
          </Text>
        ) : null}
        <Button
          capitalize
          style={styles.button}
          accessibilityID={TEST_IDS.SUCCESSCARD_BUTTON_GOTODASHBOARD}
          clickEvent={ScreenMap.AddOnScreen}
          onPress={openOffers}
        >
          {config.alertMessageCTALabelExistingCustomer || 'View existing customer products'}
        </Button>
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({ button: { marginTop: 24 } });
