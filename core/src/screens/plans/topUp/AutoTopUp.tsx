import { useState } from 'react';
import { ScrollView, Text, View } from 'react-native';
import { useSelector } from 'react-redux';
import { cleanNumber } from '@/common/format/numbers';
import { formatAmount } from '@/common/format/prices';
import { isPurchaseBlocked, showPurchaseBlockedModal } from '@/common/purchase/purchaseBlocked';
import { testIDForText } from '@/common/screen/testIds';
import type { RootState } from '@/common/store/stateAccess';
import type { Dynamic } from '@/common/types/dynamic';
import { Button } from '@/components/buttons/Button';
import { TVToggleSwitch } from '@/components/choices/TVToggleSwitch';
import { SimpleDropDown } from '@/components/dropdowns/SimpleDropDown';
import { iconMapping } from '@/components/icons/iconMapping';
import { AutoTopUpSvg } from '@/components/icons/things';
import { CloseControl } from '@/components/popups/CloseControl';
import { TEST_IDS } from '@/components/testIds';
import { useConfigJs } from '@/content/configJs';
import { getDynamicValues } from '@/content/contentTexts';
import { ScreenMap } from '@/navigation/routes';
import { SemanticColors } from '@/theme/designTokens';
import { COLORS } from '@/theme/palette';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';
import { refreshed, autoTopUpStyles as styles } from './autoTopUpStyles';

/** In major units. */
export interface AutoTopUpSettings {
  topUpValue: string | number;
  /** 0 when switched off. */
  topUpCapValue: number;
  autoTopUpFlag: boolean;
}

export interface AutoTopUpProps {
  /** Hides the dialog: its only argument is false, or missing. */
  onPressCancel(isVisible?: boolean): void;
  /** Saves the settings of an automatic top-up that runs. */
  onPressSaveAutoTopUp(settings: AutoTopUpSettings): void;
  /** Switches it on, which may take a payment first. */
  showPayments(settings: AutoTopUpSettings): void;
  /** The stored amount in major units, 0 when none. */
  defaultTopUValue: number;
  defaultCapValue: number;
  defaultAutoTopUpFlag: boolean;
  /** The balance card's block of the dashboard's page. */
  aemContent?: Dynamic;
}

interface AmountEntry {
  id: string;
  name: string;
  value: string | number;
}

const entriesOf = <Value extends string | number>(values: Value[]) =>
  values.map((value, id) => ({ id: String(id), name: formatAmount(value), value }));

/** A stored value stays on offer, listed or not: saving must not change what the customer didn't touch. */
const withStored = <Value extends string | number>(values: Value[], stored: number) =>
  stored > 0 && !values.some((value) => Number(value) === stored)
    ? [...values, stored].sort((one, other) => Number(one) - Number(other))
    : values;

/** The amounts on sale. Where the smallest is below 1, it stands for no top-up at all. */
const amountsOnSale = (amounts: string[]) =>
  amounts.filter((amount) => Number(amounts[0]) >= 1 || Number(amount) !== 0);

/** Limits of one to as many top-ups as there are amounts. */
const usualCaps = (amount: string | number, count: number) =>
  Array.from({ length: count }, (_, place) => cleanNumber(Number(amount) * (place + 1)));

const placeOf = (entries: AmountEntry[], value: string | number | undefined) =>
  entries.findIndex((entry) => Number(entry.value) === Number(value));

/** Without another choice, three top-ups a month. */
const USUAL_CAP = 2;

