import type { Country } from '@/common/constants/countries';
import { bindStore } from '@/common/store/stateAccess';
import type { Dynamic } from '@/common/types/dynamic';
import { enterCountry } from './countrySettings';

/** For tests of rules: the state that they read, and the country they run in. */
export function withState(state: Dynamic) {
  const actions: Dynamic[] = [];
  bindStore({
    getState: () => state,
    dispatch: (action) => actions.push(action),
    subscribe: () => () => {},
  });
  return actions;
}

export const withConfigJs = (data: Dynamic) => withState({ aemOffers: { configJs: { data } } });

export const inCountry = (country: Country) => enterCountry(country);
