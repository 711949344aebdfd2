import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { VariantTypes } from '@/common/enums/content';
import { cleanEmptyParagraphs } from '@/common/html/clean';
import { Button } from '@/components/buttons/Button';
import { SuccessCard } from '@/components/cards/success/SuccessCard';
import { HTMLTextComponent } from '@/components/html/HTMLTextComponent';
import { Screen } from '@/components/layout/Screen';
import { IdealHeading, IdealTerms } from '@/components/order/IdealTerms';
import { ResultPicture } from '@/components/order/result/ResultPicture';
import { TEST_IDS } from '@/components/testIds';
import { useConfigJs } from '@/content/configJs';
import type { ScreenProps } from '@/navigation/moveTo';
import { ScreenMap } from '@/navigation/routes';
import { type IdealContent, type OutcomeContent, useIdealChange } from './bankChange/useIdealChange';
import { usePaymentCard } from './methods/paymentCardStyles';

declare module '@/navigation/moveTo' {
  interface RouteParams {
    ChangeBankPaymentVerification: { paymentMethod: string };
  }
}

/** A contract's bills move to the account from which the customer pays one cent by iDEAL. */
export function ChangeBankPaymentVerification(props: ScreenProps<'ChangeBankPaymentVerification'>) {
  const { page, panel, card, isInProgress, pay, leave } = useIdealChange(props);
  return (
    <Screen
      title={page.data?.header?.title}
      header={{ showActionIcons: true }}
      ground="tinted"
      page={page}
      isBusy={isInProgress}
    >
      {panel && <Panel {...panel} isInProgress={isInProgress} onPay={pay} />}
      {card && <OutcomeCard {...card} onLeave={leave} />}
    </Screen>
  );
}

function Panel({ subTitle, description, ...props }: IdealContent & { isInProgress: boolean; onPay(): void }) {
  const messages = useConfigJs((config) => config.paymentMessages);
  const [isAccepted, setAccepted] = useState(false);
  return (
    <View style={[usePaymentCard(), styles.panel]}>
      <IdealHeading title={subTitle} />
      <HTMLTextComponent isFlush text={cleanEmptyParagraphs(description)} />
      <IdealTerms
        terms={messages?.ideal}
        isAccepted={isAccepted}
        onChange={setAccepted}
        testID={TEST_IDS.CHANGE_IDEAL_PAYMENT_CHECK_NL}
      />
      <Button
        capitalize
        disabled={!isAccepted || props.isInProgress}
        onPress={props.onPay}
        accessibilityID={TEST_IDS.CHANGE_IDEAL_PAYMENT_BUTTON_NL}
        clickEvent={ScreenMap.PaymentsScreen}
      >
        {messages?.adyenTranslations?.idealLabel ?? ''}
      </Button>
    </View>
  );
}

function OutcomeCard({
  variant,
  title,
  description,
  image,
  buttons,
  onLeave,
}: OutcomeContent & { onLeave(): void }) {
  return (
    <SuccessCard
      lightMode={variant === VariantTypes.Secordary}
      hideIcon={!image?.src}
      icon={<ResultPicture src={image?.src} />}
      title={title}
      htmlText={cleanEmptyParagraphs(description)}
      showNavigationButton
      navigationButtonTitle={buttons?.loggedIn?.label}
      onPressNavigationButton={onLeave}
      style={styles.card}
      titleStyleNew={styles.title}
    />
  );
}

const styles = StyleSheet.create({
  panel: { gap: 20, padding: 20 },
  card: { borderRadius: 16 },
  title: { fontSize: 22, lineHeight: 28 },
});
