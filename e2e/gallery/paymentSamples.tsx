import { Config } from '@/common/config/config';
import { changeLanguage } from '@/common/locales/language';
import { AddPayPal } from '@/screens/payments/samples/AddPayPal';
import { PaymentMethod } from '@/screens/payments/samples/PaymentMethod';
import { PaymentWithCard } from '@/screens/payments/samples/PaymentWithCard';
import {
  PaymentRedirectionNote,
  PayWithPaypal,
  PayWithPaypalSuccessful,
} from '@/screens/payments/samples/payPalSteps';
import { SavedCard } from '@/screens/payments/samples/SavedCard';
import { showGallery } from './gallery';
import { onPhone } from './onPhone';

async function show() {
  Config.countryCode = 'GB';
  await changeLanguage('en');
  showGallery('Payment screens with sample data', [
    ['The choice of a method', onPhone(PaymentMethod)],
    ['Saved cards', onPhone(SavedCard)],
    ['A new card', onPhone(PaymentWithCard)],
    ['PayPal', onPhone(PayWithPaypal)],
    ['On the way to PayPal', onPhone(PaymentRedirectionNote)],
    ['Paid with PayPal', onPhone(PayWithPaypalSuccessful)],
    ['Adding PayPal', onPhone(AddPayPal)],
  ]);
}
void show();
