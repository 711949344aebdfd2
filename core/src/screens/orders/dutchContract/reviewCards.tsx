/*
 * Supplies the two cards of the confirmation step: the signer's details, which fold open, and the
 * payment with its terms. Both take their texts from content blocks and report presses through
 * callbacks, so navigation and payment stay with the caller. What they hold themselves is one flag
 * each, for being open and for the terms being accepted, and both flags start as false on every
 * mount.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { TextIconButton } from '@/components/buttons/TextIconButton';
import { Touchable } from '@/components/buttons/Touchable';
import { linksOutside } from '@/components/cards/linksOutside';
import { HTMLTextComponent } from '@/components/html/HTMLTextComponent';
import { iconMapping } from '@/components/icons/iconMapping';
import { FormPanel } from '@/components/layout/FormPanel';
import { IdealHeading, IdealTerms } from '@/components/order/IdealTerms';
import { TEST_IDS } from '@/components/testIds';
import { Body } from '@/components/text/Body';
import { Heading } from '@/components/text/Heading';
import type { SelectedAddress, UserDetails } from '@/gateway/store/oldState';
import { ScreenMap } from '@/navigation/routes';
import { Theme } from '@/theme/palette';
import { EditLink } from './ContractStep';
import type { SummaryPdfTexts } from './useContractSummaryPdf';

/**
 * Every label is optional, as the content may leave it out. A missing label leaves its value
 * standing alone, and a missing editLabel removes the edit link.
 */
export interface PersonalSummaryTexts {
  personalDetailsLabel?: string;
  emailLabel?: string;
  nameLabel?: string;
  mobileNumberLabel?: string;
  shippingAddressLabel?: string;
  editLabel?: string;
}

/**
 * The user and the address can be undefined, and the card still draws.
 */
interface PersonalSummaryProps {
  texts: PersonalSummaryTexts;
  user: UserDetails | undefined;
  address: SelectedAddress | undefined;
  onEdit(): void;
}

/** Who signs, folded away until the customer wants to check it. */
export function PersonalSummary({ texts, user, address, onEdit }: PersonalSummaryProps) {
  const [isExpanded, setExpanded] = useState(false);
  // Missing names become empty strings, so that "undefined" never shows: a first name of "Anna"
  // without a last name gives "Anna ". An address without a formatted text, or with an empty one,
  // reads "not applicable". The email line carries no test ids, so its elements get undefined for
  // them.
  const lines = [
    { label: texts.emailLabel, value: user?.emailId },
    {
      label: texts.nameLabel,
      value: `${user?.firstName ?? ''} ${user?.lastName ?? ''}`,
      labelID: TEST_IDS.CONFIMORDER_LABEL_PERSONALDETAILSNAME,
      valueID: TEST_IDS.CONFIMORDER_LABEL_PERSONALDETAILSNAMETEXT,
    },
    {
      label: texts.mobileNumberLabel,
      value: user?.phone,
      labelID: TEST_IDS.CONFIMORDER_LABEL_PERSONALDETAILSMOBILE,
      valueID: TEST_IDS.CONFIMORDER_LABEL_PERSONALDETAILSMOBILETEXT,
    },
    {
      label: texts.shippingAddressLabel,
      value: address?.fullFormattedAddress || 'not applicable',
      labelID: TEST_IDS.CONFIMORDER_LABEL_PERSONALDETAILSADDRESS,
      valueID: TEST_IDS.CONFIMORDER_LABEL_PERSONALDETAILSADDRESSTEXT,
    },
  ];

  // The whole head is the switch, and aria-expanded tells screen readers its state. The details
  // and the edit link are not mounted while the card is closed, so a test has to open it before it
  // can find them. The lines never change their order, which makes their place good enough as a
  // key.
  return (
    <FormPanel style={styles.personal}>
      <Touchable
        aria-expanded={isExpanded}
        testID={TEST_IDS.CONFIRMORDER_TEXTBUTTON_EXPAND}
        onPress={() => setExpanded(!isExpanded)}
        style={[styles.row, styles.head]}
      >
        <Heading level={3} testID={TEST_IDS.CONFIMORDER_LABEL_PERSONALDETAILS} style={styles.wide}>
          {texts.personalDetailsLabel}
        </Heading>
        {isExpanded ? iconMapping.upArrow : iconMapping.downArrow}
      </Touchable>
      {isExpanded && (
        <View style={styles.row}>
          <View style={[styles.wide, styles.lines]}>
            {lines.map(({ label, value, labelID, valueID }, place) => (
              <Body key={place} tone="muted" testID={labelID}>
                {label}{' '}
                <Body tone="strong" testID={valueID}>
                  {value}
                </Body>
              </Body>
            ))}
          </View>
          <EditLink
            label={texts.editLabel}
            onPress={onEdit}
            testID={TEST_IDS.CONFIMORDER_LABEL_PERSONALDETAILS_EDIT}
          />
        </View>
      )}
    </FormPanel>
  );
}

