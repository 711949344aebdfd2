import { useTranslation } from 'react-i18next';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { useSelector } from 'react-redux';
import { Config } from '@/common/config/config';
import { NL } from '@/common/constants/countries';
import { formatUtcDay } from '@/common/dates/formatDates';
import { formatAmount } from '@/common/format/prices';
import { roboto } from '@/common/screen/fonts';
import { scale } from '@/common/screen/scale';
import { testIDForText } from '@/common/screen/testIds';
import type { Dynamic } from '@/common/types/dynamic';
import { TextIconButton } from '@/components/buttons/TextIconButton';
import { InvoiceSvgIcon } from '@/components/icons/things';
import { HL } from '@/components/images/HL';
import { TextApart } from '@/components/rows/TextApart';
import { TEST_IDS } from '@/components/testIds';
import type { Bill } from '@/gateway/graphql/documents/dashboard';
import { ScreenMap } from '@/navigation/routes';
import { SemanticColors, type TextStyleName, TextStyles } from '@/theme/designTokens';
import { Theme } from '@/theme/palette';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';
import { canPayByLink, PayByLinkButton } from './PayByLinkButton';

export interface NextBillChargeCardProps {
  /** `currentBill` of the dashboard data. */
  billData?: {
    nextBill?: { amount?: number; period?: string; paymentLink?: string | null } | null;
    additionalCharges?: number | null;
  } | null;
  /** `latestBill` of the dashboard data. */
  latestBill?: Pick<Bill, 'totalBillAmount' | 'period'> | null;
  /** The next-bill block of the page. */
  aemContent?: Dynamic;
  /** The link to all bills. */
  showMoreDetails?: boolean;
  showMonthlyCharges?: boolean;
  showAdditionalCharges?: boolean;
  /** The title in the colour of texts. */
  textStrong?: boolean;
  /** Of the title in the refreshed look. */
  fontFamily?: TextStyleName;
  style?: StyleProp<ViewStyle>;
  onPressMoreDetails?(link?: string): void;
}

/** The bill that the card is about. Dutch customers see their last one: the next isn't known before it is due. */
function shownBill({ billData, latestBill, aemContent }: NextBillChargeCardProps, isDutch: boolean) {
  if (!(isDutch ? latestBill : billData)) return undefined;
  const { amount, period } = billData?.nextBill ?? {};
  return isDutch || aemContent?.showLatestBill
    ? { amount: latestBill?.totalBillAmount, period: latestBill?.period }
    : { amount, period };
}

