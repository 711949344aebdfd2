/*
 * Draws the outcome of an order as a card: a picture or sign, a title, texts filled with plan
 * names or port-in details, and, for a failure, a button to try again. The order id and the
 * route's params decide first which kind of card it is; a failure goes inside a modal, anything
 * else is drawn in place. The same props object is handed whole to the smaller parts, which work
 * out from it what to show. A declined bank payment replaces the caller's texts with advice from
 * the configuration. No state is kept here, so the caller decides when the modal comes and goes.
 */
import type { MixedStyleDeclaration } from '@native-html/render';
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
import { PORT_IN_DATE_FORMAT } from '@/common/constants/dateFormats';
import {
  CHANGEPLANPOSTPAID,
  CHANGEPLANPOSTPAIDNL,
  INCOMPLETE_USER_DETAILS,
  PAYMENT_UNSUCCESSFUL,
} from '@/common/constants/orderResults';
import { formatUtcDay } from '@/common/dates/formatDates';
import { CLICK_EVENTS } from '@/common/enums/analytics';
import { escapeHtml } from '@/common/html/build';
import { sanitizedHtml } from '@/common/html/clean';
import { CardButton } from '@/components/cards/CardButton';
import { linksOutside } from '@/components/cards/linksOutside';
import { useSuccessCardLook } from '@/components/cards/success/successCardLook';
import { stylesCart as styles } from '@/components/cards/success/successCardStyles';
import { AppHtmlRenderer } from '@/components/html/AppHtmlRenderer';
import { ErrorIconSvg } from '@/components/icons/signs';
import { ImageSvgUri } from '@/components/images/ImageSvgUri';
import { Modal } from '@/components/modal/Modal';
import { TEST_IDS } from '@/components/testIds';
import { useConfigJs } from '@/content/configJs';
import { getDynamicValues } from '@/content/contentTexts';
import { ScreenMap } from '@/navigation/routes';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';
import { BETWEEN_PLANS, getDynamicContentText } from './planNames';
import { ResultPicture } from './ResultPicture';
import { ResultTick } from './ResultTick';

/**
 * No prop names the kind of card: isFailureCard derives it from orderId and route, so a caller
 * that wants the modal has to set one of those as well as isModalVisible.
 */
export interface CardComponentCartProps {
  /** The order's number, or a word that says what else has happened. */
  orderId?: string;
  /**
   * Only a truthy isDunning in the params is looked at; it makes the card a failure whatever the
   * orderId.
   */
  route?: { params?: object };
  /**
   * Gives way to the header of the bank's advice when there is advice.
   */
  title?: string;
  /** A picture of the content, in place of the tick or the warning sign. */
  icon?: string;
  /** "{0}" stands for the plans; with `isFreeSimFlowWithPlan`, "{0}" and "{1}" for one each. */
  description?: string;
  /** Joined by `BETWEEN_PLANS`. */
  planNames?: string;
  /**
   * Splits the names over two places in the description. Without it all the names go into one
   * place, with commas between them.
   */
  isFreeSimFlowWithPlan?: boolean;
  /** Leaves the description out. */
  isESIMSelected?: boolean;
  /** "{0}" is the second plan; after a port-in it is the number, and "{1}" the day. */
  htmlText?: string;
  /**
   * Read only when orderId is the name of the port-in screen.
   */
  portInData?: { requestedMsisdn?: string; requestedDate?: string };
  /** "{0}" is the order's number. */
  subDescription?: string;

  /* A failure, which shows over the screen until the caller hides it. */
  isModalVisible?: boolean;
  /** Shows the country's advice on what to do when the bank says no. */
  bankPaymentDeclined?: boolean;
  onPressTryAgainButton?(): void;
  /** Lets the back key and a press beside the card close it. */
  onClose?(): void;
  /** It has gone: the place to open the payment again. */
  onDismiss?(): void;

  /**
   * The caller's styles stand last in their lists, so they win over the card's own and the
   * theme's.
   */
  style?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  descriptionStyle?: StyleProp<TextStyle>;
  descriptionPlanStyle?: StyleProp<TextStyle>;
  subDescriptionStyle?: StyleProp<TextStyle>;
  /**
   * Spread into a plain object after the colour and the alignment, so it can replace both.
   */
  htmlTextStyle?: MixedStyleDeclaration;
  tryAgainStyle?: StyleProp<ViewStyle>;
}

/**
 * Compared with orderId by strict equality. A word added here moves its card into the modal, gives
 * it the button and takes away its sub-description.
 */
