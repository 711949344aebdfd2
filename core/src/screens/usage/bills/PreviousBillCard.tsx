import { useTranslation } from 'react-i18next';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { formatAmount } from '@/common/format/prices';
import { isSafeAddress } from '@/common/links/url';
import { TextIconButton } from '@/components/buttons/TextIconButton';
import { TOUCH_SIZE, Touchable } from '@/components/buttons/Touchable';
import { DownloadSvgNotCut } from '@/components/icons/controls';
import { iconMapping } from '@/components/icons/iconMapping';
import { InfoIconSVG } from '@/components/icons/signs';
import { InvoiceSvgIcon } from '@/components/icons/things';
import { TEST_IDS } from '@/components/testIds';
import { Body } from '@/components/text/Body';
import { tones } from '@/components/text/tones';
import type { Bill } from '@/gateway/graphql/documents/dashboard';
import { moveTo, type Navigation } from '@/navigation/moveTo';
import { ScreenMap } from '@/navigation/routes';
import { SemanticColors } from '@/theme/designTokens';
import { COLORS, Theme } from '@/theme/palette';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';
import type { BillsContent, PreviousBillsBlock } from './billContent';
import { dayOfBill, invoiceFileName } from './billRules';
import { PayByLinkButton } from './PayByLinkButton';

/** The download of the usage in a bill's month. */
export interface MonthDownloadProps {
  showDownloadButton?: boolean;
  /** The customer has switched the usage history off. */
  downloadDisabled?: boolean;
  onPressDownload(bill: Bill): void;
  /** Asks why it is disabled. */
  onPressInfo(): void;
}

interface PreviousBillCardProps extends MonthDownloadProps {
  listItem: Bill;
  navigation: Navigation;
  previousBillsData?: PreviousBillsBlock;
  /** The page, whose title heads an opened invoice. */
  header?: BillsContent;
  style?: StyleProp<ViewStyle>;
}

/** One invoice: its day and amount, and the ways to pay it, to read it, and to see what was used. */
export function PreviousBillCard({
  listItem: bill,
  navigation,
  previousBillsData: texts = {},
  header,
  showDownloadButton,
  downloadDisabled,
  onPressDownload,
  onPressInfo,
  style,
}: PreviousBillCardProps) {
  const { t } = useTranslation();
  const reskin = useReskinStyle();
  const day = dayOfBill(bill);
  const date = `${texts.dateLabel || 'Date'}: ${day?.format(texts.dateFormat || 'DD.MM.YYYY') ?? ''} `;
  const { pdfUrl } = bill;
  const open = (item: string) =>
    moveTo(navigation, 'navigate', ScreenMap.PDFViewerScreen, {
      item,
      header: header?.data?.header?.title,
      fileName: invoiceFileName(bill),
    });

  return (
    <View role="group" aria-label={date} style={[styles.card, style]}>
      <View style={styles.columns}>
        <View style={styles.facts}>
          <Body size="small" tone="muted" testID={TEST_IDS.PREVIOUSBILL_LABEL_DATE}>
            {date}
          </Body>
          <View style={styles.amountRow}>
            <InvoiceSvgIcon
              width={20}
              height={20}
              color={reskin(ReskinTypes.color, { color: SemanticColors.iconHighlight })}
            />
            <Body bold tone="strong" testID={TEST_IDS.PREVIOUSBILL_LABEL_AMOUNT} style={styles.amount}>
              {formatAmount(bill.totalBillAmount ?? 0)}
            </Body>
          </View>
        </View>
        <View style={styles.actions}>
          <PayByLinkButton
            paymentLink={bill.paymentLink}
            content={texts.payByLinkButton}
            variantSize="small"
            accessibilityID={TEST_IDS.PREVIOUSBILLCHARGE_BUTTON_PAY}
          />
          {isSafeAddress(pdfUrl) && (
            <TextIconButton
              size={14}
              textColor={tones.strong.classic}
              renderRightIcon={iconMapping.iconNavNavyBlue}
              accessibilityID={TEST_IDS.PREVIOUSBILL_TEXTBUTTON_ITEM}
              clickEvent={ScreenMap.PDFViewerScreen}
              onPress={() => open(pdfUrl)}
              style={styles.link}
            >
              {texts.ctaButtonLabel || 'View bill'}
            </TextIconButton>
          )}
        </View>
      </View>
      {showDownloadButton && day && (
        <View style={styles.downloadRow}>
          <TextIconButton
            size={14}
            textColor={tones.strong.classic}
            renderLeftIcon={<DownloadSvgNotCut />}
            accessibilityID={TEST_IDS.PREVIOUSBILL_DOWNLOAD_BUTTON}
            disabled={downloadDisabled}
            onPress={() => onPressDownload(bill)}
            style={[styles.link, downloadDisabled && styles.dim]}
          >
            {texts.usageHistoryMenuButton?.label || t('Download')}
          </TextIconButton>
          {downloadDisabled && (
            <Touchable aria-label={t('moreInformation')} onPress={onPressInfo} style={styles.info}>
              <InfoIconSVG width={20} height={20} stroke={tones.strong.classic} />
            </Touchable>
          )}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { paddingHorizontal: 16, borderRadius: 12, backgroundColor: COLORS.tuvoraWhite },
  columns: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 14 },
  facts: { flex: 1, gap: 6 },
  amountRow: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  amount: { fontSize: 20, lineHeight: 26 },
  actions: { maxWidth: '55%', alignItems: 'flex-end' },
  link: { flexShrink: 1, minHeight: TOUCH_SIZE, gap: 4, paddingHorizontal: 0 },
  downloadRow: {
    flexDirection: 'row',
    paddingVertical: 2,
    borderTopWidth: 1,
    borderColor: Theme.monochromeColors.grey3,
  },
  dim: { opacity: 0.5 },
  info: { width: TOUCH_SIZE, height: TOUCH_SIZE, alignItems: 'center', justifyContent: 'center' },
});
