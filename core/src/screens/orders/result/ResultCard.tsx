import { useIsFocused } from '@react-navigation/native';
import { type ComponentType, useState } from 'react';
import { StyleSheet } from 'react-native';
import { BLOCKSIM } from '@/common/constants/orderResults';
import { escapeHtml } from '@/common/html/build';
import { Button } from '@/components/buttons/Button';
import { InfoBoxTitleCard } from '@/components/cards/InfoBoxTitleCard';
import { SuccessCard } from '@/components/cards/success/SuccessCard';
import { WarningIconSvg } from '@/components/icons/signs';
import { useAfterClosing } from '@/components/modal/useAfterClosing';
import { CardComponentCart, isFailureCard } from '@/components/order/result/CardComponentCart';
import { PaymentFailedCard } from '@/components/order/result/PaymentFailedCard';
import { ResultPicture } from '@/components/order/result/ResultPicture';
import { ResultTick } from '@/components/order/result/ResultTick';
import { TEST_IDS } from '@/components/testIds';
import { getDynamicValues } from '@/content/contentTexts';
import { ScreenMap } from '@/navigation/routes';
import { Theme } from '@/theme/palette';
import type { CardKind } from './resultCases';
import { secondaryCardOf } from './secondaryCard';
import type { Result } from './useResult';

const cards: Record<CardKind, ComponentType<Result>> = {
  primary: PrimaryCard,
  secondary: SecondaryCard,
  portIn: SecondaryCard,
  email: EmailCard,
};

/** The card that tells how it went. */
export function ResultCard(result: Result) {
  const Card = cards[result.cardKind];
  return <Card {...result} />;
}

function PrimaryCard(shown: Result) {
  const { texts, facts, actions, isLoggedIn, isFailure } = shown;
  const { orderId } = facts.params;
  const contact = facts.page.message.customerServiceCta;
  return (
    <SuccessCard
      orderId={orderId}
      icon={<ResultIcon {...shown} />}
      // The card's own cross is so small that it looks like a way to close it.
      hideIcon={isFailure}
      failureIcon={isFailure}
      title={texts.title}
      description={texts.description}
      htmlText={texts.html}
      style={styles.card}
      titleStyleNew={styles.title}
      onPressTryAgainButton={() => actions.navigateBackToOrder()}
      showNavigationButton={isLoggedIn && !isFailure}
      navigationButtonTitle={texts.button}
      onPressNavigationButton={actions.pressCardButton}
      {...(orderId === BLOCKSIM && {
        navCtaAcessibilityId: TEST_IDS.BACK_TO_SIM_CARD_DETAILS_CTA,
        secondaryNavigationButtonTitle: contact?.label,
        onPressSecondaryNavButton: actions.contactService,
        secondaryNavCtaAcessibilityId: TEST_IDS.CONTACT_CUSTOMER_SERVICE_CTA,
        secondaryNavCtaClickScreen: contact?.appNavigationLink,
      })}
    />
  );
}

function ResultIcon({ result: { icon }, facts }: Result) {
  if (icon === 'warning') return <WarningIconSvg color={Theme.secondaryColors.saffron} />;
  if (icon === 'ofCard') return <ResultPicture src={facts.page.card.image?.src} />;
  return <ResultTick hasConfetti={icon === 'confetti'} />;
}

function SecondaryCard({ result, facts, texts, actions, cardKind }: Result) {
  const isFocused = useIsFocused();
  const [isLeaving, setLeaving] = useState(false);
  const { afterClosing, onDismiss } = useAfterClosing();
  const card = secondaryCardOf(result, facts);
  const { warning } = facts.page;
  const tryAgain = () => {
    setLeaving(true);
    actions.reportRetry();
    afterClosing(() => actions.navigateBackToOrder(true));
  };
  const leave = () => {
    setLeaving(true);
    afterClosing(actions.goBack);
  };
  // The country's advice on a bank's refusal may come without the button, which is the only way out.
  const advice = facts.params.bankDeclinedPayment && facts.messages?.paymentFail?.bankDecline;
  const hasNoButton = Boolean(advice && !advice.ctaLabel);
  return (
    <>
      <CardComponentCart
        {...card}
        style={[styles.card, card.style]}
        titleStyle={[styles.title, card.titleStyle]}
        isModalVisible={isFocused && !isLeaving}
        onPressTryAgainButton={tryAgain}
        onClose={hasNoButton ? leave : undefined}
        onDismiss={onDismiss}
      />
      {cardKind === 'portIn' && warning ? (
        <InfoBoxTitleCard outlineIcon description={warning} containerStyle={styles.note} />
      ) : null}
      {/* This design has no arrow in its header, and over the tabs no tab bar either. */}
      {!isFailureCard(card) && (
        <Button capitalize onPress={actions.pressCardButton} clickEvent={ScreenMap.DashboardScreen}>
          {texts.button || 'GO TO DASHBOARD'}
        </Button>
      )}
    </>
  );
}

/** The payment provider has refused the customer's e-mail address. */
function EmailCard({ facts: { messages, params }, texts, actions, user, isLoggedIn }: Result) {
  const email = user?.emailId ? ` ${escapeHtml(user.emailId)}` : '';
  return (
    <PaymentFailedCard
      orderId={params.orderId}
      title={messages?.emailRegexErrorHeader}
      description={getDynamicValues(messages?.emailRegexErrorContent, [email])}
      style={styles.card}
      onPressCrossButton={actions.goBack}
      changeEmailButtonTitle={messages?.emailRegexErrorButton}
      onPressChangeEmailButton={actions.changeEmail}
      showNavigationButton={isLoggedIn}
      navigationButtonTitle={texts.button}
      onPressNavigationButton={actions.navigateToHome}
    />
  );
}

const styles = StyleSheet.create({
  card: { borderRadius: 16 },
  title: { fontSize: 22, lineHeight: 28 },
  note: { marginHorizontal: 0, borderRadius: 16 },
});
