import type { ScreenProps } from '@/navigation/moveTo';
import { PurchaseChooser } from './numbers/PurchaseChooser';
import { RenewalChooser } from './numbers/RenewalChooser';

/** Asks a customer with several numbers which of them a purchase or a renewal is for. */
export function SimListScreen(props: ScreenProps<'SimListScreen'>) {
  return props.route.params?.isRenewalFlow ? <RenewalChooser {...props} /> : <PurchaseChooser {...props} />;
}
