/*
 * Draws the result card as one column: cross, icons, texts, result buttons, notes, skip link,
 * close button and biometric parts, each only if its inputs ask for it. The look is worked out
 * once from the inputs and handed to the icons and texts, so they agree on whether the card is
 * white. The inputs are spread to the parts, which pick what they need. The card holds no state of
 * its own here: presses go to the callbacks, and the order ID decides on the retry button and on
 * what is reported.
 */
import type { MixedStyleDeclaration, MixedStyleRecord } from '@native-html/render';
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { BLOCKSIM, PAYMENT_UNSUCCESSFUL } from '@/common/constants/orderResults';
import { CLICK_EVENTS } from '@/common/enums/analytics';
import { isStringNotEmpty } from '@/common/format/values';
import { testIDForText } from '@/common/screen/testIds';
import { TextIconButton } from '@/components/buttons/TextIconButton';
import { Touchable } from '@/components/buttons/Touchable';
import { AppHtmlRenderer } from '@/components/html/AppHtmlRenderer';
import { CrossSVG } from '@/components/icons/signs';
import { TEST_IDS } from '@/components/testIds';
import { useConfigJs } from '@/content/configJs';
import { ScreenMap } from '@/navigation/routes';
import { SemanticColors } from '@/theme/designTokens';
import { Theme } from '@/theme/palette';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';
import { BiometricButtons, BiometricIcon, type BiometricInputs } from '../BiometricParts';
import { CardButton } from '../CardButton';
import { InfoBox } from '../InfoBox';
import { linksOutside } from '../linksOutside';
import { PasswordEntry } from '../PasswordEntry';
import { type SuccessCardIconInputs, SuccessCardIcons } from './SuccessCardIcons';
import { type SuccessCardTone, useSuccessCardLook } from './successCardLook';
import { styles } from './successCardStyles';

/**
 * Every input is optional, and an absent one leaves its part out. The tone picks the colours,
 * while the icon and biometric inputs are passed on to their own components.
 */
export interface SuccessCardProps extends SuccessCardTone, SuccessCardIconInputs, BiometricInputs {
  /**
   * Title and description go through isStringNotEmpty, a different test from the one for info,
   * where a single space is enough to show a line.
   */
  title?: string;
  description?: string;
  /** A line that ends in a link: its text, the link's, and what a press does. */
  descriptionTextWithLink?: string;
  /**
   * Without it the whole line is left out, even if descriptionTextWithLink has words. With it,
   * only an empty string as the text before hides the line; undefined leaves the link standing
   * alone.
   */
  linkData?: string;
  link?(): void;
  /**
   * Appears in the text column when non-empty, and a second time in the note that showClose opens.
   */
  info?: string;
  /**
   * Rendered below the plain texts. Links in it open outside the app.
   */
  htmlText?: string;
  /**
   * Laid over the base style, so it can replace both the card's text colour and the centring.
   */
  htmlTextStyle?: MixedStyleDeclaration;
  /**
   * Spread over the card's own link colours. An entry for "a" replaces that whole entry, so it has
   * to bring its own colour on a dark card.
   */
  htmlTagStyle?: MixedStyleRecord;
  /** Shows `info` once more, as a note. */
  showClose?: boolean;
  /**
   * Needs changeEmailSuccess to show. That flag alone opens the box, even when this text is
   * missing.
   */
  changeEmailSuccessInfo?: string;

