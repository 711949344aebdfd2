import { Config } from '@/common/config/config';
import { NL } from '@/common/constants/countries';
import { NO_NUMBER } from '@/common/constants/markers';
import { UserTypeIdentifier } from '@/common/enums/users';
import { getState } from '@/common/store/stateAccess';

const user = () => getState().oldReducer?.userDetails;

export const isUserLoggedIn = (): boolean => user()?.type === UserTypeIdentifier.REGISTERED_USER;

/** Whether somebody buys without an account. */
export const isGuestUser = (): boolean => user()?.type === UserTypeIdentifier.GUEST;

export const userHasAttachedMsisd = (): boolean => user()?.phone !== NO_NUMBER;

/** Whether the customer is signed in, and has a number. */
export const customerHasNumber = (): boolean => isUserLoggedIn() && userHasAttachedMsisd();

/** An account goes by its id: an e-mail address may be typed in many ways. Nothing stands for whoever has none. */
const accountNow = () => (isUserLoggedIn() ? (user()?.crmId ?? '') : undefined);

let isLeaving = false;

/** From the press on "Log out" a customer is no longer here, though the store holds them until they are off the phone. */
export function customerLeaves(leaves = true) {
  isLeaving = leaves;
}

export const isCustomerLeaving = () => isLeaving;

/**
 * Notes who begins something that takes a while, and answers whether they are still here. What comes of it is not for
 * whoever has signed in meanwhile, unless into the account that it has `opened`.
 *
 *     const isStillHere = noteCustomer();
 */
export function noteCustomer(): (opened?: string) => boolean {
  const account = accountNow();
  return (opened) => !isLeaving && (accountNow() === account || (Boolean(opened) && accountNow() === opened));
}

export const isUserHasMultipleSims = (): boolean => (user()?.msisdns?.length ?? 0) > 1;

export const isNlUser = (): boolean => Config.countryCode === NL;

/** A buyer's record holds the password of the account to come. Route parameters must not. */
export const withoutPassword = <User extends { password?: string }>({ password: _, ...shareable }: User) =>
  shareable;
