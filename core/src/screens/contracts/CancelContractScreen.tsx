import { type ComponentRef, useEffect, useRef } from 'react';
import { type ScrollView, StyleSheet, View } from 'react-native';
import { followLink } from '@/common/slots';
import { FormPanel } from '@/components/layout/FormPanel';
import { Screen } from '@/components/layout/Screen';
import { OrderProgressStep } from '@/components/order/OrderProgressStep';
import { TEST_IDS } from '@/components/testIds';
import type { ScreenProps } from '@/navigation/moveTo';
import { CancellationDateModal } from './cancellation/CancellationDateModal';
import { CancellationSheet } from './cancellation/CancellationSheet';
import { ConfirmationCard } from './cancellation/ConfirmationCard';
import { useCancellationConfirmation, useCancellationContent } from './cancellation/cancellationContent';
import { FormCard } from './cancellation/FormCard';
import { Html } from './cancellation/parts';
import { useCancellation } from './cancellation/useCancellation';

declare module '@/navigation/moveTo' {
  interface RouteParams {
    /** The number whose contract is to end; without it, that of the one that is selected. */
    CancelContractScreen: { msisdn?: string };
  }
}

/** Ends the contract of a number: when it runs out, early for a reason, or by a withdrawal. */
export function CancelContractScreen(screen: ScreenProps<'CancelContractScreen'>) {
  const { navigation } = screen;
  const { page, content, progressStep, footerText } = useCancellationContent();
  const ending = useCancellationConfirmation();
  const journey = useCancellation(screen);
  const { isConfirmed, confirmationMsisdn, confirmedAt } = journey.submission;
  const { modals } = content;
  const steps = isConfirmed ? ending.progressStep : progressStep;

  const scroll = useRef<ComponentRef<typeof ScrollView>>(null);
  useEffect(() => {
    if (!isConfirmed) return;
    scroll.current?.scrollTo({ y: 0, animated: false });
    if (ending.page.status === 'failure') ending.page.retry();
  }, [isConfirmed]);

  return (
    <View testID={TEST_IDS.CANCELLATION_SCREEN_CONTAINER} style={styles.screen}>
      <Screen
        title={content.header?.title}
        header={{ showActionIcons: true }}
        onBack={journey.onBack}
        page={page}
        isBusy={journey.isBusy}
        ground="tinted"
        scrollRef={scroll}
        scrollProps={{ showsVerticalScrollIndicator: false, testID: TEST_IDS.CANCELLATION_SCROLL_CONTAINER }}
      >
        {steps && (
          <OrderProgressStep
            dataArray={steps.pageLinks}
            activeIndex={steps.activeStepIndex}
            aemData={steps}
          />
        )}
        {isConfirmed ? (
          <ConfirmationCard
            content={ending.confirmation}
            msisdn={confirmationMsisdn}
            at={confirmedAt}
            onFollow={(link) => followLink(link, { navigation })}
          />
        ) : (
          <FormCard
            content={content}
            form={journey.form}
            msisdn={journey.msisdn}
            isOneOfSeveral={journey.isOneOfSeveral}
            canContinue={journey.canContinue}
            onContinue={journey.onContinue}
          />
        )}
        {footerText ? (
          <FormPanel>
            <Html text={footerText} testID={TEST_IDS.CANCELLATION_FOOTER_TEXT} />
          </FormPanel>
        ) : null}
      </Screen>
      <CancellationDateModal {...journey.dateModal} content={modals?.cancellationDateSelectModal} />
      <CancellationSheet {...journey.errorSheet} content={journey.lastError && modals?.[journey.lastError]} />
      <CancellationSheet {...journey.leaveSheet} content={modals?.initiationRequestModal} />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
