import { StyleSheet, View } from 'react-native';
import { Config } from '@/common/config/config';
import { FR, GB } from '@/common/constants/countries';
import { formatPhoneNumberByCountry } from '@/common/format/phoneNumbers';
import { formatAmount } from '@/common/format/prices';
import { validateCountryCode } from '@/common/validate/phoneNumbers';
import { Touchable } from '@/components/buttons/Touchable';
import { iconMapping } from '@/components/icons/iconMapping';
import { TEST_IDS } from '@/components/testIds';
import { Body } from '@/components/text/Body';
import { Heading } from '@/components/text/Heading';
import { useConfigJs } from '@/content/configJs';
import { usePostpaidMultiMsisdn } from '@/state/contracts/usePostpaidMultiMsisdn';
import { SemanticColors } from '@/theme/designTokens';
import { Theme } from '@/theme/palette';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';
import type { NumberChoice } from './numberChoices';

interface SimListProps {
  planText?: string;
  selectSimText?: string;
  /** The caption of each number's credit, which shows only with it. */
  currentBalText?: string;
  data: NumberChoice[];
  selectedMsisdn?: string;
  isRenewalFlow?: boolean;
  onPress(number: NumberChoice): void;
}

/** A question, and the numbers to answer it with. */
export function SimListComponent({
  planText,
  selectSimText,
  currentBalText,
  data,
  selectedMsisdn,
  isRenewalFlow,
  onPress,
}: SimListProps) {
  const hasNicknames = useConfigJs((config) => Boolean(config.isNickName));
  const { isPostpaidMultiMsisdnEnabled } = usePostpaidMultiMsisdn();
  const country = Config.countryCode;
  const isNational = isPostpaidMultiMsisdnEnabled || country === GB || country === FR;
  const format = isNational ? validateCountryCode : formatPhoneNumberByCountry;

  return (
    <>
      <View style={styles.head}>
        {planText ? <Heading level={1}>{planText}</Heading> : null}
        {selectSimText ? <Body>{selectSimText}</Body> : null}
      </View>
      <View role="radiogroup" aria-label={selectSimText || planText} style={styles.rows}>
        {data.map((number) => (
          <NumberRow
            key={number.msisdn}
            number={number}
            text={format(number.msisdn, country)}
            caption={hasNicknames || isRenewalFlow ? undefined : 'SIM'}
            // A renewal may list one number of several.
            nickname={hasNicknames && (data.length > 1 || isRenewalFlow) ? number.nickname : undefined}
            balanceCaption={hasNicknames ? undefined : currentBalText}
            isSelected={number.msisdn === selectedMsisdn}
            onPress={() => onPress(number)}
          />
        ))}
      </View>
    </>
  );
}

interface NumberRowProps {
  number: NumberChoice;
  text?: string;
  caption?: string;
  nickname?: string | null;
  /** Without it the credit doesn't show. */
  balanceCaption?: string;
  isSelected: boolean;
  onPress(): void;
}

function NumberRow({ number, text, caption, nickname, balanceCaption, isSelected, onPress }: NumberRowProps) {
  const reskin = useReskinStyle();
  const { msisdn, balance, isInDunning } = number;
  const { ground, frame } = looks[isInDunning ? 'disabled' : isSelected ? 'selected' : 'plain'];
  return (
    <Touchable
      role="radio"
      aria-checked={isSelected}
      disabled={isInDunning}
      testID={`${TEST_IDS.SIMLIST_RADIO_BUTTON}${msisdn}${isSelected}`}
      onPress={onPress}
      style={[
        styles.row,
        { backgroundColor: reskin(ReskinTypes.color, ground), borderColor: reskin(ReskinTypes.color, frame) },
      ]}
    >
      <View testID={`${TEST_IDS.SIMLIST_RADIO_BUTTON}-${isSelected ? 'on' : 'off'}`}>
        {iconMapping[isSelected ? 'ReskinRadioOn' : 'RadioOff']}
      </View>
      <View>
        {caption ? (
          <Body size="tiny" tone="muted">
            {caption}
          </Body>
        ) : null}
        <Body bold tone={isInDunning ? 'muted' : 'strong'}>
          {text}
        </Body>
      </View>
      <View style={styles.end}>
        {nickname ? (
          <Body size="small" tone="muted" numberOfLines={2} style={styles.endText}>
            {nickname}
          </Body>
        ) : null}
        {balanceCaption ? (
          <>
            <Body size="tiny" tone="muted" style={styles.endText}>
              {balanceCaption}
            </Body>
            <Body bold>{formatAmount(balance)}</Body>
          </>
        ) : null}
      </View>
    </Touchable>
  );
}

const { grey3, grey4, lightDesaturatedBlue, white } = Theme.monochromeColors;

const looks = {
  plain: {
    ground: { color: SemanticColors.containerBg, old: white },
    frame: { color: SemanticColors.containerBorder, old: grey3 },
  },
  selected: {
    ground: { color: SemanticColors.bgWeak, old: lightDesaturatedBlue },
    frame: { color: SemanticColors.borderSelected, old: Theme.primaryColors.tuvoraChambray },
  },
  disabled: {
    ground: { color: SemanticColors.bgDisabled, old: grey4 },
    frame: { color: SemanticColors.bgDisabled, old: grey4 },
  },
};

const styles = StyleSheet.create({
  head: { gap: 6 },
  rows: { gap: 10 },
  row: {
    minHeight: 60,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    paddingVertical: 8,
    borderWidth: 1.5,
    borderRadius: 12,
  },
  end: { flex: 1, alignItems: 'flex-end' },
  endText: { textAlign: 'right' },
});
