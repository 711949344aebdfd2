import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { PDFType } from '@/common/constants/markers';
import type { RootState } from '@/common/store/stateAccess';
import { Button } from '@/components/buttons/Button';
import { useDownloadPdf } from '@/components/documents/useDownloadPdf';
import { FormPanel } from '@/components/layout/FormPanel';
import { Body } from '@/components/text/Body';
import { Heading } from '@/components/text/Heading';
import { useBusy, useProfile } from '../page/ProfileContext';
import { MsisdnDropDown } from './MsisdnDropDown';

type OwnershipContent = Partial<
  Record<
    `proofOfOwnership${'Heading' | 'SubHeading' | 'DropDownPlaceHolder' | 'DownloadLabel' | 'DownlaodErrorMessage'}`,
    string
  >
> & { showProofOfOwnershipSection?: boolean };

/** A document which says that a number is the customer's: for an active number, once its SIM is registered. */
export function ProofOfOwnershipComponent() {
  const { t } = useTranslation();
  const { profileContent: texts } = useProfile<OwnershipContent>();
  const { status, data } = useSelector(({ apiUser }: RootState) => apiUser.multiMsisdnDetails);
  const isLegalRegistered = useSelector(
    ({ oldReducer }: RootState) => oldReducer.isLegalRegistered?.isLegalRegistered,
  );
  // The number itself: the list is loaded again, and may come in another order.
  const [chosen, setChosen] = useState<string>();

  const numbers = data?.getMultiMsisdnDetails?.msisdnDetails ?? [];
  const number = numbers.length === 1 ? numbers[0] : numbers.find(({ msisdn }) => msisdn === chosen);
  const proofOfOwnershipReady = status !== 'failure' && Boolean(number?.activation?.isActive);
  const { isLoading, permissionCheckDownloadPdf } = useDownloadPdf(
    PDFType.ProofOfOwnership,
    number?.msisdn,
    texts.proofOfOwnershipDownlaodErrorMessage,
  );
  useBusy(isLoading);

  if (!texts.showProofOfOwnershipSection) return null;
  return (
    <FormPanel style={styles.card}>
      {texts.proofOfOwnershipHeading ? <Heading level={3}>{texts.proofOfOwnershipHeading}</Heading> : null}
      {texts.proofOfOwnershipSubHeading ? <Body size="small">{texts.proofOfOwnershipSubHeading}</Body> : null}
      {numbers.length > 1 && (
        <MsisdnDropDown
          numbers={numbers}
          chosen={number?.msisdn}
          placeholder={texts.proofOfOwnershipDropDownPlaceHolder || t('mobileNumber')}
          onChoose={setChosen}
        />
      )}
      <Button
        disabled={!isLegalRegistered || !proofOfOwnershipReady || isLoading}
        onPress={() => permissionCheckDownloadPdf()}
      >
        {texts.proofOfOwnershipDownloadLabel || t('Download')}
      </Button>
    </FormPanel>
  );
}

const styles = StyleSheet.create({ card: { gap: 12 } });
