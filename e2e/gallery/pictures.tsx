import * as pictures from '@/components/illustrations/pictures';
import { showGallery } from './gallery';

showGallery(
  'Pictures',
  Object.entries(pictures).map(([name, Picture]) => [name, () => <Picture />]),
);