  /** Shows the cross at the corner. */
  onPressClose?(): void;
  /**
   * Takes the place of the standard cross, and then the colour chosen for that cross has no
   * effect. It needs onPressClose to be seen.
   */
  crossIcon?: ReactNode;
  /** Called by the button that a failed payment has. */
  onPressTryAgainButton?(): void;
  /** The main button shows with the flag and the callback. */
  showNavigationButton?: boolean;
  /**
   * An empty or missing title becomes "GO TO DASHBOARD".
   */
  navigationButtonTitle?: string;
  onPressNavigationButton?(): void;
  /**
   * The default test ID applies only when this is undefined, so an empty string is passed on as it
   * is.
   */
  navCtaAcessibilityId?: string;
  /** The second button shows with its title and the callback. */
  secondaryNavigationButtonTitle?: string;
  onPressSecondaryNavButton?(): void;
  secondaryNavCtaAcessibilityId?: string;
  /**
   * Reported only for a blocked SIM. For other orders the second button gets no click event from
   * this card.
   */
  secondaryNavCtaClickScreen?: string;
  /**
   * Enough by itself to show the button, whose label falls back to "Cancel". Unlike the navigation
   * buttons, it doesn't wait for a callback.
   */
  showCloseButton?: boolean;
  showCloseButtonText?: string;
  onPressCloseButton?(): void;
  /** A link below the buttons. */
  skipNowText?: string;
  /**
   * The link shows whenever its text is non-empty, with or without this callback.
   */
  onPressskipNowText?(): void;

