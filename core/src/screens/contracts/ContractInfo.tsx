import { PDFType } from '@/common/constants/markers';
import { isSafeAddress } from '@/common/links/url';
import { Screen } from '@/components/layout/Screen';
import { MultiMsisdnSelectComponent } from '@/components/sims/MultiMsisdnSelectComponent';
import { moveTo, type ScreenProps } from '@/navigation/moveTo';
import { ScreenMap } from '@/navigation/routes';
import { RefreshControl } from '@/platform/screen/RefreshControl';
import { usePostpaidMultiMsisdn } from '@/state/contracts/usePostpaidMultiMsisdn';
import { useCustomer } from '@/state/user/useCustomer';
import { useSelectedNumber } from '@/state/user/useSelectedNumber';
import { ContractDetailsCard } from './information/ContractDetailsCard';
import { useContractInformation } from './information/useContractInformation';

/** The page's own loader shows the wait, so the system's sign stays out of sight. */
const unseen = { tintColor: 'transparent', colors: ['transparent'], progressViewOffset: -10_000 };

/** "My contract": the facts of the selected number's contract, its document, and its renewal. */
export function ContractInfo({ navigation }: ScreenProps<'ContractsInformation'>) {
  const { postpaidMultiMsisdnData } = usePostpaidMultiMsisdn();
  // A prepaid number may be picked as well, and it takes the picker to come back from that.
  const hasPicker = useCustomer(({ numbers }) => numbers.length > 1);
  const { switchNumber } = useSelectedNumber();
  const { msisdn, content, contract, promotion, needed, refreshing, refresh } = useContractInformation();
  const { contractInformationLabel, title, download } = content;
  const isRenewed = Boolean(contract?.renewedPlan?.startsOn);

  const openDocument = () =>
    moveTo(navigation, 'navigate', ScreenMap.PDFViewerScreen, {
      item: contract?.contractUrl ?? '',
      header: contractInformationLabel,
      isFromOrderDetails: false,
      buttons: true,
      pdfDownloadTile: download?.label,
      pdfCloseTile: download?.closeLabel,
      pdfType: PDFType.ContractDownload,
    });

  return (
    <Screen
      title={contractInformationLabel}
      header={{ showActionIcons: true }}
      page={needed}
      ground="tinted"
      scrollProps={{
        refreshControl: <RefreshControl {...unseen} refreshing={refreshing} onRefresh={refresh} />,
      }}
    >
      {hasPicker && (
        <MultiMsisdnSelectComponent
          multiMsisdnData={postpaidMultiMsisdnData}
          selectedMsisdn={msisdn}
          navigation={navigation}
          hideSimStatus
          hideListStatus
          onRefreshMsisdn={({ msisdn: chosen }) => {
            if (chosen && chosen !== msisdn) switchNumber(chosen);
          }}
        />
      )}
      {contract?.currentPlan && (
        <ContractDetailsCard
          aemContent={content}
          title={title?.current}
          contractData={contract.currentPlan}
          isRenewed={isRenewed}
          isRenewable={contract.isRenewable}
          isAutomaticRenew={contract.isAutomaticRenew}
          eligibleFrom={contract.eligibleFrom}
          dynamicRetentionBannerInfo={promotion}
          showDownload={Boolean(download?.icon) && isSafeAddress(contract.contractUrl)}
          onPressDownload={openDocument}
        />
      )}
      {isRenewed && (
        <ContractDetailsCard
          aemContent={content}
          title={title?.renewed}
          contractData={contract?.renewedPlan}
          isRenewed
        />
      )}
    </Screen>
  );
}
