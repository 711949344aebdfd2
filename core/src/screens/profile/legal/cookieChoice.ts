import { LoginFlowIdentifier } from '@/common/enums/journeys';
import { inKeyValueStore } from '@/common/storage/stored';
import { dispatch } from '@/common/store/stateAccess';
import { updateCurrentFlow } from '@/gateway/store/oldActions';
import { goHome, type Navigation } from '@/navigation/moveTo';

/** What the customer allows beside the essentials. Phones hold `Perfomance` in this spelling. */
export interface CookieChoice {
  Perfomance: boolean;
  Personalisation: boolean;
}

/** It switches nothing: analytics and session capture go by the consent manager. */
export const keepCookieChoice = ({ Perfomance, Personalisation }: CookieChoice) =>
  inKeyValueStore.write('preferenceData', JSON.stringify({ Essential: true, Perfomance, Personalisation }));

export function leaveForDashboard(navigation: Navigation) {
  dispatch(updateCurrentFlow(LoginFlowIdentifier.DASHBOARD));
  goHome(navigation);
}
