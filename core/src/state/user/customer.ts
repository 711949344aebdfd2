import { Config } from '@/common/config/config';
import { NO_NUMBER } from '@/common/constants/markers';
import { UserPlanType, UserTypeIdentifier } from '@/common/enums/users';
import { dispatch, getState, type RootState } from '@/common/store/stateAccess';
import { isPrepaidType, planTypeOf } from '@/common/user/planType';
import { isUserLoggedIn, userHasAttachedMsisd } from '@/common/user/userState';
import type { SessionStatus } from '@/gateway/graphql/documents/session';
import { portInDetails, updateAddress, updateUser, updateUserPlanType } from '@/gateway/store/oldActions';
import type { UserDetails } from '@/gateway/store/oldState';

/** An account as a sign-in or the start of the app tells of it. A new one has no numbers yet. */
type Account = Pick<SessionStatus, 'email'> &
  Partial<Pick<SessionStatus, 'crmId' | 'msisdn' | 'enrollmentStatus' | 'showfor'>>;

type SessionRecord = RootState['apiUser']['userSession'];

const ofAccount = ['type', 'emailId', 'crmId', 'msisdns'] as const;

/** What stays of the record when another number is selected. */
const keptFields = {
  /** On the dashboard, which waits for the segments of the other number. */
  person: [...ofAccount, 'dateOfBirth', 'firstName', 'lastName'],
  /** Elsewhere they stay until it has its own: pages take a customer without any for a prepaid one. */
  segments: [...ofAccount, 'dateOfBirth', 'firstName', 'lastName', 'showfor'],
  /** For a purchase. Names are asked for anew. */
  account: [...ofAccount, 'showfor'],
} as const satisfies Record<string, readonly (keyof UserDetails)[]>;

const record = (): UserDetails => getState().oldReducer.userDetails ?? {};

const pick = (user: UserDetails, fields: readonly (keyof UserDetails)[]): UserDetails =>
  Object.fromEntries(fields.map((field) => [field, user[field]]));

const write = (user?: UserDetails) => {
  dispatch(updateUser(user));
};

/** Forgets who bought without signing in, and what they entered. */
export function clearAllTempUserDetails() {
  if (isUserLoggedIn()) return;
  dispatch(portInDetails());
  dispatch(updateAddress());
  write();
}

/** The record of an account without a number, with nothing in it that an order has asked for. */
const withoutNumber = ({ emailId, crmId }: UserDetails): UserDetails => ({
  type: UserTypeIdentifier.REGISTERED_USER,
  emailId,
  crmId,
  phone: NO_NUMBER,
  msisdns: [],
});

/**
 * Who uses the app. Nothing else writes this record: it is told here what happened. Screens read it with `useCustomer`.
 */
export const customer = {
  /** @param known What an order says beside the account. */
  signedIn(
    { email, crmId, msisdn, enrollmentStatus, showfor }: Account,
    known?: Pick<UserDetails, 'phone' | 'planType'>,
  ) {
    write({
      type: UserTypeIdentifier.REGISTERED_USER,
      emailId: email,
      crmId,
      phone: msisdn ? msisdn[0] : NO_NUMBER,
      msisdns: msisdn ?? [],
      enrollmentStatus,
      // Nobody has asked, or there are none.
      showfor: showfor === null ? [] : showfor,
      ...known,
    });
  },

  /**
   * The back end has said how the account is now. The selected number stays while the account has it, in countries
   * where there may be several. The answer's segments are those of the number that it was asked for, else of the first.
   *
   * @param forgetsBuyer Of an account without a number nothing stays that an order has asked for.
   */
  sessionRenewed({ data, payload }: SessionRecord, { forgetsBuyer = false } = {}) {
    const session = data.getSessionStatus;
    if (!session) return;
    const msisdns = session.msisdn ?? [];
    const [first] = msisdns;
    const current = record();
    // These went out with one payment, and must not go with the next.
    const { password, companyDetails, salutationText, dob, ...kept } = current;
    const isHeld = Config.msisdnCount > 1 && msisdns.some((msisdn) => msisdn === current.phone);
    const isOfOtherNumber = isHeld && (payload?.selectedMsisdn ?? first) !== current.phone;
    write({
      ...(first || !forgetsBuyer ? kept : {}),
      type: UserTypeIdentifier.REGISTERED_USER,
      emailId: session.email,
      crmId: session.crmId || current.crmId,
      enrollmentStatus: session.enrollmentStatus,
      msisdns,
      phone: isHeld ? current.phone : (first ?? NO_NUMBER),
      showfor: isOfOtherNumber ? current.showfor : (session.showfor ?? undefined),
    });
  },

  /** @param keeps What of the record holds for that number too. */
  numberSelected(phone: string, keeps: keyof typeof keptFields = 'person') {
    const { contracts } = getState().apiUser.userPostpaidStatus.data ?? {};
    // Until somebody knows, it is billed like the one that was selected before.
    const planType = contracts?.length ? planTypeOf(phone, contracts) : record().planType;
    write({ ...pick(record(), keptFields[keeps]), phone, planType });
  },

  /** Tells the rest of the app whether the selected number is prepaid. */
  billedAs(billingType: string | null | undefined) {
    dispatch(updateUserPlanType(isPrepaidType(billingType) ? UserPlanType.PREPAID : UserPlanType.POSTPAID));
  },

  biometricsEnrolled() {
    write({ ...record(), enrollmentStatus: 'enrolled' });
  },

  /**
   * An order has asked who buys. The record of a customer is also their session, so it takes their name and e-mail
   * alone; somebody without a session is who they say.
   */
  buyerEntered(buyer: UserDetails) {
    if (!isUserLoggedIn()) return write(buyer);
    const account = userHasAttachedMsisd() ? record() : withoutNumber(record());
    const { firstName, lastName, emailId = account.emailId } = buyer;
    write({ ...account, firstName, lastName, emailId });
  },

  /** What an order has asked has done its job. A customer with a number keeps their name. */
  buyerForgotten() {
    if (!isUserLoggedIn() || userHasAttachedMsisd()) return clearAllTempUserDetails();
    write(withoutNumber(record()));
    dispatch(updateAddress());
  },
};
