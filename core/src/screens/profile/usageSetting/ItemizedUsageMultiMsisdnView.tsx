import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Config } from '@/common/config/config';
import { UsageHistorySettings } from '@/common/enums/journeys';
import { PostpaidSimStatus } from '@/common/enums/users';
import { useFollowedState } from '@/common/hooks/useFollowedState';
import { validateCountryCode } from '@/common/validate/phoneNumbers';
import { AccordianComponent } from '@/components/expandable/AccordianComponent';
import { PostpaidTextComponent } from '@/components/sims/PostpaidTextComponent';
import { TEST_IDS } from '@/components/testIds';
import { Body } from '@/components/text/Body';
import { usePostpaidMultiMsisdn } from '@/state/contracts/usePostpaidMultiMsisdn';
import { type UsageSetting, type UsageSettingsReply, usageSettingOf } from '@/state/user/usageSetting';
import { verifyByCode } from '@/state/user/verifyByCode';
import { Theme } from '@/theme/palette';
import { useProfile } from '../page/ProfileContext';
import { SettingChoice, type UsageHistoryContent } from './SettingChoice';

interface MultiMsisdnViewProps {
  storedSettings: UsageSettingsReply | undefined;
  /** Called once the code that went to the number was right. */
  onSave(change: { msisdn: string; setting: UsageSetting }): void;
}

/** A row for each contract of the account, of which one is open. What is chosen there goes when it closes. */
export function ItemizedUsageMultiMsisdnView({ storedSettings, onSave }: MultiMsisdnViewProps) {
  const { navigation, profileContent, initialExpandedMsisdn } = useProfile<UsageHistoryContent>();
  const { postpaidMultiMsisdnData } = usePostpaidMultiMsisdn();
  const [expandedMsisdn, setExpandedMsisdn] = useFollowedState(initialExpandedMsisdn, {
    ignoresAbsent: true,
  });
  const [pending, setPending] = useState<{ msisdn: string; setting: UsageSetting }>();

  const handleRowToggle = (msisdn?: string) => {
    setPending(undefined);
    setExpandedMsisdn(msisdn);
  };
  const handleSave = (msisdn: string, setting: UsageSetting) =>
    verifyByCode(navigation, {
      flowType: UsageHistorySettings.FlowType,
      msisdn: validateCountryCode(msisdn, Config.countryCode),
      callBackAddressOptVerified: () => onSave({ msisdn, setting }),
    });

  return postpaidMultiMsisdnData?.map(({ msisdn, contractStatus }) => {
    if (!msisdn) return null;
    const stored = usageSettingOf(storedSettings, msisdn);
    const selection = pending?.msisdn === msisdn ? pending.setting : stored;
    return (
      <AccordianComponent
        key={msisdn}
        isDisableMultipleExpand
        noSeparator
        activeOpacity={0.6}
        expended={msisdn === expandedMsisdn}
        onPressData={(isOpen) => handleRowToggle(isOpen ? msisdn : undefined)}
        containerStyle={styles.row}
        headerContainer={styles.header}
        bodyStyle={styles.body}
        renderHeader={() => (
          <View style={styles.number}>
            <Body bold testID={`${TEST_IDS.USAGE_HISTORY_SETTING_CHANGE_CHECKBOX}msisdn_${msisdn}`}>
              {validateCountryCode(msisdn, Config.countryCode)}
            </Body>
            {contractStatus === PostpaidSimStatus.DUNNING && (
              <PostpaidTextComponent
                status={contractStatus}
                aemContent={profileContent.contractStatusLabels}
              />
            )}
          </View>
        )}
      >
        <SettingChoice
          texts={profileContent.usageHistorySection}
          msisdn={msisdn}
          value={selection}
          onChange={(setting) => setPending({ msisdn, setting })}
          hasButtons={selection !== stored}
          onSave={(setting) => handleSave(msisdn, setting)}
          onCancel={() => handleRowToggle()}
        />
      </AccordianComponent>
    );
  });
}

const styles = StyleSheet.create({
  row: { borderWidth: 1, borderRadius: 12, borderColor: Theme.monochromeColors.grey3 },
  header: { paddingVertical: 14, paddingLeft: 16, paddingRight: 16 },
  number: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 12 },
  body: { gap: 12, paddingHorizontal: 16, paddingBottom: 16 },
});
