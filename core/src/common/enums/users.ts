/** How a customer came in: the `type` of the user record. */
export const UserTypeIdentifier = {
  GUEST: 'guest',
  REGISTERED_USER: 'registeredUser',
  NEW_USER: 'newUser',
  REGISTERED: 'Registered',
} as const;

/** How a customer is billed. */
export const UserPlanType = {
  PREPAID: 'prepaid',
  POSTPAID: 'postpaid',
} as const;

/** The segment of a number whose contract is signed, and hasn't begun yet. */
export const PENDING_CONTRACT = 'pending_postpaid';

/** Whom the retention block of the dashboard is for. */
export const UserConnectionType = {
  twentyfourMonths: 'postpaidTwentyFourMonths',
  oneMonth: 'postpaidOneMonth',
} as const;

export const RetentionStatus = {
  eligible: 'eligible',
  active: 'active',
} as const;

export const PostpaidSimStatus = {
  ACTIVE: 'active',
  DUNNING: 'dunning',
  INACTIVE: 'inactive',
} as const;
