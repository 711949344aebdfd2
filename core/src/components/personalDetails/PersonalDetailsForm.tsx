import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { useSelector } from 'react-redux';
import { trimMoreSpaces } from '@/common/format/texts';
import type { RootState } from '@/common/store/stateAccess';
import { BillingAddressForm } from '@/components/address/BillingAddressForm';
import { SearchAddress } from '@/components/address/SearchAddress';
import { Button } from '@/components/buttons/Button';
import { FormPanel } from '@/components/layout/FormPanel';
import { TEST_IDS } from '@/components/testIds';
import { Heading } from '@/components/text/Heading';
import type { Navigation } from '@/navigation/moveTo';
import { ScreenMap } from '@/navigation/routes';
import { BuyerFields } from './BuyerFields';
import { canContinue } from './canContinue';
import { KeepAddressChoice } from './KeepAddressChoice';
import type { PersonalDetailsTexts } from './personalDetailsTexts';
import { type ReplacedNumber, ReplacedSim } from './ReplacedSim';
import { useBuyerFields } from './useBuyerFields';
import { type DeliveryAddressHost, useDeliveryAddress } from './useDeliveryAddress';
import { variantOf } from './variants';

export interface PersonalDetailsFormResult {
  txtFirstName: string;
  txtLastName: string;
  txtEmailAddress: string;
  /** Empty where the form asks for none. Never log, store or report it. */
  txtPassword: string;
  txtConfirmPassword: string;
  /** The number that the buyer brings. */
  txtPhone?: string;
  /** The address is to become the customer's own. */
  updateDeliveryAddress: boolean;
}

export interface PersonalDetailsFormProps extends DeliveryAddressHost {
  /** One of `ScreenIdentifierEnum`; it chooses a row of `variants`. */
  screenIdentifier?: string;
  labelData?: PersonalDetailsTexts;
  /** The order opens an account. */
  showPasswordFields?: boolean;
  /** Also shows an e-mail address that is known, so that somebody without an account can correct theirs. */
  asksEmail?: boolean;
  onContinuePress(result: PersonalDetailsFormResult): void;
  /** Given, the search asks whether to keep what it has found. */
  onSaveAddressCheckChanged?(isChecked: boolean): void;
  orderReplacementData?: { msisdn?: ReplacedNumber };
  navigation?: Navigation;
  buttonText?: string;
  buttonStyle?: StyleProp<ViewStyle>;
  titleTextStyle?: StyleProp<TextStyle>;
  inputStyle?: StyleProp<ViewStyle>;
}

/** Asks who a SIM is for and where it goes, and stores nothing. It stands in a `Screen` with the tinted ground. */
export function PersonalDetailsForm(props: PersonalDetailsFormProps) {
  const { screenIdentifier, labelData: texts = {}, titleTextStyle, inputStyle } = props;
  const { t } = useTranslation();
  const variant = variantOf(screenIdentifier);
  const asksPassword = Boolean(props.showPasswordFields && variant.allowsPassword);
  const isESim = useSelector(({ oldReducer }: RootState) => oldReducer.eSIMConfigs.isESIMSelected);
  const broughtNumber = useSelector(({ oldReducer }: RootState) => oldReducer.portIn?.msisdn);

  const buyer = useBuyerFields(variant, texts);
  const address = useDeliveryAddress(variant, props);
  const [arePasswordRulesMet, setPasswordRulesMet] = useState(false);
  const [keepsAddress, setKeepsAddress] = useState(variant.keepsAddressAtFirst ?? false);

  const passwords = asksPassword ? (['password', 'confirmation'] as const) : [];
  const isReady = canContinue({
    fields: (['firstName', 'lastName', 'email', ...passwords] as const).map(buyer.field),
    hasAddress: address.hasAddress,
    breaksPasswordRules: asksPassword && !arePasswordRulesMet,
    isExistingCustomer: buyer.isExistingCustomer,
  });
  const submit = () =>
    props.onContinuePress({
      txtFirstName: trimMoreSpaces(buyer.values.firstName),
      txtLastName: trimMoreSpaces(buyer.values.lastName),
      txtEmailAddress: buyer.values.email,
      txtPassword: asksPassword ? buyer.values.password : '',
      txtConfirmPassword: asksPassword ? buyer.values.confirmation : '',
      txtPhone: broughtNumber,
      updateDeliveryAddress: keepsAddress,
    });

  const contentAddressTitle = isESim ? texts.billingAddressFreeSimLabel : texts.addressLabel;
  const ownAddressTitle = variant.addressTitle ?? (props.labelData ? undefined : 'address');
  const forAddress = { aemData: props.labelData, screenIdentifier, titleTextStyle };

  return (
    <View style={styles.form}>
      {variant.heading && (
        <Heading level={1} testID={TEST_IDS.PERSONALDETAILS_LABEL_TITLE}>
          {(variant.hasContentHeading && texts.yourPersonalDetailsLabel) || t(variant.heading)}
        </Heading>
      )}
      {variant.isSimSwap && <ReplacedSim msisdn={props.orderReplacementData?.msisdn} icon={texts.simIcon} />}
      <FormPanel>
        <BuyerFields
          buyer={buyer}
          texts={texts}
          isEmailFixed={Boolean(variant.pendingDelivery)}
          asksEmail={props.asksEmail || !buyer.isEmailKnown}
          asksPassword={asksPassword}
          onPasswordRulesChange={setPasswordRulesMet}
          navigation={props.navigation}
          titleTextStyle={titleTextStyle}
          inputStyle={inputStyle}
        />
      </FormPanel>
      <FormPanel>
        {address.isManual ? (
          <BillingAddressForm
            {...forAddress}
            {...address.manualForm}
            hideTitle={variant.isSimSwap}
            keyInAddresshide={variant.isSimSwap}
            headingTextStyle={titleTextStyle}
            inputFieldContainerStyle={inputStyle}
          />
        ) : (
          <SearchAddress
            {...forAddress}
            {...address.search}
            titleText={ownAddressTitle ? t(ownAddressTitle) : contentAddressTitle}
            editable={!buyer.isExistingCustomer}
            onSaveAddressFutureCheckChanged={props.onSaveAddressCheckChanged}
          />
        )}
        {variant.keepAddressControl && (
          <KeepAddressChoice
            control={variant.keepAddressControl}
            texts={texts}
            isOn={keepsAddress}
            onChange={setKeepsAddress}
          />
        )}
      </FormPanel>
      <Button
        accessibilityID={TEST_IDS.PERSONAL_DETAILSFORM_BUTTON_CONTINUE}
        clickEvent={ScreenMap.OrderDetailScreen}
        capitalize
        disabled={!isReady}
        onPress={submit}
        style={props.buttonStyle}
      >
        {props.buttonText || texts.orderDetailsCta || t('continueToOrderDetails')}
      </Button>
    </View>
  );
}

const styles = StyleSheet.create({ form: { gap: 20 } });
