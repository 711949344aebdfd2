/*
 * Draws one failure card, as a centred card or a bottom sheet, from the caller's props and three
 * fields of the store's old reducer. The store fields pass through useShownFailure, which holds
 * the last visible set while the card closes. That one snapshot feeds both failureTexts, which
 * yields title, description and button label, and the press handler, so the words and the action
 * belong to the same failure. The handler then takes one of three ways: the caller's own action,
 * the link of a known error, or the link for a queued plan. Where several kinds of failure are
 * flagged at once, the free SIM flow goes first.
 */
import type { MixedStyleRecord } from '@native-html/render';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import {
  ScrollView,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { shallowEqual, useDispatch, useSelector } from 'react-redux';
import { FontFamily } from '@/common/enums/display';
import { getErrorModalConfig } from '@/common/errors/errorModal';
import { extractScreenTypeFromURL } from '@/common/nav/deepLinks';
import { FontsManager } from '@/common/screen/fonts';
import { testIDForText } from '@/common/screen/testIds';
import { followLink } from '@/common/slots';
import type { RootState } from '@/common/store/stateAccess';
import { CardButton } from '@/components/cards/CardButton';
import { useSuccessCardLook } from '@/components/cards/success/successCardLook';
import { HTMLTextComponent } from '@/components/html/HTMLTextComponent';
import { CrossCircleSvg, CrossSVG, InfoIconSVG } from '@/components/icons/signs';
import { CachedSvgUri } from '@/components/images/CachedSvgUri';
import { Modal } from '@/components/modal/Modal';
import { CloseControl } from '@/components/popups/CloseControl';
import { TEST_IDS } from '@/components/testIds';
import { useConfigJs } from '@/content/configJs';
import { updateGlobalModal } from '@/gateway/store/oldActions';
import { navigationRef } from '@/navigation/navigationRef';
import { ScreenMap } from '@/navigation/routes';
import { SemanticColors } from '@/theme/designTokens';
import { COLORS, Theme } from '@/theme/palette';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';
import { type FailureTextInputs, failureTexts, type PurchaseFailure, queueFailure } from './failureTexts';

/**
 * The text inputs inherited here go to failureTexts along with the rest of the props;
 * isFreeSimFlow and isRewardsFlow also steer the button.
 */
export interface FailurePlanPopUpProps extends FailureTextInputs {
  isVisible?: boolean;
  /** Called by the cross, the back button and a press beside the card. */
  onClose?(): void;
  /** Called after the button did its work. With it the card shows that something failed. */
  onPressClose?(): void;
  /** What the button does for a purchase that nobody explains. Without it there is no button. */
  onPressNavigationButton?(): void;
  /** A page that the button opens; with the empty text it only closes the card. */
  navigationButtonLink?: string;
  /** The description is HTML. */
  isHtmlContent?: boolean;
  /** A payment method that failed, with its picture. */
  isCPAFailure?: boolean;
  /**
   * Read only when isCPAFailure is set and isFreeSimFlow is not, since the free SIM icon is chosen
   * first.
   */
  CPAFailureSvgUri?: string;
  /** A sheet from below in place of the card. */
  isNewDesign?: boolean;
  /**
   * Goes into the panel look, ahead of the card and sheet styles, so a maxHeight given here loses
   * to theirs.
   */
  style?: StyleProp<ViewStyle>;
  /**
   * Comes after the bottom alignment of the sheet and can therefore override it.
   */
  modalStyle?: StyleProp<ViewStyle>;
  /**
   * Overrides the title's base size and colour, but look.word('title') still comes after it.
   */
  titleStyle?: StyleProp<TextStyle>;
  /** Of a plain description; of HTML, where a payment method failed, the styles of its tags. */
  descStyles?: StyleProp<TextStyle> | MixedStyleRecord;
  cpaFailureIconStyle?: StyleProp<ViewStyle>;
  /**
   * Applies to the cross only for a failed payment method; a cross shown for another reason
   * ignores it.
   */
  CPACloseStyle?: StyleProp<ViewStyle>;
}

/**
 * Builds a new object on each call, so it has to be used with shallowEqual. Without that, each
 * store update would look like a new failure and render the card again.
 */
const selectFailure = ({ oldReducer }: RootState): PurchaseFailure => ({
  globalModalVisible: oldReducer.globalModalVisible,
  globalModalError: oldReducer.globalModalError,
  queuePlanErrorModal: oldReducer.queuePlanErrorModal,
});

/** What the store says while the card shows. On its way out the card keeps its words. */
function useShownFailure(isVisible: boolean) {
  const failure = useSelector(selectFailure, shallowEqual);
  const [shown, setShown] = useState(failure);
  // Setting state during render makes React run the component again at once. The reference check
  // ends this: on the next pass shown is the same object as failure. Removing the check would loop
  // without end.
  if (isVisible && shown !== failure) setShown(failure);
  // If the store clears its error in the same moment as isVisible turns false, the fresh failure
  // is already empty, so the stored one is returned and the closing card doesn't change its text.
  return isVisible ? failure : shown;
}

/** Follows the button's link, or does what the caller says. */
function useFailureButton(inputs: FailurePlanPopUpProps, failure: PurchaseFailure) {
  const { isFreeSimFlow, isRewardsFlow, navigationButtonLink, onPressClose, onPressNavigationButton } =
    inputs;
  const dispatch = useDispatch();
  const config = useConfigJs();

  // Both links may be absent. A null appNavigationLink is turned into undefined before it is
  // passed on.
  const follow = (address: string | undefined, appNavigationLink: string | null | undefined) =>
    followLink(address, {
      appNavigationLink: appNavigationLink ?? undefined,
      navigation: navigationRef,
      reset: true,
    });
  /** Takes the path of a page, or the link value that says it directly. */
  const followPage = async (page: string) =>
    follow(
      '',
      page.includes('/') ? await extractScreenTypeFromURL(page, config.deepLinkAppNavigations) : page,
    );

  // The branches depend on each other's order: a visible global modal without an error is the
  // caller's case, one with an error is looked up by its code, and what remains is a queued plan
  // or the free SIM flow. Only that last branch calls onPressClose.
  return async () => {
    const { globalModalVisible, globalModalError: error } = failure;
    if (globalModalVisible && !error) {
      onPressNavigationButton?.();
    } else if (error && globalModalVisible && !isFreeSimFlow) {
      // The error code and flow select the configuration, and with it the link. A link with a
      // slash is first resolved to a screen through the deep link table; one without a slash is
      // used as the link value itself.
      const { buttonLink } = getErrorModalConfig(error.code, config, error.flow);
      if (buttonLink) await followPage(buttonLink);
      // Runs with or without a link, but after the link has been followed. If following it throws,
      // the flag stays as it was.
      dispatch(updateGlobalModal(false));
    } else {
      const { ctaLink, appNavigationLink } = queueFailure(failure, config);
      // In the free SIM and rewards flows the button follows no link and goes straight to
      // onPressClose.
      if (!isFreeSimFlow && !isRewardsFlow) {
        // Three cases differ here. A non-empty link is followed and awaited before the card
        // closes; undefined falls back to the link of the queued failure, which isn't awaited; the
        // empty text matches neither test, so nothing opens. Replacing the undefined check with a
        // plain falsy one would make the empty text navigate too.
        if (navigationButtonLink) await followPage(navigationButtonLink);
        else if (navigationButtonLink === undefined) follow(ctaLink, appNavigationLink);
      }
      onPressClose?.();
    }
  };
}

/** Says why a purchase or a change of plan can't go on, and where to go instead. */
export function FailurePlanPopUp(inputs: FailurePlanPopUpProps) {
  const { isVisible = false, isFreeSimFlow, isCPAFailure, isNewDesign, isHtmlContent, onClose } = inputs;
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const config = useConfigJs();
  // Texts and button must both get this held value, not a fresh read of the store, or the label
  // could describe one failure while the press handles another.
  const failure = useShownFailure(isVisible);
  const pressButton = useFailureButton(inputs, failure);
  const { title, description, button } = failureTexts(inputs, failure, config, t);
  // Counts as HTML content too: an error's description goes through the HTML renderer even when
  // isHtmlContent is unset.
  const hasError = Boolean(failure.globalModalError);
  const lightMode = Boolean(isFreeSimFlow || isNewDesign);
  const look = useSuccessCardLook({ lightMode });
  // Without a button label the cross is drawn, so that the card still shows a control that closes
  // it.
  const hasCross = isCPAFailure || isFreeSimFlow || !button;

  // The button sits outside the ScrollView, so a long description scrolls while the button stays
  // in view. The sheet keeps at least 30 of bottom padding: an inset of 34 gives 34, an inset of 0
  // gives 30. A title of blanks only is left out, as is a plain description of blanks. Pressing a
  // link inside an HTML description also calls onClose.
  return (
    <Modal
      name={title}
      isVisible={isVisible}
      onClose={onClose}
      onDismiss={onClose}
      style={[isNewDesign && styles.atBottom, inputs.modalStyle]}
    >
      <View
        style={[
          look.panel(inputs.style),
          styles.card,
          isNewDesign && [styles.sheet, { paddingBottom: Math.max(30, bottom) }],
        ]}
      >
        {isNewDesign && <Handle />}
        {hasCross && (
          <CloseControl
            testID={TEST_IDS.MAX_SIM_LIMIT_REACHED_CROSS_BUTTON}
            onPress={onClose}
            style={[styles.cross, isCPAFailure && inputs.CPACloseStyle]}
          >
            <CrossSVG color={look.isWhite ? look.textColor : Theme.monochromeColors.grey6} />
          </CloseControl>
        )}
        <ScrollView bounces={false} style={styles.scroll}>
          <FailureIcon {...inputs} isOnWhite={look.isWhite} />
          {title?.trim() ? (
            <Text
              {...testIDForText(TEST_IDS.SUCCESSCARD_LABEL_TITLE)}
              role="heading"
              style={[
                styles.title,
                (hasError || lightMode) && styles.largeTitle,
                look.ink,
                inputs.titleStyle,
                look.word('title'),
              ]}
            >
              {title}
            </Text>
          ) : null}
          {description && (isHtmlContent || hasError) ? (
            <View style={styles.text}>
              <HTMLTextComponent
                text={description}
                isFlush
                onAnchorPress={onClose}
                baseStyle={{ ...styles.textWords, color: look.textColor }}
                tagsStyles={isCPAFailure ? (inputs.descStyles as MixedStyleRecord) : undefined}
              />
            </View>
          ) : description?.trim() ? (
            <Text
              {...testIDForText(TEST_IDS.SUCCESSCARD_LABEL_DESC)}
              style={[
                styles.text,
                styles.textWords,
                look.ink,
                inputs.descStyles as StyleProp<TextStyle>,
                look.word('description'),
              ]}
            >
              {description}
            </Text>
          ) : null}
        </ScrollView>
        {inputs.onPressNavigationButton && button ? (
          <CardButton
            capitalize
            lightMode={lightMode}
            outline={isFreeSimFlow}
            outlineColor={COLORS.tuvoraFuschia}
            textStyle={isFreeSimFlow && { color: COLORS.tuvoraFuschia }}
            label={button}
            onPress={pressButton}
            accessibilityID={TEST_IDS.SUCCESSCARD_BUTTON_GOTODASHBOARD}
            clickEvent={ScreenMap.DashboardScreen}
            style={styles.button}
          />
        ) : null}
      </View>
    </Modal>
  );
}

function Handle() {
  const reskin = useReskinStyle();
  const { grey6 } = Theme.monochromeColors;
  const backgroundColor = reskin(ReskinTypes.color, { color: SemanticColors.borderWeak, old: grey6 });
  return <View style={[styles.handle, { backgroundColor }]} />;
}

/**
 * Picks one icon by the first test that holds: free SIM, then payment method, then general
 * failure.
 */
function FailureIcon({
  isFreeSimFlow,
  isCPAFailure,
  isNewDesign,
  onPressClose,
  CPAFailureSvgUri,
  cpaFailureIconStyle,
  isOnWhite,
}: FailurePlanPopUpProps & { isOnWhite: boolean }) {
  const reskin = useReskinStyle();
  if (isFreeSimFlow) {
    return (
      <View style={styles.icon}>
        <InfoIconSVG width={40} height={40} stroke={Theme.primaryColors.darkChambray} />
      </View>
    );
  }
  if (isCPAFailure) {
    return (
      <View style={[styles.icon, cpaFailureIconStyle]}>
        <CachedSvgUri uri={CPAFailureSvgUri} />
      </View>
    );
  }
  // The presence of onPressClose doubles as the sign of a failure, so a caller that leaves it out
  // gets a card without an icon.
  if (!onPressClose) return null;
  const color = isNewDesign ? SemanticColors.iconHighlight : SemanticColors.iconError;
  // Off white, the stroke is undefined and the icon falls back to its own colour.
  const stroke = isOnWhite ? reskin(ReskinTypes.color, { color, old: Theme.secondaryColors.red }) : undefined;
  const size = isNewDesign ? 48 : 30;
  return (
    <View style={styles.icon}>
      <CrossCircleSvg width={size} height={size} stroke={stroke} />
    </View>
  );
}

/**
 * Order inside the style arrays matters: sheet comes after card, so its 90% height limit replaces
 * the 100%. The scroll area may shrink but not grow, which keeps a short card compact and lets a
 * long one give way to the button below the text.
 */
const styles = StyleSheet.create({
  card: { maxHeight: '100%' },
  atBottom: { margin: 0, justifyContent: 'flex-end' },
  sheet: {
    maxHeight: '90%',
    paddingTop: 12,
    borderRadius: 0,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
  },
  handle: { width: 50, height: 4, borderRadius: 2, alignSelf: 'center', marginBottom: 12 },
  cross: { alignSelf: 'flex-end', marginTop: -8, marginBottom: 4 },
  scroll: { flexGrow: 0, flexShrink: 1 },
  icon: { alignItems: 'center', marginBottom: 20 },
  title: {
    textAlign: 'center',
    color: COLORS.tuvoraWhite,
    fontFamily: FontsManager('500', FontFamily.Roboto),
    fontSize: 16,
    lineHeight: 22,
  },
  largeTitle: { fontFamily: FontsManager('700', FontFamily.Chiswick), fontSize: 20, lineHeight: 26 },
  text: { marginTop: 12 },
  textWords: {
    textAlign: 'center',
    color: COLORS.tuvoraWhite,
    fontFamily: FontsManager('400', FontFamily.Roboto),
    fontSize: 14,
    lineHeight: 20,
  },
  button: { marginTop: 24 },
});
