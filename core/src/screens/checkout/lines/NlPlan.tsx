import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Config } from '@/common/config/config';
import { NL } from '@/common/constants/countries';
import { PlanType } from '@/common/enums/plans';
import { useFollowedState } from '@/common/hooks/useFollowedState';
import { TEST_IDS } from '@/components/testIds';
import { fetchnlTopDetailRequest } from '@/content/aemOffers';
import { useContentPage } from '@/content/useContentPage';
import { useLineTexts } from './lineTexts';
import { AmountButton, LargeAmount, TopUpFrame } from './topUpParts';

/** The credit that was pressed. Name and amount are its whole euros. */
interface NlCreditChoice {
  id: string;
  sku: string;
  planName: string;
  amount: string;
  offerType: typeof PlanType.PAY_AS_YOU_GO;
}

interface NlPlanProps {
  defaultSelectedAmount?: number;
  onSelectedItem(choice: NlCreditChoice): void;
  onTopUpRemoved(): void;
  style?: StyleProp<ViewStyle>;
}

/** The page's offers of credit: those whose names begin with a number in its order, else as they are listed. */
function creditOffers(page: unknown) {
  const offers: { name?: string; offerId?: string }[] = Array.isArray(page) ? page : [];
  return offers
    .map(({ name = '', offerId = '' }) => ({ name, offerId, amount: name.match(/€(\d+)/)?.[1] ?? '' }))
    .filter(({ name, offerId }) => name && /payg/i.test(offerId.replace(/[^a-z]/gi, '')))
    .sort((one, other) => Number.parseInt(one.name, 10) - Number.parseInt(other.name, 10) || 0);
}

/** The first credit of a Dutch free SIM. There each amount is an offer of its own. */
export function NlPlan({ defaultSelectedAmount, onSelectedItem, onTopUpRemoved, style }: NlPlanProps) {
  const { topUpCreditLabel } = useLineTexts();
  const [chosen, setChosen] = useFollowedState(defaultSelectedAmount || 0);
  const page = useContentPage(fetchnlTopDetailRequest, { when: Config.countryCode === NL, stays: true });
  const offers = creditOffers(page.data);

  const choose = (id: string, amount: string) => {
    setChosen(Number(amount));
    onSelectedItem({ id, sku: id, planName: amount, amount, offerType: PlanType.PAY_AS_YOU_GO });
  };

  return (
    <TopUpFrame
      onRemove={onTopUpRemoved}
      testIDs={{ title: TEST_IDS.NL_FREE_SIM_TOPUP }}
      style={style}
      besideTitle={<LargeAmount amount={chosen} testID={TEST_IDS.NL_FREE_SIM_TOPUP_AMOUNT} />}
    >
      {offers.length > 0 && (
        <View role="radiogroup" aria-label={topUpCreditLabel} style={styles.offers}>
          {offers.map(({ name, offerId, amount }) => (
            <AmountButton
              key={offerId}
              label={name}
              isChosen={Number(amount) === chosen}
              onPress={() => choose(offerId, amount)}
            />
          ))}
        </View>
      )}
    </TopUpFrame>
  );
}

const styles = StyleSheet.create({ offers: { gap: 8 } });
