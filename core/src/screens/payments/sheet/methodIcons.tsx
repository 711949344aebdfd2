import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { Config } from '@/common/config/config';
import { countryTable } from '@/common/config/countryTable';
import { PaymentType } from '@/common/enums/payments';
import { getPaymentMethodData } from '@/common/purchase/methodDisplay';
import { iconMapping } from '@/components/icons/iconMapping';
import {
  AmexSvg,
  ApplePaySvg,
  BankTransferDESvg,
  BlikSvg,
  CarteBancaireSvg,
  CreditCardSvg,
  DankortSvg,
  ElvSvg,
  GiroPaySvg,
  IdealSvg,
  KlarnaPaynowSvg,
  MaestroSvg,
  MCSvg,
  OnlineBankingPLSvg,
  PaySafeCard,
  SepaMark,
  SofortSvg,
  VisaSvg,
} from '@/components/icons/payments';

const square = { width: 33, height: 33 };

const methodIcons: Partial<Record<string, ReactElement>> = {
  [PaymentType.CREDIT]: <CreditCardSvg {...square} />,
  [PaymentType.SEPA]: <SepaMark width={33} height={20} />,
  [PaymentType.GIROPAY]: <GiroPaySvg {...square} />,
  [PaymentType.SOFORT]: <SofortSvg {...square} />,
  [PaymentType.BANKTRANSFERDE]: <BankTransferDESvg {...square} />,
  [PaymentType.LASTSCHRIFT]: <ElvSvg {...square} />,
  [PaymentType.PAYSAFECARD]: <PaySafeCard {...square} />,
  [PaymentType.IDEAL]: <IdealSvg />,
  [PaymentType.BLIK]: <BlikSvg {...square} />,
  [PaymentType.ONLINEBANKINGPL]: <OnlineBankingPLSvg {...square} />,
  [PaymentType.KLARNA_PAYNOW]: <KlarnaPaynowSvg {...square} />,
  [PaymentType.APPLE_PAY]: <ApplePaySvg {...square} />,
};

/** The drawing that `iconMapping` has under a name, if any. */
export function namedIcon(name: string): ReactElement | undefined {
  const entry: unknown = Object.hasOwn(iconMapping, name) && iconMapping[name as keyof typeof iconMapping];
  if (!entry || typeof entry !== 'object') return undefined;
  return ('icon' in entry ? entry.icon : entry) as ReactElement;
}

/** A method without an icon keeps its room, so that the labels stand in line. */
export function MethodIcon({ type }: { type: string }) {
  return (
    <View style={styles.icon}>{namedIcon(getPaymentMethodData(type)?.img ?? '') ?? methodIcons[type]}</View>
  );
}

/** The mark of a card's brand, such as "visa". */
export function BrandMark({ brand }: { brand: string }) {
  return (
    <View testID={`${brand}-icon`} style={styles.icon}>
      {namedIcon(brand)}
    </View>
  );
}

/** A mark with its width and height. */
type BrandOnStrip = [typeof VisaSvg, number, number];

const visa: BrandOnStrip = [VisaSvg, 20, 20];
const masterCard: BrandOnStrip = [MCSvg, 20, 20];
const amex: BrandOnStrip = [AmexSvg, 29, 19];
const elsewhere: BrandOnStrip[] = [masterCard, visa, amex, [MaestroSvg, 20, 20]];

const brandsOf = countryTable<BrandOnStrip[], BrandOnStrip[]>(
  {
    GB: [visa, masterCard, amex],
    DE: [visa, masterCard, amex],
    FR: [[CarteBancaireSvg, 20, 20], visa, masterCard, amex],
    // Five have to stand beside the name.
    DK: [masterCard, visa, [DankortSvg, 20, 20], [AmexSvg, 20, 13], [MaestroSvg, 20, 20]],
    NL: elsewhere,
  },
  elsewhere,
);

/** The cards that the country takes. The marks bring their own frames. */
export function CardBrandStrip() {
  return (
    <View style={styles.strip}>
      {brandsOf(Config.countryCode).map(([Brand, width, height], place) => (
        <Brand key={place} width={width} height={height} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  icon: { width: 40, height: 33, alignItems: 'center', justifyContent: 'center' },
  strip: { flexDirection: 'row', alignItems: 'center', gap: 3 },
});
