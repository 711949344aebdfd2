import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { PDFType } from '@/common/constants/markers';
import { formatDateBill } from '@/common/dates/formatDates';
import { formatAmount } from '@/common/format/prices';
import { dashboardSnapshot } from '@/common/store/dashboard';
import { Button } from '@/components/buttons/Button';
import { Touchable } from '@/components/buttons/Touchable';
import { OutlineInfo } from '@/components/cards/OutlineInfo';
import { useDownloadPdf } from '@/components/documents/useDownloadPdf';
import { DownloadPDFSvg } from '@/components/icons/controls';
import { WarningIcon } from '@/components/icons/signs';
import { ImageSvgUri } from '@/components/images/ImageSvgUri';
import { TEST_IDS } from '@/components/testIds';
import { Body, type BodyProps } from '@/components/text/Body';
import { tones } from '@/components/text/tones';
import { useConfigJs } from '@/content/configJs';
import type { OrderHistoryEntry } from '@/gateway/graphql/documents/paying';
import { ScreenMap } from '@/navigation/routes';
import { COLORS } from '@/theme/palette';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';
import type { OrderHistoryBlock, OrderTexts } from './orderContent';
import { hasInvoice, isFreeSim, paymentModeOf, titleOf } from './orderEntries';
import type { Debt } from './repayment';

interface OrderCardProps {
  entry: OrderHistoryEntry;
  block: OrderHistoryBlock;
  debt: Debt;
  onRepay(): void;
}

const ALREADY_PAID =
  "If you've already made a payment, please allow some time for it to appear in your account.";

/** One order or payment: what it was, how it was paid, and what can still be done about it. */
export function OrderCard({ entry, block, debt, onRepay }: OrderCardProps) {
  const { t } = useTranslation();
  const hasWideTitle = useConfigJs((config) => config.appFeatureFlags?.enableMobileHeaderTextAdjustment);
  const alreadyPaid = useConfigJs((config) => config.dunning?.dunningRepaymentSuccessText);
  const plans = useSelector(dashboardSnapshot)?.plans;
  const offerId = plans?.find(({ name }) => name === entry.productName)?.offerId;
  const texts = block.frmFields ?? {};
  const title = titleOf(entry, texts);
  const widths = hasWideTitle ? wideTitle : narrowTitle;

  return (
    <View
      role="group"
      aria-label={title}
      testID={`${entry.orderId ?? ''}${offerId ?? entry.productName ?? ''}`}
      style={styles.card}
    >
      <View style={styles.top}>
        {texts.orderIcon ? (
          <View style={styles.iconPlace}>
            <ImageSvgUri iconUri={texts.orderIcon} imageStyle={styles.icon} svgStyle={styles.icon} />
          </View>
        ) : null}
        <View style={styles.texts}>
          <View style={styles.line}>
            <Body bold tone="strong" testID={TEST_IDS.ORDERHISTORY_LABEL_PRODUCTNAME} style={widths.title}>
              {title}
            </Body>
            <Body bold tone="strong" testID={TEST_IDS.ORDERHISTORY_LABEL_AMOUNT} style={widths.amount}>
              {formatAmount(entry.amount, entry.currency)}
            </Body>
          </View>
          <Body size="tiny" tone="muted" testID={TEST_IDS.ORDERHISTORY_LABEL_CREATEDDATE} style={styles.date}>
            {formatDateBill(entry.createdOn, 'DD MMM, YYYY HH:mma')}
          </Body>
          {!isFreeSim(entry) && (
            <Line
              label={texts.paymentModeLabel || t('paymentMode')}
              testID={TEST_IDS.ORDERHISTORY_LABEL_PAYMENTMODE}
            >
              <Value testID={TEST_IDS.ORDERHISTORY_LABEL_PAYMENTMETHOD}>{paymentModeOf(entry, texts)}</Value>
            </Line>
          )}
          <Line
            label={texts.referenceNoLabel || t('referenceNumber')}
            testID={TEST_IDS.ORDERHISTORY_LABEL_REFNO}
          >
            <Value selectable testID={TEST_IDS.ORDERHISTORY_LABEL_ORDERID}>
              {entry.orderId}
            </Value>
          </Line>
          <Line label={texts.orderStatusLabel || t('Order')} testID={TEST_IDS.ORDERHISTORY_LABEL_ORDER}>
            <Value
              numberOfLines={1}
              tone={entry.success ? 'success' : 'error'}
              testID={TEST_IDS.ORDERHISTORY_LABEL_STATUS}
            >
              {entry.success ? texts.orderStatusSuccessMsg : texts.orderStatusErrorMsg}
            </Value>
          </Line>
          {debt.isChargedBack && (
            <Line
              label={texts.chargebackLabel || 'Chargeback'}
              testID={TEST_IDS.ORDERHISTORY_LABEL_CHARGEBACK}
            >
              <Value testID={TEST_IDS.ORDERHISTORY_LABEL_AMOUNT2}>{formatAmount(entry.amount)}</Value>
            </Line>
          )}
          {hasInvoice(entry) && <Invoice entry={entry} texts={texts} />}
        </View>
      </View>
      {debt.isRepaid && (
        <OutlineInfo
          icon={<WarningIcon />}
          text={alreadyPaid || ALREADY_PAID}
          accessibilityID={TEST_IDS.DUNNING_PAYMENT_OUTLINE}
        />
      )}
      {debt.canRepay && (
        <Button
          capitalize
          accessibilityID={TEST_IDS.ORDERHISTORY_BUTTON_REPAY}
          clickEvent={ScreenMap.PaymentsScreen}
          onPress={onRepay}
        >
          {block.buttonLabel || 'Repay'}
        </Button>
      )}
    </View>
  );
}

