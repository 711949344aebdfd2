import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { followLink } from '@/common/slots';
import { OpenBillPopup } from '@/components/sims/OpenBillPopup';
import { getContentSim, type ManageSimEntry } from './manageSimContent';
import type { PukLineProps } from './PukLine';
import { SimBlockControls } from './SimBlockControls';
import { SimCard } from './SimCard';
import type { SimBlock } from './useSimBlockStatus';
import type { ManageSimNavigation } from './useSimList';

interface CardHProps extends Pick<PukLineProps, 'aemContent' | 'onPressSeeYourPuk'> {
  data: ManageSimEntry[];
  block: SimBlock;
  pukParams: PukLineProps['pukDetails'];
  isPrepaid: boolean;
  isSecondaryVariant: boolean;
  navigation: ManageSimNavigation;
  onPressDelinkSim(entry: ManageSimEntry): void;
}

/** A card for each number of the account, and under them what blocks a SIM. */
export function CardH({
  data,
  block,
  aemContent,
  pukParams,
  isPrepaid,
  navigation,
  onPressDelinkSim,
  ...card
}: CardHProps) {
  const [showsDunning, setShowsDunning] = useState(false);

  const replace = (entry: ManageSimEntry) => {
    if (entry.isInDunning) return setShowsDunning(true);
    const { link, appNavigationType } = getContentSim(aemContent, entry);
    if (!appNavigationType) return;
    followLink(link, {
      navigation,
      appNavigationLink: appNavigationType,
      currentSelectedMsisdn: entry.simNumber,
      enableSimSwap: aemContent.enableManageSim,
    });
  };
  const forgetPuk = ({ simNumber }: ManageSimEntry) => {
    if (pukParams?.pukMsisdn === simNumber)
      navigation.setParams({ pukMsisdn: undefined, pukCode: undefined });
  };

  return (
    <>
      <View style={styles.cards}>
        {data.map((entry) => (
          <SimCard
            {...card}
            key={entry.simNumber}
            item={entry}
            aemContent={aemContent}
            pukDetails={pukParams}
            isBlocked={Boolean(aemContent.simCardBlock?.enable) && block.isBlocked(entry.simNumber)}
            isOneOfSeveral={block.isOneOfSeveral}
            onPressDelink={isPrepaid ? () => onPressDelinkSim(entry) : undefined}
            onPressReplace={() => replace(entry)}
            onCollapse={() => forgetPuk(entry)}
          />
        ))}
      </View>
      <SimBlockControls
        under="cards"
        block={block}
        content={aemContent.simCardBlock}
        navigation={navigation}
      />
      <OpenBillPopup
        isVisible={showsDunning}
        onClose={() => setShowsDunning(false)}
        navigation={navigation}
      />
    </>
  );
}

const styles = StyleSheet.create({ cards: { gap: 12 } });
