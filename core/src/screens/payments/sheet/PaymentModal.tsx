/*
 * Offers the stored cards and the other payment methods in one sheet and reports the choice. A
 * stored card is selected first and paid with the button under the cards; an offered method either
 * opens its notes, with a pay button of their own, or is chosen at once if it has none. Selecting
 * a card closes the open method, and pressing a method drops the selected card, so a press leaves
 * one of the two active. Both ways end in `onPressMethodSelect`.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import { PaymentType } from '@/common/enums/payments';
import type { OfferedMethod, PaymentMethodsReply, StoredMethod } from '@/common/types/paymentMethods';
import { Button } from '@/components/buttons/Button';
import { OutlineInfo } from '@/components/cards/OutlineInfo';
import { Sheet } from '@/components/modal/Sheet';
import { TEST_IDS } from '@/components/testIds';
import { Body } from '@/components/text/Body';
import { Heading } from '@/components/text/Heading';
import { useConfigJs } from '@/content/configJs';
import { storePaymentDetailId } from '@/gateway/store/oldActions';
import { MethodRow } from './MethodRow';
import { labelOf, notesOf, type Occasion } from './methodNotes';
import { OVER_HOST } from './rows';
import { StoredCards } from './StoredCards';

/** In place of an index: the choice is a stored card. */
export const STORED = -1;

/**
 * Extends `Occasion` so that the props can be given as they are to `notesOf`, which words the
 * notes for the case at hand.
 */
interface PaymentModalProps extends Occasion {
  isVisible: boolean;
  paymentMethods: PaymentMethodsReply;
  /** The type that the payment was opened for. */
  method?: string;
  /**
   * Read on the first render alone: it sets which row starts open, and changing it later moves
   * nothing.
   */
  opensCardForm?: boolean;
  /**
   * For an offered method the index is its place in `paymentMethods.paymentMethods`; for a stored
   * card it is `STORED`. Check for that value before using the index to look anything up.
   */
  onPressMethodSelect(item: OfferedMethod | StoredMethod, index: number): void;
  /** The only way to leave without a choice. */
  onCrossPress(): void;
  onDismiss(): void;
}

/** The sheet in which the customer chooses how to pay. While it is hidden it keeps what was chosen. */
export function PaymentModal(props: PaymentModalProps) {
  const { paymentMethods, method, showStorePaymentField, isRecurringPayment, onPressMethodSelect } = props;
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const messages = useConfigJs((config) => config.paymentMessages);
  const methods = paymentMethods.paymentMethods ?? [];
  // Stored methods without a brand are left out. If none is left, the sheet behaves as if nothing
  // had been stored, down to its title.
  const cards = (paymentMethods.storedPaymentMethods ?? []).filter(({ brand }) => brand);
  const hasCards = cards.length > 0;

  /** A type: names are content, and may be missing. */
  const [expanded, setExpanded] = useState<string | undefined>(
    props.opensCardForm ? PaymentType.CREDIT : undefined,
  );
  // Starts with the first card, or with undefined if there is none, in which case no pay button
  // stands under the cards.
  const [selected, setSelected] = useState(cards.at(0));
  const [isAgreed, setAgreed] = useState(false);

  // `||` and not `??`, so that an empty label in the content also falls back to the translation.
  const payLabel = messages?.appPaymentButtonLabel || t('pay');
  // True when there is no field for storing the method, or when a recurring payment meets stored
  // cards. With the field shown and no cards it is false, and the info box stays away.
  const keepsMethod = !showStorePaymentField || (hasCards && isRecurringPayment);
  const isKlarna = method === PaymentType.KLARNA_PAYNOW && !hasCards;
  // For a payment opened for Klarna Pay Now with no stored cards and no storing field, this is the
  // Klarna disclaimer; with one stored card it is the general card message. It may also be false
  // or undefined, so the markup tests it before drawing.
  const info = keepsMethod && (isKlarna ? messages?.klarnaPayNowDisclaimer : messages?.card);

  // Closes an open method along with selecting the card, so that its pay button does not stay
  // beside the card's.
  const selectCard = (card: StoredMethod) => {
    setSelected(card);
    setExpanded(undefined);
    // The id goes to the store here, on selection; the card itself is handed over when the button
    // is pressed.
    dispatch(storePaymentDetailId(card.id));
  };

  return (
    <Sheet
      isVisible={props.isVisible}
      title={
        hasCards
          ? messages?.selectSavedCardTitle
          : messages?.paymentMethodAppTitle || t('selectPaymentMethod')
      }
      titleTestID={
        hasCards ? TEST_IDS.PAYMENTMODAL_LABEL_SELECTSAVE : TEST_IDS.PAYMENTMODAL_LABEL_PAYMENTMETHODTITLE
      }
      closeTestID={TEST_IDS.ICON_CROSS_GRAY}
      onClose={props.onCrossPress}
      onDismiss={props.onDismiss}
      ignoresBackdrop
      ignoresBackKey
      backdropOpacity={OVER_HOST}
    >
      {hasCards && messages?.selectSavedCardDescription ? (
        <Body size="small" tone="muted" testID={TEST_IDS.PAYMENTMODAL_LABEL_CHOOSEPAYMENT}>
          {messages.selectSavedCardDescription}
        </Body>
      ) : null}
      {info ? <OutlineInfo text={info} /> : null}
      {hasCards && (
        <>
          <StoredCards
            name={messages?.selectSavedCardTitle}
            cards={cards}
            selected={selected}
            onSelect={selectCard}
          />
          {selected && (
            <Button
              capitalize
              accessibilityID={TEST_IDS.PAYMENTMODAL_BUTTON_PAY}
              onPress={() => onPressMethodSelect(selected, STORED)}
            >
              {payLabel}
            </Button>
          )}
          <Heading level={3} testID={TEST_IDS.PAYMENTMODAL_LABEL_PAYMENTMETHODTITLE} style={styles.others}>
            {messages?.paymentMethodAppSaveTitle || t('chooseOtherPaymentMethod')}
          </Heading>
        </>
      )}
      {methods.map((offered, index) => {
        // Worked out before the row is drawn because two things depend on it: what the open row
        // shows and what a press on it does.
        const notes = notesOf(offered, messages, props);
        const isExpanded = offered.type === expanded;
        // Shared by the pay button in the notes and by the press on a row without notes, so both
        // report the same method and index.
        const choose = () => onPressMethodSelect(offered, index);
        return (
          <MethodRow
            key={`${offered.type} ${index}`}
            method={offered}
            label={labelOf(offered, messages)}
            notes={notes}
            isExpanded={isExpanded}
            isAgreed={isAgreed}
            payLabel={payLabel}
            onAgree={setAgreed}
            onPay={choose}
            onPress={() => {
              // Takes the card's pay button away, as that is drawn only while a card is selected.
              // Closing the row again does not bring the card back.
              setSelected(undefined);
              // With notes, a press opens the row or closes it if it was open, and paying waits
              // for the button inside. Without notes there is nothing to read or accept, so the
              // press is the choice.
              if (notes.hasAny) setExpanded(isExpanded ? undefined : offered.type);
              else choose();
            }}
          />
        );
      })}
    </Sheet>
  );
}

const styles = StyleSheet.create({ others: { marginTop: 12 } });