const Line = ({ label, testID, children }: { label: string; testID: string; children: ReactNode }) => (
  <View style={styles.line}>
    <Body size="small" tone="muted" testID={testID} style={styles.label}>
      {label}
    </Body>
    {children}
  </View>
);

const Value = (props: BodyProps) => <Body size="small" {...props} style={styles.value} />;

function Invoice({ entry, texts }: { entry: OrderHistoryEntry; texts: OrderTexts }) {
  const { t } = useTranslation();
  const reskin = useReskinStyle();
  const tooManyRequests = useConfigJs((config) => config.tooManyRequestsErrorMessage);
  const { isLoading, permissionCheckDownloadPdf } = useDownloadPdf(
    PDFType.OrderHistory,
    '',
    texts.downloadHistoryErrorMessage || 'Download History error Message',
    entry.invoiceNumber ?? '',
    entry.merchantReference ?? '',
    tooManyRequests,
  );
  const label = texts.orderInvoiceLabel || t('Invoice');
  const action = texts.orderInvoiceDownloadLabel || t('Download');
  const color = reskin(ReskinTypes.color, { color: tones.link.refreshed, old: tones.link.classic });
  return (
    <Line label={label} testID={TEST_IDS.ORDERHISTORY_LABEL_INVOICE}>
      <Touchable
        aria-label={`${action}: ${label} ${entry.orderId ?? ''}`}
        testID={TEST_IDS.ORDERHISTORY_LABEL_DOWNLOAD}
        disabled={isLoading}
        hitSlop={{ top: 10, bottom: 10, left: 10, right: 20 }}
        onPress={() => permissionCheckDownloadPdf()}
        style={styles.download}
      >
        <Body size="small" tone="link" style={styles.underlined}>
          {action}
        </Body>
        {isLoading ? (
          <ActivityIndicator aria-hidden color={color} style={styles.spinner} />
        ) : (
          <DownloadPDFSvg width={15} height={15} color={color} />
        )}
      </Touchable>
    </Line>
  );
}

const wideTitle = StyleSheet.create({
  title: { flex: 1, minWidth: '60%' },
  amount: { maxWidth: '35%', textAlign: 'right' },
});

const narrowTitle = StyleSheet.create({
  title: { width: '35%' },
  amount: { width: '60%', textAlign: 'right' },
});

const styles = StyleSheet.create({
  card: { gap: 16, marginBottom: 12, padding: 16, borderRadius: 12, backgroundColor: COLORS.tuvoraWhite },
  top: { flexDirection: 'row', gap: 12 },
  iconPlace: { width: 20, paddingTop: 1 },
  icon: { width: 20, height: 20 },
  texts: { flex: 1, gap: 6 },
  date: { marginTop: -4, marginBottom: 4 },
  line: { flexDirection: 'row', justifyContent: 'space-between', gap: 12 },
  label: { flexShrink: 1 },
  value: { flexShrink: 1, textAlign: 'right' },
  download: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  underlined: { textDecorationLine: 'underline' },
  spinner: { width: 15, height: 15 },
});
