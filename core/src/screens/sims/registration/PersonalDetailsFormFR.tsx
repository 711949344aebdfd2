import { type ComponentRef, type RefObject, useState } from 'react';
import { useTranslation } from 'react-i18next';
import type { ScrollView } from 'react-native';
import { reportPress } from '@/analytics/reportPress';
import { useLater } from '@/common/hooks/timers';
import { getLinkClickEventName } from '@/common/html/pressLink';
import { followLink } from '@/common/slots';
import { SearchAddress } from '@/components/address/SearchAddress';
import { Button } from '@/components/buttons/Button';
import type { HTMLTextComponentProps } from '@/components/html/HTMLTextComponent';
import { ConsentRow } from '@/components/inputs/ConsentRow';
import { FormPanel } from '@/components/layout/FormPanel';
import { TEST_IDS } from '@/components/testIds';
import { Heading } from '@/components/text/Heading';
import type { SelectedAddress } from '@/gateway/store/oldState';
import { ScreenMap } from '@/navigation/routes';
import { HolderFields } from './HolderFields';
import { ManualAddressForm } from './ManualAddressForm';
import type { RegistrationContent } from './registrationContent';
import type { LegalRegistrationFormValues } from './registrationRules';
import { useHolderAddress } from './useHolderAddress';
import { useHolderFields } from './useHolderFields';

interface PersonalDetailsFormFRProps {
  labelData: RegistrationContent;
  /** Told of every address that the form takes. */
  onSelectedAddressChanged(address: SelectedAddress): void;
  onContinuePress(values: LegalRegistrationFormValues): void;
  /** Called when the last field about the holder is left. */
  handleScrollToEnd(): void;
  keyboardAwareRef: RefObject<ComponentRef<typeof ScrollView> | null>;
  isSending?: boolean;
}

/** By then the search has closed, and the fields of its address are drawn. */
const UNTIL_ADDRESS_SHOWN = 500;

const termsLinks: HTMLTextComponentProps['renderersProps'] = {
  a: {
    onPress(event, link) {
      const address = link.replace(/^about:\/\//, '');
      followLink(address);
      reportPress({ text: getLinkClickEventName(event), element: address });
    },
  },
};

/** All that French law wants to know of who holds a SIM. It stores nothing. */
export function PersonalDetailsFormFR({ labelData, keyboardAwareRef, ...form }: PersonalDetailsFormFRProps) {
  const { t } = useTranslation();
  const { later } = useLater();
  const holder = useHolderFields(labelData);
  const { address, isManual, search, manualForm } = useHolderAddress(form.onSelectedAddressChanged, () =>
    later(UNTIL_ADDRESS_SHOWN, () => keyboardAwareRef.current?.scrollToEnd({ animated: true })),
  );
  const [acceptsTerms, setAcceptsTerms] = useState(false);
  const enableContinueButton = Boolean(holder.filledIn && address) && acceptsTerms;

  return (
    <>
      <Heading level={1} testID={TEST_IDS.PERSONALDETAILSFR_LABEL_HEADER}>
        {labelData.legalRegistrationLabel}
      </Heading>
      <HolderFields holder={holder} texts={labelData} onDocumentLeft={form.handleScrollToEnd} />
      <FormPanel>
        {isManual ? (
          <ManualAddressForm aemData={labelData} {...manualForm} />
        ) : (
          <SearchAddress aemData={labelData} titleText={labelData.addressLabel} {...search} />
        )}
        <ConsentRow
          text={labelData.termsAndConditions}
          links={termsLinks}
          isTicked={acceptsTerms}
          onChange={setAcceptsTerms}
          testID={TEST_IDS.PERSONAL_DETAILS_FR_CONSENT_CHECK + acceptsTerms}
        />
      </FormPanel>
      <Button
        capitalize
        disabled={!enableContinueButton || form.isSending}
        onPress={() => holder.filledIn && form.onContinuePress(holder.filledIn)}
        clickEvent={ScreenMap.PaymentConfirmationScreen}
        accessibilityID={TEST_IDS.PERSONALDETAILS_FR_BUTTON_CONTINUE}
      >
        {labelData.simChoiceButtonLabel || t('continueLabel')}
      </Button>
    </>
  );
}
