import { toast } from '@/platform/screen/toast';

interface DebugToastRecord {
  eventName: string;
  message: string;
}

const PAUSE = 300;

let queue: DebugToastRecord[] = [];
let isShowing = false;
let shouldShow = true;

/** Analytics test builds show testers each event as a toast: one at a time, each until it is closed. */
export const GA4ToastManager = {
  add(eventName: string, message: string): void {
    if (!shouldShow) return;
    queue.push({ eventName, message });
    GA4ToastManager.processQueue();
  },

  /** Without a value, turns it round. What waits already is shown all the same. */
  toggleShouldShow(value?: boolean | null): void {
    shouldShow = value ?? !shouldShow;
  },

  canShow: (): boolean => shouldShow,

  processQueue(): void {
    const [next, ...rest] = queue;
    if (isShowing || !next) return;
    queue = rest;
    isShowing = true;
    toast.show({
      type: 'tuvoraToast',
      text1: next.eventName,
      props: { description: next.message },
      position: 'top',
      autoHide: false,
      onHide() {
        isShowing = false;
        setTimeout(GA4ToastManager.processQueue, PAUSE);
      },
    });
  },
};