const failures = [PAYMENT_UNSUCCESSFUL, CHANGEPLANPOSTPAID, CHANGEPLANPOSTPAIDNL, INCOMPLETE_USER_DETAILS];

/** Whether the card is that of a failure, which shows over the screen. */
export const isFailureCard = ({ orderId = '', route: { params = {} } = {} }: CardComponentCartProps) =>
  failures.includes(orderId) || Boolean('isDunning' in params && params.isDunning);

/**
 * Told by orderId alone, not by the presence of portInData. It changes which values fill htmlText
 * and leaves the description out.
 */
const isPortIn = ({ orderId }: CardComponentCartProps) => orderId === ScreenMap.PortInVerifyPacScreen;

/**
 * Gives undefined both when the flag is off and when the configuration has no advice. So the card
 * tests the result where advice replaces a text, and the flag itself where a decline just leaves
 * something out.
 */
const useBankAdvice = ({ bankPaymentDeclined }: CardComponentCartProps) =>
  useConfigJs((config) =>
    bankPaymentDeclined ? config.paymentMessages?.paymentFail?.bankDecline : undefined,
  );

/** The result card of the content's secondary design: what was ordered, or why it wasn't. */
export function CardComponentCart(card: CardComponentCartProps) {
  // Read ahead of the early return because hooks must run in the same order on every render, even
  // when a card turns from a result into a failure. Here it serves only to name the modal.
  const advice = useBankAdvice(card);
  if (!isFailureCard(card)) return <Card {...card} />;
  return (
    <Modal
      name={advice?.header || card.title}
      isVisible={card.isModalVisible}
      onClose={card.onClose ?? null}
      onDismiss={card.onDismiss}
      animationIn="fadeIn"
      animationOut="fadeOut"
      style={own.layer}
    >
      <View style={styles.failureTopCompStyle} />
      <ScrollView bounces={false} style={own.scroll}>
        <Card {...card} />
      </ScrollView>
    </Modal>
  );
}

function Card(card: CardComponentCartProps) {
  const { orderId, bankPaymentDeclined, subDescription } = card;
  const { t } = useTranslation();
  const look = useSuccessCardLook({});
  const advice = useBankAdvice(card);
  // An empty label in the configuration also falls back to the translation.
  const tryAgain = useConfigJs((config) => config.paymentMessages?.paymentFailButtonText) || t('tryAgain');
  const isFailure = isFailureCard(card);
  // Advice replaces the title even if it has no header; the card then shows no title.
  const title = advice ? advice.header : card.title;
  // False for a result. Advice without a ctaLabel gives a failure no button, since the usual label
  // isn't used as a fallback.
  const button = isFailure && (advice ? advice.ctaLabel : tryAgain);
  // Tests the flag, not the advice: a decline for which nothing is configured still loses its HTML
  // and sub-description, but keeps the caller's title and description.
  const html = !bankPaymentDeclined && htmlOf(card);
  const text = [styles.descriptionStyle, look.ink, look.word('description')];

  return (
    <View style={[look.panel(undefined), card.style]}>
      <View style={styles.iconViewStyle}>
        <CardIcon {...card} />
      </View>
      {title ? (
        <Text
          role="heading"
          testID={advice ? TEST_IDS.BANK_DECLINED_PAYMENT_ERROR_TITLE : TEST_IDS.SUCCESSCARD_LABEL_TITLE}
          style={[styles.titleStyle, look.ink, look.word('title'), card.titleStyle]}
        >
          {title}
        </Text>
      ) : null}
      {advice?.subHeader ? (
        <Text testID={TEST_IDS.BANK_DECLINED_PAYMENT_ERROR_DESC} style={[text, own.beforePoints]}>
          {advice.subHeader}
        </Text>
      ) : null}
      {!advice && <Description card={card} style={[text, !isFailure && own.large, card.descriptionStyle]} />}
      {html ? (
        <View testID={TEST_IDS.SUCCESSCARD_LABEL_DESCINFO2} style={own.html}>
          <AppHtmlRenderer
            isFlush
            source={{ html }}
            contentWidth={300}
            baseStyle={{ color: look.textColor, textAlign: 'center', ...card.htmlTextStyle }}
            renderersProps={linksOutside}
          />
        </View>
      ) : null}
      {subDescription && !isFailure && !bankPaymentDeclined ? (
        <Text selectable style={[text, card.subDescriptionStyle]}>
          {getDynamicValues(subDescription, [orderId ?? ''])}
        </Text>
      ) : null}
      {advice?.description?.map((point) => (
        <AdvicePoint key={point.text} {...point} />
      ))}
      {button ? (
        <CardButton
          capitalize
          label={button}
          onPress={card.onPressTryAgainButton}
          clickEvent={CLICK_EVENTS.FAILED_PAYMENT_RETRY}
          accessibilityID={
            advice
              ? TEST_IDS.BANK_DECLINED_PAYMENT_ERROR_ACTION_BUTTON
              : TEST_IDS.SUCCESSCARD_BUTTON_GOTODASHBOARD
          }
          style={[own.button, card.tryAgainStyle]}
        />
      ) : null}
    </View>
  );
}