/** What the coming bill of a contract will be, and how to pay it. */
export function NextBillChargeCard(props: NextBillChargeCardProps) {
  const { billData, aemContent, style, onPressMoreDetails } = props;
  const { showMoreDetails, showMonthlyCharges, showAdditionalCharges } = props;
  const { textStrong, fontFamily = TextStyles.h5 } = props;
  const { t } = useTranslation();
  const reskin = useReskinStyle();
  const isDutch = useSelector(() => Config.countryCode === NL);
  const bill = shownBill(props, isDutch);
  const { paymentLink, amount } = billData?.nextBill ?? {};
  const body = reskin(ReskinTypes.font, looks.body);

  const charge = (name: string, value: number | null | undefined) => (
    <TextApart
      accessibilityID={TEST_IDS.NEXTBILLCHARGECARD}
      leftText={name}
      rightText={formatAmount(value ?? 0)}
      leftTextStyle={styles.text}
      rightTextStyle={styles.charge}
      titleText={looks.body}
      rightTextReskin={looks.strong}
    />
  );

  return (
    <View style={[styles.card, reskin(ReskinTypes.bg, looks.card), style]}>
      <View style={styles.titleRow}>
        <InvoiceSvgIcon
          width={20}
          height={20}
          color={reskin(ReskinTypes.color, { color: SemanticColors.iconHighlight })}
        />
        <Text
          {...testIDForText(TEST_IDS.NEXTBILLCHARGE_LABEL_TITLE)}
          role="heading"
          style={[
            styles.title,
            reskin(ReskinTypes.font, {
              text: fontFamily,
              color: textStrong ? SemanticColors.textStrong : SemanticColors.textHighlight,
            }),
          ]}
        >
          {aemContent?.title || t('billsInfo')}
        </Text>
        {bill && (
          <View style={[styles.badge, reskin(ReskinTypes.bg, { color: SemanticColors.bgBrand })]}>
            <Text
              {...testIDForText(TEST_IDS.NEXTBILLCHARGE_LABEL_AMOUNT)}
              style={[styles.amount, reskin(ReskinTypes.font, looks.amount)]}
            >
              {formatAmount(bill.amount ?? 0)}
            </Text>
          </View>
        )}
      </View>
      {(bill || !isDutch) && (
        <View style={styles.dateRow}>
          <Text {...testIDForText(TEST_IDS.NEXTBILLCHARGE_LABEL_DURATION)} style={[styles.text, body]}>
            {bill && `${aemContent?.durationLabel || 'Date:'} ${formatUtcDay(bill.period, 'D, MMM YYYY')}`}
          </Text>
          {!isDutch && (
            <Text
              {...testIDForText(TEST_IDS.NEXTBILLCHARGE_LABEL_TOTALESTIMATED)}
              style={[styles.text, styles.note, reskin(ReskinTypes.font, looks.note)]}
            >
              {aemContent?.totalEstimatedLabel || 'Total Estimated'}
            </Text>
          )}
        </View>
      )}
      {showMonthlyCharges &&
        !isDutch &&
        charge(aemContent?.monthlyChargesLabel || 'Monthly charges:', amount)}
      {(showMoreDetails || (showAdditionalCharges && !isDutch)) && <HL style={styles.line} />}
      {showAdditionalCharges && !isDutch && (
        <>
          {charge(aemContent?.additionalChargesLabel || 'Additional charges:', billData?.additionalCharges)}
          {showMoreDetails && <HL style={styles.line} />}
        </>
      )}
      <PayByLinkButton
        paymentLink={paymentLink}
        content={aemContent?.payByLinkButton}
        variantSize="medium"
        accessibilityID={TEST_IDS.NEXTBILLCHARGE_BUTTON_PAY}
        containerStyle={styles.pay}
      />
      {showMoreDetails && canPayByLink(paymentLink, aemContent?.payByLinkButton) && (
        <HL style={styles.line} />
      )}
      {showMoreDetails && (
        <TextIconButton
          accessibilityID={TEST_IDS.DASHBOARD_NEXTBILL_TEXTBUTTON_MOREDETAILS}
          clickEvent={ScreenMap.BillDetailsScreen}
          onPress={() => onPressMoreDetails?.(aemContent?.buttonLink)}
          style={styles.more}
          textStyle={[styles.moreText, reskin(ReskinTypes.font, looks.link)]}
        >
          {aemContent?.buttonLabel || 'More Details'}
        </TextIconButton>
      )}
    </View>
  );
}

const { darkChambray, tuvoraChambray } = Theme.primaryColors;
const { grey1, white } = Theme.monochromeColors;

const styles = StyleSheet.create({
  card: {
    marginHorizontal: 20,
    marginBottom: 16,
    padding: 16,
    rowGap: 12,
    borderRadius: 12,
    backgroundColor: white,
  },
  titleRow: { flexDirection: 'row', alignItems: 'center', columnGap: 8 },
  title: { flex: 1, fontSize: 18, lineHeight: 24, color: tuvoraChambray, ...roboto('700') },
  badge: {
    paddingHorizontal: 10,
    paddingVertical: 4,
    borderRadius: scale(8),
    backgroundColor: tuvoraChambray,
  },
  amount: { fontSize: 18, lineHeight: 24, color: white, ...roboto('700') },
  dateRow: { flexDirection: 'row', justifyContent: 'space-between', columnGap: 12 },
  text: { flexShrink: 1, fontSize: 14, lineHeight: 20, color: darkChambray, ...roboto('400') },
  note: { textAlign: 'right', color: grey1 },
  charge: { fontSize: 14, lineHeight: 20, color: darkChambray, ...roboto('700') },
  line: { height: 1 },
  pay: { alignSelf: 'stretch' },
  more: { alignSelf: 'center', minHeight: 28 },
  moreText: { fontSize: 16, color: tuvoraChambray, ...roboto('700') },
});

const looks = {
  card: { color: SemanticColors.containerBg },
  amount: { text: TextStyles.largeBody, color: SemanticColors.textOnDark },
  body: { text: TextStyles.defaultBodyBase, color: SemanticColors.textBody },
  note: { text: TextStyles.defaultBodyBase, color: SemanticColors.textWeak },
  strong: { text: TextStyles.largeBody, color: SemanticColors.textStrong },
  link: { text: TextStyles.buttonBase, color: SemanticColors.textLink },
} as const;
