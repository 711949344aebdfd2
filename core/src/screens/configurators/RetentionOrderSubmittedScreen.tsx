import { useIsFocused } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { GET_MESSAGES, POSTPAID_RETENTION_ORDER_SUBMITTED_DE } from '@/common/constants/contentTypes';
import { isUserLoggedIn } from '@/common/user/userState';
import { SuccessCard } from '@/components/cards/success/SuccessCard';
import { Screen } from '@/components/layout/Screen';
import { fetchRetentionOrderSubmittedContentDERequest } from '@/content/aemOffers';
import { fetchRetentionOrderSubmittedRequest } from '@/content/aemPurchase';
import { getDynamicValues } from '@/content/contentTexts';
import { useContentPage } from '@/content/useContentPage';
import type { ScreenProps } from '@/navigation/moveTo';
import { useHardwareBack } from '@/platform/screen/hardwareBack';
import { leaveResult } from '@/screens/orders/leaveResult';

type Props = ScreenProps<'RetentionOrderSubmittedScreen'>;

interface ThanksBlock {
  /** "{0}" stands for the months. */
  errorLegalRegistrationMessage?: string;
  errorLegalRegistrationBody?: string;
  /** "{1}" stands for the customer's number. */
  orderIdTitle?: string;
  orderIdSubtitle?: string;
  dashboardButtonLabel?: string;
}

/** The page of either country, read as one. */
function useThanks({ cartData, retentionUserGiftPromo }: Props['route']['params'] = {}) {
  const isGerman = Boolean(cartData?.isDERetention);
  const giftPage = retentionUserGiftPromo?.orderSubmittedLink;
  const dutch = useContentPage(fetchRetentionOrderSubmittedRequest, {
    input: giftPage,
    when: !isGerman,
    always: true,
  });
  const german = useContentPage(fetchRetentionOrderSubmittedContentDERequest, {
    when: isGerman,
    always: true,
  });
  const page = isGerman ? german : dutch;
  const block: ThanksBlock =
    page.data?.[isGerman ? POSTPAID_RETENTION_ORDER_SUBMITTED_DE : GET_MESSAGES] ?? {};
  return {
    page,
    isGerman,
    buttonLabel: block.dashboardButtonLabel,
    title: isGerman
      ? getDynamicValues(block.orderIdTitle, ['', cartData?.msisdn ?? ''])
      : getDynamicValues(block.errorLegalRegistrationMessage, [cartData?.selectedDuration ?? '']),
    description: isGerman ? block.orderIdSubtitle : block.errorLegalRegistrationBody,
  };
}

/** Thanks for a renewal. Every way out leads home: the summary below has been signed. */
export function RetentionOrderSubmittedScreen({ navigation, route }: Props) {
  const { page, isGerman, title, description, buttonLabel } = useThanks(route.params);
  const navigateToHome = () => leaveResult(navigation);
  useHardwareBack(() => {
    navigateToHome();
    return true;
  }, useIsFocused());

  return (
    <Screen
      title={page.data?.header?.title || 'Order Submitted'}
      header={{ showActionIcons: true }}
      ground="tinted"
      onBack={navigateToHome}
      // The renewal has worked, whether or not its page comes.
      page={{ ...page, data: page.data ?? (page.status === 'failure' ? {} : undefined) }}
    >
      <SuccessCard
        title={title}
        description={description}
        titleStyle={isGerman && styles.title}
        showNavigationButton={isUserLoggedIn()}
        navigationButtonTitle={buttonLabel}
        onPressNavigationButton={navigateToHome}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({ title: { fontSize: 18, fontWeight: 'bold' } });
