import { useTranslation } from 'react-i18next';
import { SectionList, StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { Config } from '@/common/config/config';
import { GET_ORDER_HISTORY_CONTENT } from '@/common/constants/contentTypes';
import { DE } from '@/common/constants/countries';
import { SurveyFlow } from '@/common/enums/journeys';
import type { RootState } from '@/common/store/stateAccess';
import type { HeaderProps } from '@/components/header/Header';
import { Screen } from '@/components/layout/Screen';
import { TEST_IDS } from '@/components/testIds';
import { Heading } from '@/components/text/Heading';
import { fetchPaymentHistoryContentRequest } from '@/content/aemUser';
import { useContentPage } from '@/content/useContentPage';
import { goHome, moveTo, type Navigation, type ScreenProps } from '@/navigation/moveTo';
import { navigationRef } from '@/navigation/navigationRef';
import { SurveyPromptOverlay } from '@/screens/support/survey/SurveyPromptOverlay';
import { useSurveyPrompt } from '@/screens/support/survey/useSurveyPrompt';
import { usePostpaidMultiMsisdn } from '@/state/contracts/usePostpaidMultiMsisdn';
import { selectOwesBill } from '@/state/purchase/dunningGate';
import { selectIsPrepaidCustomer } from '@/state/purchase/prepaidCustomer';
import { NotLoaded } from '../NotLoaded';
import { OrderCard } from './OrderCard';
import { NoOrders, OrderListHead } from './OrderListParts';
import type { OrderHistoryBlock } from './orderContent';
import { PaymentFailedPopup } from './PaymentFailedPopup';
import { debtOf } from './repayment';
import { TransactionFilter } from './TransactionFilter';
import { useOrderHistory } from './useOrderHistory';
import { useRepayment } from './useRepayment';

declare module '@/navigation/moveTo' {
  interface RouteParams {
    OrderHistoryScreen: { selectedMsisdn?: string };
  }
}

/** What a customer has ordered and paid, month by month, and where they settle a payment that came back. */
export function OrderHistoryScreen(screen: ScreenProps<'OrderHistoryScreen'>) {
  const { navigation, route } = screen;
  const { t } = useTranslation();
  const page = useContentPage(fetchPaymentHistoryContentRequest);
  const block: OrderHistoryBlock = page.data?.[GET_ORDER_HISTORY_CONTENT] ?? {};
  const texts = block.frmFields ?? {};
  const numberHeader = block.numberHeader || 'SIM number history';
  const history = useOrderHistory(
    route.params?.selectedMsisdn,
    block.allSimsFilterOption || 'All SIMs Filter',
  );
  const repayment = useRepayment(screen, history.query.msisdn, history.filter.hide);
  const header = useWaysOut();

  // A debt can be paid without the content's texts, so a page that has failed counts as an empty one.
  const hasTexts = page.data !== undefined || page.status === 'failure';
  const title = block.title?.trim() || page.data?.header?.title || t('paymentHistory');
  const isLoading = history.isLoading || page.status === 'loading';
  const leave = () => (navigationRef.canGoBack() ? moveTo(navigation, 'back') : goHome(navigation));

  return (
    <Screen
      title={hasTexts ? title : ''}
      header={header}
      onBack={leave}
      page={{ ...page, status: isLoading ? 'loading' : 'success', data: hasTexts ? block : undefined }}
      isBusy={repayment.isBusy}
      ground="tinted"
      scrolls={false}
    >
      <SectionList
        sections={history.sections ?? []}
        stickySectionHeadersEnabled={false}
        contentContainerStyle={styles.list}
        // A payment and its chargeback have one order number.
        keyExtractor={(_, position) => String(position)}
        ListHeaderComponent={<OrderListHead history={history} numberHeader={numberHeader} texts={texts} />}
        renderSectionHeader={({ section }) => (
          <Heading level={3} testID={TEST_IDS.ORDERHISTORY_LABEL_SECTIONTITLE} style={styles.month}>
            {section.title}
          </Heading>
        )}
        renderItem={({ item }) => (
          <OrderCard
            entry={item}
            block={block}
            debt={debtOf(item, repayment.modeOf(item))}
            onRepay={() => repayment.repay(item)}
          />
        )}
        ListEmptyComponent={
          isLoading ? undefined : history.sections ? (
            <NoOrders texts={texts} onShop={() => goHome(navigation)} />
          ) : (
            <NotLoaded onRetry={history.reload} />
          )
        }
      />
      <TransactionFilter
        filter={history.filter}
        options={history.options}
        numberHeader={numberHeader}
        texts={texts}
      />
      <PaymentFailedPopup {...repayment.failure} />
      <Survey navigation={navigation} />
    </Screen>
  );
}

/** Somebody whose only contract or number owes money is to settle that before they go elsewhere. */
function useWaysOut(): HeaderProps {
  const { isPostpaidMultiMsisdnEnabled } = usePostpaidMultiMsisdn();
  const isInDunning = useSelector(selectOwesBill);
  const hasGermanContract = useSelector(
    (state: RootState) => Config.countryCode === DE && !selectIsPrepaidCustomer(state),
  );
  const isFree = isPostpaidMultiMsisdnEnabled || !isInDunning;
  return { showBack: isFree || hasGermanContract, showActionIcons: isFree, showSearch: true };
}

function Survey({ navigation }: { navigation: Navigation }) {
  const survey = useSurveyPrompt({ flow: SurveyFlow.AppPaymentHistory, navigation });
  return <SurveyPromptOverlay {...survey} />;
}

const styles = StyleSheet.create({
  list: { padding: 20, paddingBottom: 60 },
  month: { marginTop: 4, marginBottom: 12 },
});
