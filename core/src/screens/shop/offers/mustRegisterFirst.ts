import { Config } from '@/common/config/config';
import { FR } from '@/common/constants/countries';
import { getState } from '@/common/store/stateAccess';

/** Until a French SIM is registered, its time to do so may run out; then nothing can be bought for it. */
export function mustRegisterFirst(): boolean {
  const registration = getState().oldReducer.isLegalRegistered;
  return Config.countryCode === FR && registration?.daysLeft === 0 && !registration.isLegalRegistered;
}
