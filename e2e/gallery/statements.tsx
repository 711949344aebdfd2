import { StatementsScreen } from '@/screens/usage/bills/StatementsScreen';
import { showGallery } from './gallery';
import { onPhone } from './onPhone';

showGallery('Statements', [['The request form, which no menu leads to', onPhone(StatementsScreen)]]);
