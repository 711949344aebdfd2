import { APP_CONSTANTS } from '@/common/constants/appValues';
import { isUrl } from './url';

/** Whether an address lies in the customers' community, which may have several hosts. */
export function liesInCommunity(address = ''): boolean {
  const domain = APP_CONSTANTS.sogDomain.replace(/^\./, '');
  if (!domain || !isUrl(address)) return false;
  try {
    return `.${new URL(address).hostname}`.endsWith(`.${domain}`);
  } catch {
    return false;
  }
}