/**
 * Fills the placeholders by position, so the order of the values is what gives "{0}" and "{1}"
 * their meaning.
 */
function htmlOf(card: CardComponentCartProps): string {
  const { htmlText, planNames = '', portInData } = card;
  const day = formatUtcDay(portInData?.requestedDate, PORT_IN_DATE_FORMAT);
  // With "Basic , Extra" as the names, the split gives "Basic" and "Extra", and index 1 picks
  // "Extra". A single name leaves the value undefined.
  const values = isPortIn(card) ? [portInData?.requestedMsisdn, day] : [planNames.split(BETWEEN_PLANS)[1]];
  // The template is sanitized before the values go in, so they don't pass through the sanitizer;
  // escaping them first makes any markup in them plain text.
  return getDynamicValues(sanitizedHtml(htmlText), values.map(escapeHtml));
}

/**
 * A picture from the caller wins over both signs, even on a failure.
 */
function CardIcon(card: CardComponentCartProps) {
  const look = useSuccessCardLook({});
  if (card.icon) {
    // On a white card the picture stands bare. On any other it needs the light ground that
    // ResultPicture puts behind it.
    return look.isWhite ? (
      <ImageSvgUri iconUri={card.icon} imageStyle={styles.imageStyle} svgStyle={styles.iconStyle} />
    ) : (
      <ResultPicture src={card.icon} />
    );
  }
  if (isFailureCard(card)) {
    return <ErrorIconSvg width={46} height={44} color={look.failedIcon} markColor={look.failedMark} />;
  }
  return <ResultTick hasConfetti />;
}

/**
 * Sets the names of the plans apart from the sentence around them, inside one text so that the
 * lines wrap as a whole.
 */
function Description({ card, style }: { card: CardComponentCartProps; style: StyleProp<TextStyle> }) {
  const reskin = useReskinStyle();
  const { textColor: color } = useSuccessCardLook({});
  if (!card.description || card.isESIMSelected || isPortIn(card)) return null;
  const emphasis = [
    styles.descriptionPlanStyle,
    reskin(ReskinTypes.font, styles.reskinPlanDesc),
    { color },
    card.descriptionPlanStyle,
  ];
  // The names sit at the odd indexes: "You chose {0}." with "Basic , Extra" gives "You chose ",
  // "Basic, Extra" and ".", and index 1 is emphasised. A text without its placeholders comes back
  // as one piece at index 0 and stays plain.
  return (
    <Text testID={TEST_IDS.SUCCESSCARD_LABEL_DESC} style={style}>
      {getDynamicContentText(card.description, card.planNames, card.isFreeSimFlowWithPlan).map(
        (piece, index) => (
          <Text key={index} style={index % 2 === 1 && emphasis}>
            {piece}
          </Text>
        ),
      )}
    </Text>
  );
}

/**
 * One line of the bank's advice. A point without text draws nothing, not even its icon.
 */
function AdvicePoint({ text, icon }: { text?: string; icon?: string }) {
  const reskin = useReskinStyle();
  if (!text) return null;
  return (
    <View style={[styles.benefitsContainer, reskin(ReskinTypes.bg, styles.reskinList)]}>
      {icon ? (
        <ImageSvgUri
          iconUri={icon}
          mainViewStyle={styles.benefitIconWrapper}
          imageStyle={styles.benefitIconImage}
          svgStyle={styles.benefitIconImage}
        />
      ) : null}
      <Text
        testID={TEST_IDS.BANK_DECLINED_PAYMENT_ERROR_DESC_POINTS}
        style={[styles.benefitLabel, reskin(ReskinTypes.font, styles.reskinPlanPlain)]}
      >
        {text}
      </Text>
    </View>
  );
}

/**
 * The scroll view must not grow, or it would fill the modal's height; it still shrinks, so a card
 * taller than the screen scrolls.
 */
const own = StyleSheet.create({
  layer: { justifyContent: 'flex-start' },
  scroll: { flexGrow: 0 },
  large: { fontSize: 16, lineHeight: 24 },
  beforePoints: { marginBottom: 8 },
  html: { marginTop: 12 },
  button: { marginTop: 20 },
});
