import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle, View } from 'react-native';
import { roboto } from '@/common/screen/fonts';
import { TextApart, type TextApartProps } from '@/components/rows/TextApart';
import { TEST_IDS } from '@/components/testIds';
import { SemanticColors, TextStyles } from '@/theme/designTokens';
import { COLORS, Theme } from '@/theme/palette';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';
import type { PurchaseSummaryProps } from './summaryTypes';

interface SummaryRowProps extends TextApartProps {
  summary: PurchaseSummaryProps;
  /** Ends the row's name for tests. */
  id?: string;
  boldLabel?: boolean;
  boldAmount?: boolean;
}

/** A label and its amount, in the letters that all rows of the summary share. */
export function SummaryRow({ summary, id = '', boldLabel, boldAmount, ...row }: SummaryRowProps) {
  const isBritish = useReskinStyle()(ReskinTypes.isGBReskinEnabled);
  const look = (isBold?: boolean) =>
    isBritish
      ? { text: TextStyles.titleBody, color: SemanticColors.textBrand }
      : { text: isBold ? TextStyles.largeBody : TextStyles.defaultBodyBase };
  return (
    <TextApart
      {...row}
      accessibilityID={(summary.accessibilityID ?? '') + TEST_IDS.PURCHASESUMMARY + id}
      titleText={look(boldLabel)}
      rightTextReskin={look(boldAmount)}
      leftTextStyle={[styles.text, boldLabel && styles.bold, summary.leftTextStyle, row.leftTextStyle]}
      rightTextStyle={[
        styles.text,
        styles.amount,
        boldAmount && styles.bold,
        summary.rightTextStyle,
        row.rightTextStyle,
      ]}
      promoTextStyle={[styles.badge, summary.promoTextStyle]}
      ontimeActivationStyle={styles.activation}
    />
  );
}

interface StruckProps {
  children: ReactNode;
  testID?: string;
  style?: StyleProp<TextStyle>;
}

/** What no longer holds, and the space before what does. It stands within an amount. */
export function Struck({ children, testID = TEST_IDS.PURCHASESUMMARY_LABEL_HEADING, style }: StruckProps) {
  return (
    <Text>
      <Text testID={testID} style={[styles.struck, style]}>
        {children}
      </Text>
      {'  '}
    </Text>
  );
}

export const Divider = () => <View testID="purchaseSummaryDivider" style={styles.divider} />;

const styles = StyleSheet.create({
  text: { ...roboto('400'), fontSize: 14, lineHeight: 20, color: Theme.primaryColors.darkChambray },
  bold: roboto('700'),
  amount: { maxWidth: '60%', textAlign: 'right' },
  badge: { fontSize: 12, lineHeight: 16 },
  struck: { textDecorationLine: 'line-through', color: Theme.monochromeColors.grey1 },
  activation: { marginStart: 0, gap: 4 },
  divider: { height: 1, marginVertical: 6, backgroundColor: COLORS.lightGrey1 },
});
