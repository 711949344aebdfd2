import { useEffect, useSyncExternalStore } from 'react';
import { navigationRef, rememberPage } from '@/navigation/navigationRef';
import { ToastHost } from '@/platform/screen/ToastHost';
import { toast } from '@/platform/screen/toast';
import { toastConfig } from './toastConfig';

/** A page that was about to open when the toast came has opened by then, in milliseconds. */
const UNTIL_READ = 1000;

/** Draws the toasts, above every screen. A toast goes with the page that it is read on. */
export function AppToasts() {
  const shown = useSyncExternalStore(toast.watch, toast.current);
  // Those for testers stay until they are closed.
  const isOfPage = shown && shown.autoHide !== false;
  useEffect(() => {
    if (!isOfPage) return;
    let isPageOpen = () => true;
    const timer = setTimeout(() => {
      isPageOpen = rememberPage();
    }, UNTIL_READ);
    const stopWatching = navigationRef.addListener('state', () => {
      if (!isPageOpen()) toast.hide();
    });
    return () => {
      clearTimeout(timer);
      stopWatching();
    };
  }, [shown]);
  return <ToastHost config={toastConfig} />;
}