/** The form: the amount, its limit, and, once it runs, whether it goes on. */
export function AutoTopUp({
  onPressCancel,
  onPressSaveAutoTopUp,
  showPayments,
  defaultTopUValue,
  defaultCapValue,
  defaultAutoTopUpFlag,
  aemContent,
}: AutoTopUpProps) {
  const reskin = useReskinStyle();
  const threshold = useConfigJs((config) => config.minimumTopupThreshold);
  const listed: string[] | undefined = useSelector(
    ({ apiMinor }: RootState) => apiMinor.topupData.data?.getTopUps,
  );
  const [chosenAmount, setChosenAmount] = useState<string | number>(defaultTopUValue);
  const [chosenCap, setChosenCap] = useState<number | undefined>(defaultCapValue);
  const [isOn, setOn] = useState(defaultAutoTopUpFlag);

  const onSale = amountsOnSale(listed ?? []);
  const amounts = entriesOf(withStored(onSale, Number(defaultTopUValue)));
  const amountPlace = Math.max(0, placeOf(amounts, chosenAmount));
  const amount = amounts[amountPlace]?.value ?? chosenAmount;
  const usual = usualCaps(amount, onSale.length);
  const isStoredAmount = Number(amount) === Number(defaultTopUValue);
  const caps = entriesOf(isStoredAmount ? withStored(usual, Number(defaultCapValue)) : usual);
  const chosenPlace = placeOf(caps, chosenCap);
  const capPlace =
    chosenPlace < 0 ? Math.max(0, placeOf(caps, usual[USUAL_CAP] ?? usual.at(-1))) : chosenPlace;
  const cap = caps[capPlace]?.value ?? defaultCapValue;

  const save = () => {
    if (isPurchaseBlocked()) {
      onPressCancel(false);
      showPurchaseBlockedModal();
    } else if (defaultAutoTopUpFlag) {
      onPressSaveAutoTopUp({ topUpValue: amount, topUpCapValue: isOn ? cap : 0, autoTopUpFlag: isOn });
    } else {
      showPayments({ topUpValue: amount, topUpCapValue: cap, autoTopUpFlag: true });
    }
  };

  const text = (id: string, words: string | undefined, look: keyof typeof refreshed) =>
    words ? (
      <Text {...testIDForText(id)} style={[styles[look], reskin(ReskinTypes.font, refreshed[look])]}>
        {words}
      </Text>
    ) : null;
  const prices = [threshold, amount, cap].map((value) => formatAmount(value));

  return (
    <View style={styles.card}>
      <CloseControl
        style={styles.cross}
        testID={`${TEST_IDS.AUTOTOPUP_LABEL_AUTOTOPUP}-${TEST_IDS.ICON_CROSS_GRAY}`}
        onPress={() => onPressCancel(false)}
      >
        {iconMapping.iconCrossGray}
      </CloseControl>
      <ScrollView bounces={false} style={styles.scroll} contentContainerStyle={styles.form}>
        <View style={styles.header}>
          <AutoTopUpSvg
            width={38}
            height={54}
            color={reskin(ReskinTypes.color, { color: SemanticColors.iconLink })}
          />
          {text(TEST_IDS.AUTOTOPUP_LABEL_AUTOTOPUP, aemContent?.autoTopupLabel, 'title')}
          {text(
            TEST_IDS.AUTOTOPUP_LABEL_AUTOTOPUPDESC,
            getDynamicValues(aemContent?.activeDesc, prices),
            'description',
          )}
        </View>
        <View style={styles.field}>
          {text(TEST_IDS.AUTOTOPUP_LABEL_AUTOTOPUPSELECT, aemContent?.topupSelectLabel, 'label')}
          <SimpleDropDown
            title={aemContent?.topupSelectLabel}
            list={amounts}
            defaultSelectedIndex={amountPlace}
            onItemSelected={({ value }) => {
              setChosenAmount(value);
              setChosenCap(undefined);
            }}
            accessibilityID={TEST_IDS.DASHBOARD_AUTOTOPUP_OVERLAY_DROPDOWN}
          />
        </View>
        <View style={styles.field}>
          {text(TEST_IDS.AUTOTOPUP_LABEL_DROPDOWNLIMIT, aemContent?.limitSelectLabel, 'label')}
          <SimpleDropDown
            title={aemContent?.limitSelectLabel}
            list={caps}
            defaultSelectedIndex={capPlace}
            onItemSelected={({ value }) => setChosenCap(value)}
            accessibilityID={TEST_IDS.DASHBOARD_AUTOTOPUP_CAP_OVERLAY_DROPDOWN}
          />
        </View>
        {defaultAutoTopUpFlag && (
          <View style={styles.status}>
            <View style={styles.statusTexts}>
              {text(TEST_IDS.AUTOTOPUP_LABEL_AUTOTOPUPSTATUS, aemContent?.autoTopupStatusLabel, 'label')}
              {text(TEST_IDS.AUTOTOPUP_LABEL_AUTOTOPUPBUTTON, aemContent?.autoTopupButtonLabel, 'active')}
            </View>
            <TVToggleSwitch
              defaultOn={isOn}
              onChangeState={setOn}
              size={10}
              switchColor={COLORS.tuvoraWhite}
              label={aemContent?.autoTopupStatusLabel}
              accessibilityID={TEST_IDS.DASHBOARD_AUTOTOPUP_OVERLAY_TOGGLE + (isOn ? 'enabled' : 'disabled')}
            />
          </View>
        )}
      </ScrollView>
      <Button
        disabled={!(Number(amount) > 0)}
        onPress={save}
        clickEvent={ScreenMap.PaymentsScreen}
        accessibilityID={TEST_IDS.DASHBOARD_AUTOTOPUP_OVERLAY_BUTTON_SAVE}
      >
        {aemContent?.saveAutoTopupButtonLabel?.toUpperCase()}
      </Button>
    </View>
  );
}