  /**
   * Laid over the card's base and brand ground, but below the white of lightMode and the British
   * ground, so a background given here loses to those two.
   */
  style?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  /** Wins over every look. */
  titleStyleNew?: StyleProp<TextStyle>;
  /**
   * Goes to the description, the info line and the note, but not to the line with the link.
   */
  descStyles?: StyleProp<TextStyle>;
  tryAgainStyle?: StyleProp<ViewStyle>;
  navButtonStyle?: StyleProp<ViewStyle>;
  navigationButtonTitleStyle?: StyleProp<TextStyle>;
  secondaryNavButtonStyle?: StyleProp<ViewStyle>;
  secondaryNavigationButtonTitleStyle?: StyleProp<TextStyle>;
  /**
   * Style of the close button. The retry and navigation buttons have separate inputs.
   */
  buttonStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/**
 * Tells how something went, or what to know before it goes on. Shows what it is given, from the cross at the top to
 * the last button, and leaves every press to its caller.
 */
export function SuccessCard(inputs: SuccessCardProps) {
  // A hook, so it has to run on each render before any condition. The parts get its result and
  // don't call it again.
  const look = useSuccessCardLook(inputs);
  return (
    <View style={look.panel(inputs.style)}>
      {inputs.onPressClose && <CloseCross {...inputs} onPress={inputs.onPressClose} />}
      <SuccessCardIcons
        {...inputs}
        look={look}
        biometricIcon={inputs.biometricIcon && <BiometricIcon biometricType={inputs.biometricType} />}
      />
      <CardTexts {...inputs} look={look} />
      <ResultButtons {...inputs} />
      {inputs.changeEmailSuccess && (
        <InfoBox containerStyle={styles.emailNote} iconColor={look.noteIcon}>
          <Text
            testID={TEST_IDS.SUCCESSCARD_LABEL_DESCINFO2}
            style={[styles.noteText, look.ink, look.word('info')]}
          >
            {inputs.changeEmailSuccessInfo}
          </Text>
        </InfoBox>
      )}
      {inputs.skipNowText ? (
        <Touchable onPress={inputs.onPressskipNowText} style={styles.skip}>
          <Text testID={TEST_IDS.SUCCESSCARD_LABEL_SKIP} style={[styles.skipText, look.word('skip')]}>
            {inputs.skipNowText}
          </Text>
        </Touchable>
      ) : null}
      {inputs.showCloseButton && (
        <CardButton
          outline
          capitalize
          lightMode={inputs.lightMode}
          label={inputs.showCloseButtonText || 'Cancel'}
          onPress={inputs.onPressCloseButton}
          accessibilityID={TEST_IDS.SUCCESSCARD_BUTTON_GOTODASHBOARD}
          clickEvent={CLICK_EVENTS.PAYMENT_SUCCESS_CLOSE}
          style={inputs.buttonStyle}
          textStyle={inputs.textStyle}
        />
      )}
      <BiometricButtons {...inputs} />
      {inputs.biometricEnableMode && <PasswordEntry {...inputs} />}
    </View>
  );
}

/**
 * The cross takes the strong icon token in the refreshed British look. Otherwise it is black in
 * light mode or while a password is asked for, and white on the dark card.
 */
function CloseCross({
  crossIcon,
  lightMode,
  biometricEnableMode,
  onPress,
}: SuccessCardProps & { onPress(): void }) {
  const { t } = useTranslation();
  const reskin = useReskinStyle();
  const { black, white } = Theme.monochromeColors;
  const color = reskin(ReskinTypes.isGBReskinEnabled)
    ? reskin(ReskinTypes.color, { color: SemanticColors.iconStrong })
    : lightMode || biometricEnableMode
      ? black
      : white;
  return (
    <View style={styles.closeBox}>
      <TextIconButton
        accessibilityID={TEST_IDS.SUCCESSCARD_TEXTBUTTON_CLOSE}
        label={t('close')}
        clickEvent={CLICK_EVENTS.SUCCESS_POPUP_CLOSED}
        onPress={onPress}
        style={styles.close}
        renderRightIcon={crossIcon || <CrossSVG color={color} />}
      />
    </View>
  );
}

/**
 * Stacks the texts in a fixed order: title, description, line with link, info, HTML, note. In each
 * style list a later entry wins, so the classic ink comes first, the caller's styles follow and
 * the refreshed look's words go on top. For the title, titleStyleNew comes last and beats even
 * those.
 */
function CardTexts({
  title,
  description,
  descriptionTextWithLink,
  linkData,
  link,
  info,
  htmlText,
  htmlTextStyle,
  htmlTagStyle,
  showClose,
  titleStyle,
  titleStyleNew,
  descStyles,
  look,
}: SuccessCardProps & { look: ReturnType<typeof useSuccessCardLook> }) {
  // Shared by the info line and the note, which show the same text and so keep the same colours.
  // The base style differs and is put before it.
  const infoStyle = [look.ink, descStyles, look.word('info')];
  // On a white card the renderer's own link colours stay, and spreading undefined below adds
  // nothing. On a dark card links and their underlines take the text colour to stay readable.
  const links = look.isWhite
    ? undefined
    : { a: { color: look.textColor, textDecorationColor: look.textColor } };
  return (
    <>
      {isStringNotEmpty(title) && (
        <Text
          {...testIDForText(TEST_IDS.SUCCESSCARD_LABEL_TITLE)}
          role="heading"
          style={[styles.title, look.ink, titleStyle, look.word('title'), titleStyleNew]}
        >
          {title}
        </Text>
      )}
      {isStringNotEmpty(description) && (
        <Text
          {...testIDForText(TEST_IDS.SUCCESSCARD_LABEL_DESC)}
          style={[styles.text, look.ink, descStyles, look.word('description')]}
        >
          {description}
        </Text>
      )}
      {linkData && descriptionTextWithLink !== '' ? (
        <Text
          testID={TEST_IDS.SUCCESSCARD_LABEL_DESCLINKTEXT}
          style={[styles.text, look.ink, look.word('info')]}
        >
          {descriptionTextWithLink}
          <Text
            testID={TEST_IDS.SUCCESSCARD_LABEL_DESCLINK}
            role="link"
            onPress={link}
            style={[styles.link, look.word('info')]}
          >
            {linkData}
          </Text>
        </Text>
      ) : null}
      {info ? (
        <Text {...testIDForText(TEST_IDS.SUCCESSCARD_LABEL_DESCINFO1)} style={[styles.text, infoStyle]}>
          {info}
        </Text>
      ) : null}
      {htmlText ? (
        <View testID={TEST_IDS.SUCCESSCARD_LABEL_DESCINFO2} style={styles.html}>
          <AppHtmlRenderer
            source={{ html: htmlText }}
            isFlush
            contentWidth={300}
            baseStyle={{ color: look.textColor, textAlign: 'center', ...htmlTextStyle }}
            tagsStyles={{ ...links, ...htmlTagStyle }}
            reskinTags={links}
            renderersProps={linksOutside}
          />
        </View>
      ) : null}
      {showClose && (
        <InfoBox containerStyle={styles.note} iconColor={look.noteIcon}>
          <Text testID={TEST_IDS.SUCCESSCARD_LABEL_DESCINFO2} style={[styles.noteText, infoStyle]}>
            {info}
          </Text>
        </InfoBox>
      )}
    </>
  );
}

/** Try again, go on, and do something else. */
function ResultButtons({
  orderId,
  lightMode,
  onPressTryAgainButton,
  tryAgainStyle,
  showNavigationButton,
  navigationButtonTitle,
  onPressNavigationButton,
  navCtaAcessibilityId = TEST_IDS.SUCCESSCARD_BUTTON_GOTODASHBOARD,
  navButtonStyle,
  navigationButtonTitleStyle,
  secondaryNavigationButtonTitle,
  onPressSecondaryNavButton,
  secondaryNavCtaAcessibilityId = TEST_IDS.SUCCESSCARD_BUTTON_GOTODASHBOARD,
  secondaryNavCtaClickScreen,
  secondaryNavButtonStyle,
  secondaryNavigationButtonTitleStyle,
}: SuccessCardProps) {
  const { t } = useTranslation();
  // Undefined while the content has no such message, and the button then uses the translation. The
  // optional chaining matters because the payment messages may not be there on first render.
  const tryAgainLabel = useConfigJs((config) => config.paymentMessages?.paymentFailButtonText);
  // Changes only what the two navigation buttons report, not whether or how they show. The main
  // one then sends a click event with the SIM screen; otherwise its event names the dashboard.
  const isBlockedSim = orderId === BLOCKSIM;
  return (
    <>
      {orderId === PAYMENT_UNSUCCESSFUL && (
        <CardButton
          capitalize
          lightMode={lightMode}
          label={tryAgainLabel || t('tryAgain')}
          onPress={onPressTryAgainButton}
          accessibilityID={TEST_IDS.SUCCESSCARD_BUTTON_GOTODASHBOARD}
          clickEvent={CLICK_EVENTS.FAILED_PAYMENT_RETRY}
          style={tryAgainStyle}
        />
      )}
      {showNavigationButton && onPressNavigationButton && (
        <CardButton
          capitalize
          lightMode={lightMode}
          label={navigationButtonTitle || 'GO TO DASHBOARD'}
          onPress={onPressNavigationButton}
          accessibilityID={navCtaAcessibilityId}
          style={navButtonStyle}
          textStyle={navigationButtonTitleStyle}
          {...(isBlockedSim
            ? {
                clickEvent: CLICK_EVENTS.SUCCESS_SIM_BLOCK_BACK_TO_MANAGE_SIM,
                callButtonClickEvent: true,
                click_screen: ScreenMap.ManageYourSimScreen,
              }
            : { clickEvent: ScreenMap.DashboardScreen })}
        />
      )}
      {secondaryNavigationButtonTitle && onPressSecondaryNavButton && (
        <CardButton
          outline
          outlineColor={lightMode ? undefined : Theme.monochromeColors.white}
          capitalize
          lightMode={lightMode}
          label={secondaryNavigationButtonTitle}
          onPress={onPressSecondaryNavButton}
          accessibilityID={secondaryNavCtaAcessibilityId}
          style={secondaryNavButtonStyle}
          textStyle={secondaryNavigationButtonTitleStyle}
          {...(isBlockedSim && {
            clickEvent: CLICK_EVENTS.SUCCESS_SIM_BLOCK_CONTACT_CUSTOMER_SERVICE_CTA,
            callButtonClickEvent: true,
            click_screen: secondaryNavCtaClickScreen,
          })}
        />
      )}
    </>
  );
}
