import type { ReactElement } from 'react';
import {
  CarteBancaireSvg,
  IdealSvg,
  KlarnaPaynowSvg,
  MCSvg,
  PayPalMark,
  SepaMark,
} from '@/components/icons/payments';

export const ICON_KEY_IDEAL = 'ideal';
export const ICON_KEY_PAYPAL = 'paypal';
export const ICON_KEY_SEPA_NEW = 'sepadirectdebitnew';

/** The marks that come in any size, by the type of their method. `iconMapping` has the others. */
export function icons(height: number, width: number): Partial<Record<string, ReactElement>> {
  const size = { height, width };
  return {
    [ICON_KEY_IDEAL]: <IdealSvg {...size} />,
    [ICON_KEY_PAYPAL]: <PayPalMark {...size} />,
    [ICON_KEY_SEPA_NEW]: <SepaMark {...size} />,
    sepadirectdebit: <SepaMark {...size} />,
    mc: <MCSvg {...size} />,
    cartebancaire: <CarteBancaireSvg {...size} />,
    klarna_paynow: <KlarnaPaynowSvg {...size} />,
  };
}
