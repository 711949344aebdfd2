import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { Config } from '@/common/config/config';
import { LoginFlowIdentifier } from '@/common/enums/journeys';
import { trimMoreSpaces } from '@/common/format/texts';
import { removeHtmlTags } from '@/common/html/clean';
import type { RootState } from '@/common/store/stateAccess';
import { BillingAddressForm } from '@/components/address/BillingAddressForm';
import { SearchAddress } from '@/components/address/SearchAddress';
import { Button } from '@/components/buttons/Button';
import { HTMLTextComponent } from '@/components/html/HTMLTextComponent';
import { ConsentRow } from '@/components/inputs/ConsentRow';
import { FormPanel } from '@/components/layout/FormPanel';
import { ShowMoreText } from '@/components/rows/ShowMoreText';
import { TEST_IDS } from '@/components/testIds';
import { Heading } from '@/components/text/Heading';
import { updateCurrentFlow } from '@/gateway/store/oldActions';
import type { SelectedAddress } from '@/gateway/store/oldState';
import { moveTo, type Navigation } from '@/navigation/moveTo';
import { ScreenMap } from '@/navigation/routes';
import { selectIsPayable } from '@/screens/configurators/totals/cartOrder';
import type { SelectedProduct } from '@/screens/configurators/totals/purchaseSummary';
import { useCustomer } from '@/state/user/useCustomer';
import type { FormBlock, PersonalData, PortInDetails } from './formContent';
import { PortYourNumberOptions } from './PortYourNumberOptions';
import { SignerFields } from './SignerFields';
import { useContractAddress } from './useContractAddress';
import { useGermanSignerFields } from './useGermanSignerFields';

interface PersonalDetailsFormV2Props {
  aemData: FormBlock;
  navigation: Navigation;
  /** Goes to the login, which comes back with it. */
  onPlanSelected?: SelectedProduct;
  showHeading?: boolean;
  onContinuePress(personalData: PersonalData, address: SelectedAddress): void;
}

/** Who signs a German contract, where its SIM goes and which number it gets. It stores nothing. */
export function PersonalDetailsFormV2({
  aemData,
  navigation,
  onPlanSelected,
  ...form
}: PersonalDetailsFormV2Props) {
  const { frmFields: texts = {}, validationMessages: messages } = aemData;
  const dispatch = useDispatch();
  const isLoggedIn = useCustomer(({ isSignedIn }) => isSignedIn);
  const isPayable = useSelector(selectIsPayable);
  const knownEmail = useSelector(({ oldReducer }: RootState) => oldReducer.userDetails?.emailId ?? '');
  const signer = useGermanSignerFields(knownEmail, messages);
  const { address, isManual, search, manualForm } = useContractAddress(messages?.shippingRequiredMsg);
  const [hasOurSim, setHasOurSim] = useState(false);
  const [isPortIn, setIsPortIn] = useState(false);
  const [portIn, setPortIn] = useState<PortInDetails>({});

  // An e-mail address that has an account matters only for a new number: existing customers may bring another one.
  const isNumberSettled = isPortIn ? Boolean(portIn.msisdn) : !signer.isEmailTaken && !signer.isChecking;

  const logIn = (screen: typeof ScreenMap.LoginScreen | typeof ScreenMap.UserLogin) => {
    dispatch(updateCurrentFlow(LoginFlowIdentifier.POSTPAID));
    moveTo(navigation, 'navigate', screen, { onPlanSelected });
  };
  const attachSim = () =>
    moveTo(navigation, 'navigate', ScreenMap.VerifyPhone, {
      email: knownEmail,
      currentCountry: Config.countryCode,
      showVerify: false,
      fromPostpaid: true,
    });
  const submit = () => {
    const { firstName, lastName, email, dob } = signer.values;
    const personalDetailsInfo = {
      txtFirstName: trimMoreSpaces(firstName),
      txtLastName: trimMoreSpaces(lastName),
      txtEmailAddress: isLoggedIn ? knownEmail : email,
      txtDOB: dob,
    };
    if (address) form.onContinuePress({ personalDetailsInfo, portIn }, address);
  };

  return (
    <>
      {form.showHeading && (
        <Heading level={1} testID={TEST_IDS.PERSONALDETAILSFORMV2_LABEL_HEADING}>
          {aemData.heading}
        </Heading>
      )}
      <SignerFields
        signer={signer}
        texts={texts}
        asksEmail={!isLoggedIn}
        onLoginPress={() => logIn(ScreenMap.LoginScreen)}
      />
      <FormPanel>
        {isManual ? (
          <BillingAddressForm aemData={aemData} {...manualForm} />
        ) : (
          <SearchAddress aemData={aemData} titleText={texts.shippingLabel} {...search} />
        )}
      </FormPanel>
      <MarketingConsent texts={texts} navigation={navigation} />
      <PortYourNumberOptions
        aemData={aemData}
        onAttachSimPress={attachSim}
        onLoginSubmitPress={() => logIn(ScreenMap.UserLogin)}
        onCreateAccountPress={() => moveTo(navigation, 'navigate', ScreenMap.RegisterScreen)}
        isUseRoVeririSIMSelected={setHasOurSim}
        isPortInSelected={setIsPortIn}
        portInDetailsUpdated={setPortIn}
      />
      <HTMLTextComponent isFlush text={aemData.termsAndConditionsLabel} navigation={navigation} />
      {!hasOurSim && (
        <Button
          capitalize
          disabled={!(signer.isComplete && address && isNumberSettled && isPayable)}
          accessibilityID={TEST_IDS.PERSONAL_DETAILSFORM_V2_BUTTON_CONTINUE}
          clickEvent={ScreenMap.PaymentsScreen}
          onPress={submit}
        >
          {texts.ctaContinueLabel}
        </Button>
      )}
    </>
  );
}

/** The back end takes no consent with this order, so the tick stays here. */
function MarketingConsent({
  texts = {},
  navigation,
}: {
  texts: FormBlock['frmFields'];
  navigation: Navigation;
}) {
  const [isTicked, setTicked] = useState(false);
  const [isOpen, setOpen] = useState(false);
  const description = removeHtmlTags(texts.consentDescription ?? '');
  return (
    <FormPanel style={styles.consent}>
      <ConsentRow
        isTicked={isTicked}
        onChange={setTicked}
        testID={TEST_IDS.PERSONAL_DETAILS_V2_CONSENT_CHECK + isTicked}
      >
        <ShowMoreText numberOfLines={2} onShowMoreStatusChange={setOpen}>
          {isOpen ? description : `${removeHtmlTags(texts.consentPreviewText ?? '')} ${description}`}
        </ShowMoreText>
      </ConsentRow>
      <HTMLTextComponent isFlush text={texts.consentMarketingText} navigation={navigation} />
    </FormPanel>
  );
}

const styles = StyleSheet.create({ consent: { gap: 8 } });
