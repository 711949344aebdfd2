import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { GET_ADDRESS_VERIFICATION_CONTENT } from '@/common/constants/contentTypes';
import { LoginFlowIdentifier } from '@/common/enums/journeys';
import type { RootState } from '@/common/store/stateAccess';
import { CodeBlockCard } from '@/components/cards/CodeBlockCard';
import { InfoBoxTitleCard } from '@/components/cards/InfoBoxTitleCard';
import { Screen } from '@/components/layout/Screen';
import { DelinkNumber } from '@/components/sims/DelinkNumber';
import { TEST_IDS } from '@/components/testIds';
import { Body } from '@/components/text/Body';
import { Heading } from '@/components/text/Heading';
import { getDynamicValues } from '@/content/contentTexts';
import { updateCurrentFlow } from '@/gateway/store/oldActions';
import { moveTo, type ScreenProps } from '@/navigation/moveTo';
import { RefreshControl } from '@/platform/screen/RefreshControl';
import { AttachSim } from './AttachSim';
import { CardH } from './CardH';
import type { ManageSimContent } from './manageSimContent';
import { NLPostpaidManageSimView } from './NLPostpaidManageSimView';
import { useManageSim } from './useManageSim';

/** The numbers of the account: adding and removing one, its PUK, and blocking or replacing its SIM. */
export function ManageSim({ navigation, route }: ScreenProps<'ManageYourSimScreen'>) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const page = useManageSim(navigation);
  const { content, list, block, puk } = page;
  const [delinked, setDelinked] = useState<string>();
  const codeTexts = useSelector(
    ({ aemUser }: RootState) => aemUser.addressVerification.data?.[GET_ADDRESS_VERIFICATION_CONTENT],
  );

  const frame = {
    title: page.title || t('manageYourSIM'),
    header: { showSearch: true, showActionIcons: true },
    ground: 'tinted',
    onBack() {
      dispatch(updateCurrentFlow(LoginFlowIdentifier.DASHBOARD));
      moveTo(navigation, 'back');
    },
  } as const;

  if (puk.blockedMinutes) {
    return (
      <Screen {...frame}>
        <CodeBlockCard texts={codeTexts} minutesLeft={puk.blockedMinutes} />
      </Screen>
    );
  }

  const sims = { aemContent: content, block, navigation, onPressSeeYourPuk: puk.handlePressSeeYourPuk };
  const attach = page.offersAttach && <AttachSim label={content.attachNewSim} navigation={navigation} />;
  return (
    <>
      <Screen
        {...frame}
        page={page.needed}
        isBusy={puk.isSending || block.isSending}
        scrollProps={{
          refreshControl: <RefreshControl refreshing={page.isRefreshing} onRefresh={page.refresh} />,
        }}
      >
        <View style={styles.introduction}>
          <Heading level={1} testID={TEST_IDS.MANAGESIM_LABEL_ATTACHNEWSIM}>
            {content.title || t('attachYourSIM')}
          </Heading>
          <Description content={content} count={list.entries.length} isFull={!list.allowsAttachment} />
        </View>
        {!page.isSecondary && attach}
        {content.simsAlreadyLinkedMsg ? (
          <InfoBoxTitleCard
            description={content.simsAlreadyLinkedMsg}
            navigation={navigation}
            containerStyle={styles.info}
          />
        ) : null}
        {page.showsPicker ? (
          <NLPostpaidManageSimView {...sims} pukDetails={route.params} />
        ) : (
          <CardH
            {...sims}
            data={list.entries}
            pukParams={route.params}
            isPrepaid={!page.isPostpaid}
            isSecondaryVariant={page.isSecondary}
            onPressDelinkSim={({ simNumber }) => setDelinked(simNumber)}
          />
        )}
        {page.isSecondary && attach}
        {content.enableSimSwapFromWebInfo && (
          <InfoBoxTitleCard
            accessibilityID={TEST_IDS.NEED_A_NEW_SIM}
            title={content.simSwap?.appText}
            description={content.simSwap?.appDescription}
            navigation={navigation}
            containerStyle={styles.info}
          />
        )}
      </Screen>
      {delinked && <DelinkNumber isOnSimPage msisdn={delinked} onClose={() => setDelinked(undefined)} />}
    </>
  );
}

interface DescriptionProps {
  content: ManageSimContent;
  count: number;
  /** No further number may be attached. */
  isFull: boolean;
}

function Description({ content: { linkedSimDesc, maxCountWarnMessage }, count, isFull }: DescriptionProps) {
  if (isFull) {
    return maxCountWarnMessage ? (
      <Body testID={TEST_IDS.MANAGESIM_LABEL_MAXCOUNTWARN} style={styles.centred}>
        {maxCountWarnMessage}
      </Body>
    ) : null;
  }
  return (
    <Body testID={TEST_IDS.MANAGESIM_LABEL_LINKEDSIMDESC} style={styles.centred}>
      {getDynamicValues(linkedSimDesc, [count]) || (
        <>
          There are{' '}
          <Body bold testID={TEST_IDS.MANAGESIM_LABEL_MSISDNS}>
            {count}
          </Body>{' '}
          SIMs linked to your RoVeriri
        </>
      )}
    </Body>
  );
}

const styles = StyleSheet.create({
  introduction: { alignItems: 'center', gap: 8 },
  centred: { textAlign: 'center' },
  info: { marginHorizontal: 0, padding: 16 },
});
