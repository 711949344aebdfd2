import { SheetProvider } from 'react-native-actions-sheet';
import { Config } from '@/common/config/config';
import { AppToasts } from '@/components/toasts/AppToasts';
import { GA4FAB } from '@/components/toasts/GA4FAB';
import { SnackBarHost } from '@/components/toasts/SnackBarHost';
import '@/components/sheets/globalActionSheets';

/** What any screen may show over all others, but none at the start: sheets by name, and messages. */
export const LaterHosts = () => (
  <>
    <SheetProvider />
    <SnackBarHost />
    <AppToasts />
    {Config.GA4Build ? <GA4FAB /> : null}
  </>
);
