import { CallSupportScreen } from '@/screens/support/CallSupportScreen';
import { EmailSupportScreen } from '@/screens/support/EmailSupportScreen';
import { showGallery } from './gallery';
import { onPhone } from './onPhone';

showGallery('Support pages that no link opens', [
  ['By phone', onPhone(CallSupportScreen)],
  ['By e-mail', onPhone(EmailSupportScreen)],
]);
