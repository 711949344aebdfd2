/*
 * Draws one offered payment method as a row that can open to show its notes and a pay button. The
 * state lives with the caller: the row is told whether it is open and agreed to, and reports
 * presses, agreement and payment back. `MethodRow` draws the line itself and hands its whole props
 * to `MethodNotes` once it is open. A press on the row and a press on the pay button are separate
 * events, so the caller decides whether the first one already pays.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { PaymentType } from '@/common/enums/payments';
import type { OfferedMethod } from '@/common/types/paymentMethods';
import { Button } from '@/components/buttons/Button';
import { Touchable } from '@/components/buttons/Touchable';
import { TVCheckBox } from '@/components/choices/TVCheckBox';
import { HTMLTextComponent } from '@/components/html/HTMLTextComponent';
import { iconMapping } from '@/components/icons/iconMapping';
import { TEST_IDS } from '@/components/testIds';
import { Body } from '@/components/text/Body';
import { Theme } from '@/theme/palette';
import { CardBrandStrip, MethodIcon } from './methodIcons';
import type { Notes } from './methodNotes';
import { Framed, rowStyle } from './rows';

interface MethodRowProps {
  method: OfferedMethod;
  /**
   * May be empty; the method's type then serves as the name for screen readers, while the visible
   * text stays empty.
   */
  label: string;
  notes: Notes;
  isExpanded: boolean;
  /**
   * Held by the caller because the notes unmount when the row closes, and an answer kept inside
   * them would be lost.
   */
  isAgreed: boolean;
  payLabel: string;
  onPress(): void;
  onAgree(isAgreed: boolean): void;
  onPay(): void;
}

export function MethodRow(props: MethodRowProps) {
  // The props are also kept whole, since `MethodNotes` takes the same set.
  const { method, label, notes, isExpanded, onPress } = props;
  // `aria-expanded` is left undefined for a method without notes, so that it is announced as a
  // plain button and not as something that opens. The arrow points right and turns by 90 degrees
  // to point down when the row is open.
  return (
    <Framed>
      <Touchable
        aria-label={label || method.type}
        aria-expanded={notes.hasAny ? isExpanded : undefined}
        onPress={onPress}
        style={rowStyle}
      >
        <MethodIcon type={method.type} />
        <View style={styles.words}>
          <Body testID={TEST_IDS.PAYMENTMODAL_LABEL_NAME}>{label}</Body>
          {method.type === PaymentType.CREDIT && <CardBrandStrip />}
        </View>
        <View style={isExpanded && styles.turned}>{iconMapping.RightIcon}</View>
      </Touchable>
      {isExpanded && <MethodNotes {...props} />}
    </Framed>
  );
}

/**
 * Shows the notes that have text, in a fixed order, and the pay button under them. The button is
 * disabled only while there is an agreement text that has not been accepted: without such a text,
 * `isAgreed` being false does not stop the payment.
 */
function MethodNotes({ method, notes, isAgreed, payLabel, onAgree, onPay }: MethodRowProps) {
  const { redirect, agreement, disclaimer, consent, usual } = notes;
  // The conditions end in `: null` and do not use `&&`, because an empty string would then become
  // a child of the `View`, and React Native does not allow bare text there. The box gets
  // `isAgreed` as its default, so a row opened again starts from the answer already given.
  return (
    <View style={styles.notes}>
      {redirect ? (
        <Body size="small" testID={TEST_IDS.PAYMENTMODAL_LABEL_REDIRECTMSG}>
          {redirect}
        </Body>
      ) : null}
      {agreement ? (
        <TVCheckBox
          accessibilityID={`${TEST_IDS.PAYMENT_MODAL_LABEL_AGREEMENT_CHECK}${method.name}${isAgreed}`}
          defaultChecked={isAgreed}
          onCheckChanged={onAgree}
          isHtml
        >
          <Body size="small" testID={TEST_IDS.PAYMENTMODAL_LABEL_AGREEMSG}>
            {agreement}
          </Body>
        </TVCheckBox>
      ) : null}
      {disclaimer ? <HTMLTextComponent text={disclaimer} isFlush /> : null}
      <PositiveNote text={consent} testID={TEST_IDS.PAYMENTMODAL_LABEL_CONSENTMSG}>
        {iconMapping.iconCircleCheckGreen}
      </PositiveNote>
      <PositiveNote text={usual} testID={TEST_IDS.PAYMENTMODAL_LABEL_DEFAULTMSG}>
        <View style={styles.dot} />
      </PositiveNote>
      <Button
        capitalize
        accessibilityID={TEST_IDS.PAYMENTMODAL_BUTTON_PAY_SAVED}
        disabled={Boolean(agreement) && !isAgreed}
        onPress={onPay}
      >
        {payLabel}
      </Button>
    </View>
  );
}

/**
 * Returns nothing for a missing or empty text, so callers can pass a note without checking it. The
 * children are the mark in front: an icon for the consent, a dot for the usual note.
 */
function PositiveNote({ text, testID, children }: { text?: string; testID: string; children: ReactNode }) {
  if (!text) return null;
  return (
    <View style={styles.positive}>
      {children}
      <Body size="small" testID={testID} style={styles.fill}>
        {text}
      </Body>
    </View>
  );
}

const { green, lightGreen, newLightGreen } = Theme.secondaryColors;

/**
 * `fill` lets a note's text take the width left beside its mark and wrap there.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  // The brands go under a label that leaves them no room.
  words: {
    flex: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: 8,
    rowGap: 4,
  },
  turned: { transform: [{ rotate: '90deg' }] },
  notes: { gap: 12, padding: 12, paddingTop: 4 },
  positive: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    padding: 10,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: green,
    backgroundColor: newLightGreen,
  },
  dot: { width: 10, height: 10, borderRadius: 5, backgroundColor: lightGreen },
});
