import { StyleSheet } from 'react-native';
import { removeHtmlTags } from '@/common/html/clean';
import { FormPanel } from '@/components/layout/FormPanel';
import { MultiMsisdnSelectComponent } from '@/components/sims/MultiMsisdnSelectComponent';
import { TEST_IDS } from '@/components/testIds';
import { Body } from '@/components/text/Body';
import type { Navigation } from '@/navigation/moveTo';
import { usePostpaidMultiMsisdn } from '@/state/contracts/usePostpaidMultiMsisdn';
import { useSelectedNumber } from '@/state/user/useSelectedNumber';
import { PukLine, type PukLineProps } from './PukLine';
import { SimBlockControls } from './SimBlockControls';
import type { SimBlock } from './useSimBlockStatus';

interface NLPostpaidManageSimViewProps extends Omit<PukLineProps, 'item'> {
  block: SimBlock;
  navigation: Navigation;
}

/** For an account with several contracts: a picker, and the PUK and the block of the number that it shows. */
export function NLPostpaidManageSimView({ block, navigation, ...details }: NLPostpaidManageSimViewProps) {
  const { postpaidMultiMsisdnData: numbers = [] } = usePostpaidMultiMsisdn();
  const { switchNumber } = useSelectedNumber();
  const { msisdnSwitch, simCardBlock } = details.aemContent;
  return (
    <>
      <MultiMsisdnSelectComponent
        multiMsisdnData={numbers.map((number) => ({ ...number, isBlocked: block.isBlocked(number.msisdn) }))}
        selectedMsisdn={block.sim?.simNumber}
        blockedLabel={msisdnSwitch?.blockedLabel}
        blockedDescription={removeHtmlTags(msisdnSwitch?.blockedDescription, true)}
        hideSimStatus
        hideListStatus
        navigation={navigation}
        onRefreshMsisdn={({ msisdn }) => switchNumber(msisdn)}
      />
      {block.sim && <SelectedSimDetailsCard item={block.sim} {...details} />}
      <SimBlockControls under="picker" block={block} content={simCardBlock} navigation={navigation} />
    </>
  );
}

const SelectedSimDetailsCard = (props: PukLineProps) => (
  <FormPanel style={styles.details}>
    {props.item.hasPlan && (
      <Body size="small" testID={TEST_IDS.CARDH_LABEL_ACTIVEMONTH}>
        {props.aemContent.activeMonthPlanLabel || 'This number has an active monthly plan'}
      </Body>
    )}
    <PukLine {...props} />
  </FormPanel>
);

const styles = StyleSheet.create({ details: { alignItems: 'center', gap: 4, paddingBottom: 8 } });
