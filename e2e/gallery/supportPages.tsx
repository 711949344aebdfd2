import { CallSupportScreen } from '@/screens/support/contact/CallSupportScreen';
import { EmailSupportScreen } from '@/screens/support/contact/EmailSupportScreen';
import { tuvoraConnectedDetails } from '@/screens/support/web/tuvoraConnectedDetails';
import { showGallery } from './gallery';
import { onPhone } from './onPhone';

showGallery('Support pages that no link opens', [
  ['By phone', onPhone(CallSupportScreen)],
  ['By e-mail', onPhone(EmailSupportScreen)],
  [
    'A story',
    onPhone(tuvoraConnectedDetails, {
      url: '/en/tuv-connected/battery.html',
      image: '/content/dam/tuvora/pictures/city.png',
    }),
  ],
]);
