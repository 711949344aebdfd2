import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { escapeHtml } from '@/common/html/build';
import type { RootState } from '@/common/store/stateAccess';
import { HTMLTextComponent } from '@/components/html/HTMLTextComponent';
import { ImageSvgUri } from '@/components/images/ImageSvgUri';
import { FormPanel } from '@/components/layout/FormPanel';
import { Body } from '@/components/text/Body';
import { Heading } from '@/components/text/Heading';
import { getDynamicValues } from '@/content/contentTexts';
import type { ReplacementSimOrder } from '@/state/apiMinor/simReplacement';
import { COLORS } from '@/theme/palette';
import { Notice } from '../journey/Notice';
import type { OrderReplacementData } from '../journey/replacementData';

/** The reasons after which there is something to tell. */
const SimReplacementReason = { lost: 'lost/stolen', incompatible: 'incompatible' } as const;

interface OrderConfirmedBlock {
  title?: string;
  successIcon?: string;
  /** HTML; "{0}" stands for the e-mail address. */
  description?: string;
  address?: { title?: string };
  delivery?: { title?: string; message?: string };
  /** HTML; "{0}" stands for the number. */
  instructions?: { icon?: string; lost?: string; incompatible?: string };
}

/** What was ordered: a card with `currentShippingDetails`, or an eSIM with the other two. */
export interface ConfirmedOrder {
  currentShippingDetails?: ReplacementSimOrder;
  isEsim?: boolean;
  orderReplacementData?: OrderReplacementData;
}

function whatsNext({ instructions }: OrderConfirmedBlock, order: ConfirmedOrder) {
  const { isEsim, currentShippingDetails: posted } = order;
  const reason = isEsim ? SimReplacementReason.lost : posted?.simSwapDetails.reason;
  const number = isEsim ? order.orderReplacementData?.msisdn.name : posted?.customer.contactNo;
  const texts: Record<string, string | undefined> = {
    [SimReplacementReason.lost]: instructions?.lost,
    [SimReplacementReason.incompatible]: instructions?.incompatible,
  };
  return getDynamicValues(texts[reason ?? ''], [escapeHtml(number)]);
}

export function OrderConfirmSimSwape({
  texts = {},
  ...order
}: ConfirmedOrder & { texts?: OrderConfirmedBlock }) {
  const { t } = useTranslation();
  const email = useSelector(({ oldReducer }: RootState) => oldReducer.userDetails?.emailId);
  const { isEsim } = order;
  const { town, postcode, address1, address2 } = order.currentShippingDetails?.deliveryAddress ?? {};
  const street = [address1, address2].filter(Boolean).join(', ');
  const next = whatsNext(texts, order);
  const nextIcon = texts.instructions?.icon;
  return (
    <FormPanel style={styles.panel}>
      {isEsim && Boolean(texts.successIcon) && (
        <ImageSvgUri
          iconUri={texts.successIcon}
          mainViewStyle={styles.middle}
          imageStyle={styles.success}
          svgStyle={styles.success}
        />
      )}
      <Heading level={1} style={styles.centred}>
        {texts.title || t('newSimOrdered')}
      </Heading>
      {isEsim && Boolean(texts.description) && (
        <HTMLTextComponent
          isFlush
          text={getDynamicValues(texts.description, [escapeHtml(email)])}
          baseStyle={styles.centred}
        />
      )}
      {!isEsim && (
        <Section title={texts.address?.title}>{[town, postcode, street].filter(Boolean).join('\n')}</Section>
      )}
      {!isEsim && <Section title={texts.delivery?.title}>{texts.delivery?.message}</Section>}
      {Boolean(next || nextIcon) && (
        <>
          <View style={styles.separator} />
          <Notice tone="warning">
            <View style={styles.next}>
              {Boolean(nextIcon) && (
                <ImageSvgUri iconUri={nextIcon} imageStyle={styles.icon} svgStyle={styles.icon} />
              )}
              <View style={styles.fill}>
                <HTMLTextComponent isFlush text={next} />
              </View>
            </View>
          </Notice>
        </>
      )}
    </FormPanel>
  );
}

function Section({ title, children }: { title?: string; children: ReactNode }) {
  if (!children) return null;
  return (
    <View style={styles.section}>
      {Boolean(title) && <Heading level={3}>{title}</Heading>}
      <View style={styles.box}>
        <Body>{children}</Body>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { paddingVertical: 24 },
  middle: { alignItems: 'center' },
  centred: { textAlign: 'center' },
  success: { width: 44, height: 44 },
  section: { gap: 8 },
  box: { padding: 12, borderWidth: 1, borderRadius: 12, borderColor: COLORS.tuvoraGrey5 },
  separator: { height: 1, backgroundColor: COLORS.tuvoraGrey5 },
  next: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  icon: { width: 40, height: 40 },
  fill: { flex: 1 },
});
