import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { TOUCH_SIZE, Touchable } from '@/components/buttons/Touchable';
import { HTMLTextComponent } from '@/components/html/HTMLTextComponent';
import { iconMapping } from '@/components/icons/iconMapping';
import { HL } from '@/components/images/HL';
import { FormPanel } from '@/components/layout/FormPanel';
import { TEST_IDS } from '@/components/testIds';
import { Body } from '@/components/text/Body';
import { Heading } from '@/components/text/Heading';
import type { ContractPeriod } from '@/state/apiUser/contracts';
import { formatContractDate } from './contractContent';
import { RenewSection, type RenewSectionProps } from './RenewSection';

interface ContractDetailsCardProps extends RenewSectionProps {
  contractData?: ContractPeriod | null;
  title?: string;
  showDownload?: boolean;
  onPressDownload?(): void;
}

/** One contract, running or renewed: what it is, from when until when, and how it goes on. */
export function ContractDetailsCard({
  contractData,
  title,
  showDownload = false,
  onPressDownload,
  ...renewal
}: ContractDetailsCardProps) {
  const navigation = useNavigation();
  const { aemContent, isRenewed } = renewal;
  const { duration, startsOn, endsOn } = contractData ?? {};
  const { startDate, endDate } = aemContent.currentContract ?? {};
  const plan = aemContent.postpaidContracts?.find((entry) => entry.duration === duration)?.title;

  const dateRow = (date: string | null | undefined, label: string | undefined, testID: string) =>
    date ? (
      <View testID={testID} style={styles.row}>
        <Body tone="muted">{label}</Body>
        <Body bold>{formatContractDate(date, aemContent)}</Body>
      </View>
    ) : null;

  return (
    <FormPanel testID={TEST_IDS.CONTAINER} style={styles.card}>
      <View testID={TEST_IDS.CONTRACT_DOWNLOAD_CTA_CONTAINER} style={styles.row}>
        <View style={styles.titles}>
          {title ? <Heading level={2}>{title}</Heading> : null}
          {plan ? <Body bold>{plan}</Body> : null}
        </View>
        {showDownload && (
          <Touchable
            aria-label={aemContent.download?.label || title}
            onPress={onPressDownload}
            testID={TEST_IDS.CONTRACT_DOWNLOAD_CTA}
            style={styles.download}
          >
            {iconMapping.downloadButton}
          </Touchable>
        )}
      </View>
      {dateRow(startsOn, startDate?.label, TEST_IDS.CURRENT_CONTRACT_START_DATE)}
      {dateRow(endsOn, endDate?.label, TEST_IDS.CURRENT_CONTRACT_END_DATE)}
      {endsOn && endDate?.text && !isRenewed ? (
        <>
          <HL />
          <HTMLTextComponent
            isFlush
            text={endDate.text}
            navigation={navigation}
            accessibilityID={TEST_IDS.MONTHLY_AUTO_RENEWAL_DESCRIPTION}
          />
        </>
      ) : null}
      <RenewSection {...renewal} />
    </FormPanel>
  );
}

const styles = StyleSheet.create({
  card: { gap: 12 },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 12 },
  titles: { flex: 1, gap: 4 },
  // The icon stands in line with the title and the dates.
  download: {
    width: TOUCH_SIZE,
    height: TOUCH_SIZE,
    margin: -10,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
