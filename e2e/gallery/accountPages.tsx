import { CookiesUi } from '@/screens/profile/CookiesUi';
import { CustomiseUi } from '@/screens/profile/CustomiseUi';
import { TermCondition } from '@/screens/profile/TermCondition';
import { RegisterConfirmationScreen } from '@/screens/registration/RegisterConfirmationScreen';
import { showGallery } from './gallery';
import { onPhone } from './onPhone';

showGallery('Pages of the account that no menu opens', [
  ['The account is created', onPhone(RegisterConfirmationScreen, { email: 'alex@example.org' })],
  ['What the app uses data for', onPhone(CustomiseUi)],
  ['The choice of cookies', onPhone(CookiesUi)],
  ['The built-in terms', onPhone(TermCondition)],
]);
