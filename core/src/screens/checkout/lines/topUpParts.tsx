/*
 * Holds the pieces from which the top-up cards are built: the frame with title and remove button,
 * the large amount, the amount button and the row for the monthly cap. They keep no choice of
 * their own; the card passes in what is chosen and hears of a press through a callback. The frame
 * and the cap row read their labels from useLineTexts, while colours may be altered by the reskin
 * helper.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { reportPress } from '@/analytics/reportPress';
import { formatAmount } from '@/common/format/prices';
import { TOUCH_SIZE, Touchable } from '@/components/buttons/Touchable';
import { SimpleDropDown } from '@/components/dropdowns/SimpleDropDown';
import { DeleteIconSvg } from '@/components/icons/controls';
import { Body } from '@/components/text/Body';
import { Heading } from '@/components/text/Heading';
import { ScreenMap } from '@/navigation/routes';
import { SemanticColors } from '@/theme/designTokens';
import { COLORS } from '@/theme/palette';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';
import { FootButton, LineCard, lineStyles, Note, Separator } from './LineCard';
import { useLineTexts } from './lineTexts';
import type { AmountChoice } from './topUpChoices';

interface TopUpFrameProps {
  bannerText?: string;
  /** Below the title. */
  tag?: ReactNode;
  /** The amount, or its drop-down. */
  besideTitle: ReactNode;
  children?: ReactNode;
  onRemove?(): void;
  /**
   * Passed to the remove button as its click event; SelectedCredit gives none, TopupSelectionCard
   * does.
   */
  removeEvent?: string;
  testIDs: { title: string; banner?: string; remove?: string };
  style?: StyleProp<ViewStyle>;
}

/** What all top-up cards have: the title with the amount, and the button that removes the line. */
export function TopUpFrame(props: TopUpFrameProps) {
  // The children come between the title row and the separator above the remove button, so a card's
  // own controls always stand before the removal.
  const { testIDs } = props;
  const reskin = useReskinStyle();
  const { topUpCreditLabel, removeLabel } = useLineTexts();
  const binColor = reskin(ReskinTypes.color, { color: SemanticColors.textBrand });
  return (
    <LineCard bannerText={props.bannerText} bannerTestID={testIDs.banner} style={props.style}>
      <View style={lineStyles.row}>
        <View style={styles.title}>
          <Heading level={3} tone="strong" testID={testIDs.title}>
            {topUpCreditLabel}
          </Heading>
          {props.tag}
        </View>
        {props.besideTitle}
      </View>
      {props.children}
      <Separator />
      <FootButton
        renderLeftIcon={<DeleteIconSvg width={13} height={13} color={binColor} />}
        textStyle={reskin(ReskinTypes.general, styles.underlined)}
        accessibilityID={testIDs.remove}
        clickEvent={props.removeEvent}
        onPress={props.onRemove}
      >
        {removeLabel}
      </FootButton>
    </LineCard>
  );
}

export const LargeAmount = ({ amount, testID }: { amount: number; testID: string }) => (
  <Body bold tone="strong" testID={testID} style={lineStyles.price}>
    {formatAmount(amount)}
  </Body>
);

interface AmountButtonProps {
  label: string;
  isChosen: boolean;
  onPress(): void;
  testID?: string;
  style?: StyleProp<ViewStyle>;
}

/** One of several amounts; its parent is a "radiogroup". */
export function AmountButton({ label, isChosen, onPress, testID, style }: AmountButtonProps) {
  const reskin = useReskinStyle();
  // This colour goes through reskin and comes after the plain and chosen styles in the array, so
  // it wins over their backgrounds wherever reskin returns one. The caller's style is last and can
  // override them all.
  const ground = isChosen ? SemanticColors.buttonPrimaryBg : SemanticColors.bgWeak;
  return (
    <Touchable
      role="radio"
      aria-checked={isChosen}
      testID={testID}
      onPress={() => {
        // The choice is handed on before the press is reported, so the card's handler has already
        // run by then. Without a testID the report carries an empty clickId.
        onPress();
        reportPress({ text: label, element: ScreenMap.OrderDetailScreen, clickId: testID ?? '' });
      }}
      style={[styles.amount, isChosen && styles.chosen, reskin(ReskinTypes.bg, { color: ground }), style]}
    >
      <Body bold tone={isChosen ? 'onDark' : 'strong'}>
        {label}
      </Body>
    </Touchable>
  );
}

/**
 * Shared by the drop-downs for amount and cap, so that both are equally wide within a card.
 */
export const dropDownStyle = { width: 112 };

interface CapRowProps {
  caps: AmountChoice[];
  /**
   * Undefined when the ordered cap is not among the caps; the row then shows none as chosen.
   */
  cap?: number;
  onChoose(cap: AmountChoice): void;
  testID: string;
}

/** The most that is topped up automatically in a month. */
export function CapRow({ caps, cap, onChoose, testID }: CapRowProps) {
  const { topUpCapLabel, topUpCapDesc } = useLineTexts();
  // For caps of 20, 40, 60 and 80, a cap of 60 gives 2 and an unknown one gives -1. The
  // drop-down's key depends only on whether this is negative: going from 60 to 80 keeps the same
  // drop-down, while going from 60 to no fitting cap mounts a new one without the old choice.
  const index = caps.findIndex(({ value }) => value === cap);
  return (
    <View style={styles.cap}>
      <View style={lineStyles.row}>
        <Body bold tone="strong" testID={testID} style={lineStyles.wide}>
          {topUpCapLabel}
        </Body>
        <SimpleDropDown
          // Anew where no cap fits, or it would go on showing one that isn't ordered.
          key={String(index < 0)}
          title={topUpCapLabel}
          list={caps}
          defaultSelectedIndex={index}
          editable={caps.length > 0}
          onItemSelected={(choice) => onChoose(choice)}
          container={dropDownStyle}
        />
      </View>
      <Note>{topUpCapDesc}</Note>
    </View>
  );
}

/**
 * An amount button is at least TOUCH_SIZE high, however small its label. The title takes the width
 * that the amount leaves free, and its tag stands left-aligned beneath it.
 */
const styles = StyleSheet.create({
  title: { flex: 1, alignItems: 'flex-start', gap: 4 },
  underlined: { textDecorationLine: 'underline' },
  amount: {
    minHeight: TOUCH_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 10,
    borderRadius: 8,
    backgroundColor: COLORS.tuvoraGrey4,
  },
  chosen: { backgroundColor: COLORS.tuvoraChambray },
  cap: { gap: 8 },
});
