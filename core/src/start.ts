/** Joins the layers: fills the slots through which lower code reaches higher code. Imported once, by the app. */
import { selectedTab } from '@/common/slots';
import { legacyStore } from '@/gateway/store/legacyStore';

selectedTab.fill(() => legacyStore.getState().tabIndex);
