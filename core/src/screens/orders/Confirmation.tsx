import { StyleSheet, View } from 'react-native';
import { Config } from '@/common/config/config';
import { eSIM_IN_CART } from '@/common/constants/contentValues';
import { GB } from '@/common/constants/countries';
import { LEGALFAILEDMESSAGE, LEGALSUCCESSMESSAGE } from '@/common/constants/orderResults';
import { Screen } from '@/components/layout/Screen';
import { OrderProgressStep } from '@/components/order/OrderProgressStep';
import { renderAEMUI } from '@/content/blocks/renderAEMUI';
import type { ScreenProps } from '@/navigation/moveTo';
import { ScreenMap } from '@/navigation/routes';
import { Promotions } from './result/Promotions';
import { ResultCard } from './result/ResultCard';
import { ResultSurvey } from './result/ResultSurvey';
import { type Result, useResult } from './result/useResult';

/** Where every purchase ends, and some requests: `result/resultCases` has all that it can tell. */
export function Confirmation({
  navigation,
  route: { params = {} },
}: ScreenProps<'PaymentConfirmationScreen'>) {
  const shown = useResult(navigation, params);
  const { result, record, isLoading, isFailure, cardKind, texts, actions } = shown;
  // Without its page, or its words, nobody knows how such a result went. All others can do without.
  const isUnknown = result.leadsTo === 'cardLink' && !(record.data && (texts.title || texts.html));
  const isReady = !isLoading && !isUnknown;
  const isBare = isLoading || cardKind === 'secondary';

  return (
    <Screen
      ground="tinted"
      title={isBare || isUnknown ? null : texts.header}
      header={{
        showBack: isLoading || cardKind === 'primary' || cardKind === 'email',
        showActionIcons: !isBare && !params.isDEPostpaidDunning,
      }}
      onBack={actions.handleHeaderBackPress}
      page={{
        status: isLoading ? 'loading' : 'success',
        data: isReady ? shown : undefined,
        retry: record.retry,
      }}
    >
      {result.hasSteps && <Steps {...shown} />}
      <ResultCard {...shown} />
      {!isFailure && <Promotions {...shown} navigation={navigation} />}
      {showsBlocks(shown) && (
        <View style={styles.blocks}>
          {renderAEMUI(record, navigation, ScreenMap.PaymentConfirmationScreen)}
        </View>
      )}
      {!isFailure && <ResultSurvey params={params} navigation={navigation} />}
    </Screen>
  );
}

function Steps({ facts: { params, page, legal }, isFailure }: Result) {
  const isRegistration = params.orderId === LEGALSUCCESSMESSAGE || params.orderId === LEGALFAILEDMESSAGE;
  const { steps } = isRegistration ? legal : page;
  const last = steps?.activeStepIndex ?? 0;
  // The page is that of a success, whose last step a failure hasn't reached.
  const fallsShort = isFailure || params.orderId === LEGALFAILEDMESSAGE;
  return (
    <OrderProgressStep dataArray={steps?.pageLinks} activeIndex={fallsShort ? Math.max(last - 1, 0) : last} />
  );
}

/** In Britain, a page whose questions are about eSIMs keeps its blocks for those who ordered one. */
function showsBlocks({ result, facts: { page, params } }: Result) {
  const isForESIM = Config.countryCode === GB && page.faqAudience?.includes(eSIM_IN_CART);
  return result.hasBlocks && (!isForESIM || Boolean(params.isESIMSelected));
}

// Blocks bring their own margins.
const styles = StyleSheet.create({ blocks: { marginHorizontal: -20 } });
