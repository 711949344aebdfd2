/*
 * Draws a top-up in the cart with a drop-down for its amount, a switch for auto top-up and, while
 * that is on, a choice of cap. Amount, cap and switch are local state that follows the props, so a
 * choice shows before the cart has changed. Each of the three handlers sets that state, calls the
 * optional callbacks and ends with one report of the whole line. The lists and the proposed cap
 * come from topUpChoices.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { Config } from '@/common/config/config';
import { GB, NL } from '@/common/constants/countries';
import { formatAmount } from '@/common/format/prices';
import { useFollowedState } from '@/common/hooks/useFollowedState';
import { SimpleDropDown } from '@/components/dropdowns/SimpleDropDown';
import { TEST_IDS } from '@/components/testIds';
import { useConfigJs } from '@/content/configJs';
import { getDynamicValues } from '@/content/contentTexts';
import { Note, SwitchRow } from './LineCard';
import { useLineTexts } from './lineTexts';
import {
  type AmountChoice,
  type AmountEntry,
  amountChoices,
  autoTopUp,
  capChoices,
  type TopUpSelection,
  usualCap,
} from './topUpChoices';
import { CapRow, dropDownStyle, TopUpFrame } from './topUpParts';

interface SelectedCreditProps {
  amountList?: readonly AmountEntry[];
  /* The line as the cart holds it. The card shows a choice at once, and these again whenever they change. */
  defaultSelectedAmount?: number;
  defaultSelectedCapAmount?: number;
  /**
   * Sets the switch's starting position and doesn't depend on autoTopup: with this on and
   * autoTopup off, the description and the cap row show without a switch.
   */
  autoTopupSetDefault?: boolean;
  /** Whether the buyer may switch auto top-up on. */
  autoTopup?: boolean;
  bannerText?: string;
  /* For the drop-down of amounts. */
  isAmountListTopupNl?: boolean;
  userType?: boolean;
  /** The line as it is to be, after any change. The three below only tell what led to it. */
  onSelectedAutoTopupChange(selection: TopUpSelection): void;
  onSelectedItemChange?(selection: TopUpSelection): void;
  autoTopupSwitchCallback?(isOn: boolean): void;
  onTopUpCapSelected?(cap: number): void;
  onRemovePress(): void;
  style?: StyleProp<ViewStyle>;
}

const testIDs = {
  banner: TEST_IDS.SELECTEDCREDIT_LABEL_BANNERTEXT,
  title: TEST_IDS.SELECTEDCREDIT_LABEL_TITLE,
  remove: TEST_IDS.SELECTCREDIT_TEXTBUTTON_REMOVE,
};

/** A top-up in the cart: its amount, and whether and how far it repeats. */
export function SelectedCredit(props: SelectedCreditProps) {
  const { amountList = [], onSelectedAutoTopupChange: report } = props;
  const texts = useLineTexts();
  const threshold = useConfigJs((config) => config.minimumTopupThreshold);
  const [amount, setAmount] = useFollowedState(props.defaultSelectedAmount ?? 0);
  const [wantedCap, setCap] = useFollowedState(props.defaultSelectedCapAmount);
  const [isOn, setOn] = useFollowedState(props.autoTopupSetDefault ?? false);

  const amounts = amountChoices(amountList);
  const caps = capChoices(amount, amountList);
  // The wanted cap counts only if it is a multiple on offer. With four amounts and 10 chosen the
  // caps are 10, 20, 30 and 40, so 30 is found while 25 gives undefined.
  const cap = caps.find(({ value }) => value === wantedCap)?.value;

  // The new values are passed on directly, because amount and cap keep their old values until the
  // next render. Going from 10 to 20 proposes a cap of 60, and report carries that, or 0 while
  // auto top-up is off.
  const chooseAmount = (selected: AmountChoice) => {
    const topUpValue = selected.value;
    const proposed = usualCap(topUpValue);
    setAmount(topUpValue);
    setCap(proposed);
    props.onTopUpCapSelected?.(proposed);
    props.onSelectedItemChange?.({ topUpValue, ...autoTopUp(isOn, cap), selected });
    report({ topUpValue, ...autoTopUp(isOn, proposed), selected });
  };
  const turn = (turnsOn: boolean) => {
    // Three times the amount is proposed only if the list holds it. With fewer than three amounts,
    // or with an amount of 0, nothing is found and the cap becomes 0.
    const proposed = caps.find(({ value }) => value === usualCap(amount))?.value ?? 0;
    setOn(turnsOn);
    if (turnsOn) setCap(proposed);
    props.autoTopupSwitchCallback?.(turnsOn);
    report({ topUpValue: amount, ...autoTopUp(turnsOn, proposed) });
  };
  // Here selected is the entry of the cap, not of the amount; topUpValue goes on holding the
  // amount.
  const chooseCap = (selected: AmountChoice) => {
    setCap(selected.value);
    props.onTopUpCapSelected?.(selected.value);
    report({ topUpValue: amount, ...autoTopUp(isOn, selected.value), selected });
  };

  // The order matters, as the values are handed to the text by position. In GB a cap that isn't on
  // offer is still named through wantedCap, although the cap row shows none as chosen.
  const named = Config.countryCode === GB ? [threshold, amount, cap ?? wantedCap] : [amount];
  const description = getDynamicValues(
    texts.topupAutoRenewDesc,
    named.map((value) => formatAmount(value)),
  );

  return (
    <TopUpFrame
      bannerText={props.bannerText}
      onRemove={props.onRemovePress}
      testIDs={testIDs}
      style={props.style}
      besideTitle={
        <SimpleDropDown
          title={texts.topUpCreditLabel}
          list={amounts}
          defaultSelectedIndex={amounts.findIndex(({ value }) => value === amount)}
          // An amount that isn't on offer is still the one that is paid.
          placeholderText={formatAmount(amount)}
          editable={amounts.length > 0}
          onItemSelected={chooseAmount}
          isAmountListNl={props.isAmountListTopupNl}
          userType={props.userType}
          container={dropDownStyle}
        />
      }
    >
      {props.autoTopup && Config.countryCode !== NL && (
        <SwitchRow
          label={texts.topupAutoRenewLabel}
          isOn={isOn}
          onChange={turn}
          labelTestID={TEST_IDS.SELECTEDCREDIT_LABEL_AUTORENEW}
          switchTestID={TEST_IDS.SELECTED_CREDIT}
        />
      )}
      {isOn && (
        <>
          <Note hasIcon={false} testID={TEST_IDS.SELECTEDCREDIT_LABEL_AUTORENEWDESC}>
            {description}
          </Note>
          <CapRow
            caps={caps}
            cap={cap}
            onChoose={chooseCap}
            testID={TEST_IDS.SELECTEDCREDIT_LABEL_TOPUPCAP}
          />
        </>
      )}
    </TopUpFrame>
  );
}