/**
 * Extends the texts of the summary PDF because one content block serves both:
 * contractSummaryLabel, used below for the link, comes from there.
 */
export interface PaymentSummaryTexts extends SummaryPdfTexts {
  conditionsHeader?: string;
  conditionsContent?: string;
  termsAndConditionsContent?: string;
  buttonLabel?: string;
}

/**
 * Neither callback takes an argument; the caller already has the cart that they work on.
 */
interface PaymentSummaryProps {
  texts: PaymentSummaryTexts;
  onPay(): void;
  onOpenSummary(): void;
}

/** What the payment is for, the terms, and the button that signs. */
export function PaymentSummary({ texts, onPay, onOpenSummary }: PaymentSummaryProps) {
  // Kept in this component alone: the caller is not told of it, and the disabled button is what
  // holds back onPay until the box is ticked. Unticking it disables the button again. The link to
  // the contract summary does not depend on it, so the customer can read the summary before
  // agreeing.
  const [isAccepted, setAccepted] = useState(false);
  return (
    <FormPanel>
      <View style={styles.conditions}>
        <IdealHeading title={texts.conditionsHeader} />
        <HTMLTextComponent isFlush text={texts.conditionsContent} renderersProps={linksOutside} />
      </View>
      <IdealTerms
        terms={texts.termsAndConditionsContent}
        isAccepted={isAccepted}
        onChange={setAccepted}
        testID={TEST_IDS.CONFIRMORDER_TC_CHECK}
      />
      <Button
        capitalize
        disabled={!isAccepted}
        accessibilityID={TEST_IDS.CONFIRMORDER_NL_BUTTON_CONTINUE}
        clickEvent={ScreenMap.PaymentsScreen}
        onPress={onPay}
      >
        {texts.buttonLabel}
      </Button>
      <TextIconButton
        capitalizeText
        clickEvent={ScreenMap.PDFViewerScreen}
        onPress={onOpenSummary}
        style={styles.link}
        textStyle={styles.linkText}
      >
        {texts.contractSummaryLabel}
      </TextIconButton>
    </FormPanel>
  );
}

/**
 * The head of the personal card uses row and head together, and in a style array the later entry
 * wins: its items are centred, while the opened row keeps flex-start, which holds the edit link
 * level with the first line. The flex of wide gives the text all the space that the arrow or the
 * link leaves.
 */
const styles = StyleSheet.create({
  personal: { gap: 12 },
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: 12 },
  head: { alignItems: 'center' },
  wide: { flex: 1 },
  lines: { gap: 6 },
  conditions: { gap: 8, padding: 12, borderRadius: 8, backgroundColor: Theme.monochromeColors.grey4 },
  link: { alignSelf: 'center' },
  linkText: { fontSize: 16, textDecorationLine: 'underline' },
});
