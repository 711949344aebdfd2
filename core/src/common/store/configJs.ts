import type { ConfigJs } from '@/common/types/configJs';
import { getState } from './stateAccess';

/** The settings that the country's content gives, as they are now; an empty record before they are here. */
export const getConfigJs = (): ConfigJs => getState().aemOffers?.configJs?.data ?? {};
