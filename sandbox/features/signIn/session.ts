/*
 * Answers the sandbox's sign-in, session and guest queries and remembers failed sign-ins. A
 * sign-in passes the captcha check, the account's state and the password in that order, then
 * openSession clears the failures, stores the session and returns the account's data. The failures
 * live in the world's 'doubts' part, which signIn, demandCaptcha, openSession and
 * getUserBlockStatus share. Once there is a session, getSessionStatus reads the customer through
 * signedIn and adds the segments of one line; logout sets the session to null.
 */
import type { Customer } from '@sandbox/core/customers';
import { newToken } from '@sandbox/core/devices';
import { type Call, type Feature, GatewayError, signedIn } from '@sandbox/core/feature';
import { findNumber, lineOf } from '@sandbox/core/lines';
import { defaultMethodOf, walletOf } from '@sandbox/core/wallet';
import type { World } from '@sandbox/core/world';
import type { SessionStatus, SignedInAccount } from '@/gateway/graphql/documents/session';
import { retentionOf } from '../contracts/contracts';

const WRONG_PASSWORDS_BEFORE_CAPTCHA = 3;

/** Whether this browser profile has to solve a captcha before its next try. */
const doubts = (world: World) => world.part('doubts', () => ({ wrongPasswords: 0, captcha: false }));

/**
 * Builds a new error for each throw. Its code is lower case, unlike the other codes here, so
 * compare it exactly.
 */
const captchaNeeded = () => new GatewayError('Empty captcha', { code: 'captcha_required' });

/** A doubted browser profile gets nowhere without a solved captcha. */
export function demandCaptcha(world: World, captcha: string | undefined) {
  if (!captcha && doubts(world).captcha) throw captchaNeeded();
}

/**
 * An empty list becomes null, which the schema allows for msisdn. getSessionStatus relies on this
 * with its optional lookup of the first number.
 */
const numbersOf = ({ numbers }: Customer) => (numbers.length ? numbers.map(({ msisdn }) => msisdn) : null);

const enrollmentOf = ({ biometricsEnrolled }: Customer) =>
  biometricsEnrolled ? ('enrolled' as const) : ('not_enrolled' as const);

/** Opens the session of a customer who has proved who it is. */
export function openSession({ world, setSession }: Call, customer: Customer): SignedInAccount {
  // Both fields are cleared together. A count left at 2 would bring the captcha back after a
  // single new mistake.
  Object.assign(doubts(world), { wrongPasswords: 0, captcha: false });
  setSession(world.openSession(customer));
  return {
    crmId: customer.crmId,
    email: customer.email,
    msisdn: numbersOf(customer),
    country: customer.country,
    enrollmentStatus: enrollmentOf(customer),
    jwtToken: newToken(world, customer.crmId),
  };
}

function signIn({ email, password, captcha }: Record<string, string>, call: Call) {
  const { world } = call;
  const doubt = doubts(world);
  const customer = world.customerByEmail(email);
  // Comes before the password check, so a try without a captcha never adds to the count. An empty
  // string counts as no captcha.
  if (!captcha && (doubt.captcha || customer?.signIn === 'captcha')) {
    // Makes the demand stick to the browser profile, so demandCaptcha and getUserBlockStatus
    // refuse from now on too.
    doubt.captcha = true;
    throw captchaNeeded();
  }
  if (customer?.signIn === 'blocked')
    throw new GatewayError('This account is blocked.', { code: 'ACCOUNT_LOCKED' });
  if (customer?.signIn === 'password-reset-required')
    throw new GatewayError('Password Reset Required', { code: 'PASSWORD_RESET_REQUIRED' });
  // An unknown address and a wrong password share one branch: both count, and both give the same
  // error.
  if (!customer || customer.password !== password) {
    doubt.wrongPasswords += 1;
    // With a limit of 3, the first and second mistakes give false and the third gives true. The
    // third try still gets the password error; the next one without a captcha gets the captcha
    // error.
    doubt.captcha = doubt.wrongPasswords >= WRONG_PASSWORDS_BEFORE_CAPTCHA;
    throw new GatewayError('The e-mail address or the password is not right.', {
      code: 'INVALID_USERNAME_OR_PASSWORD',
    });
  }
  return { ...openSession(call, customer), deviceToken: null };
}

/** Segments that content pages choose their blocks by. */
function segmentsOf({ world }: Call, customer: Customer, msisdn: string | undefined): string[] {
  const line = lineOf(world, msisdn);
  // Without a line there is no contract to look at, so this segment stands alone.
  if (!line) return ['no_number'];
  const { status, current } = retentionOf(line);
  const months = current?.durationInMonths;
  // A postpaid line eligible with 1 month left yields postpaid_retention_1_month, and with 3
  // months postpaid_retention_3_months, each next to the general postpaid_retention.
  return [
    line.contract ? 'postpaid' : 'prepaid',
    ...(line.comingContract ? ['pending_postpaid'] : []),
    ...(defaultMethodOf(walletOf(world, customer)) ? [] : ['no_payment_method']),
    ...(status === 'eligible'
      ? ['postpaid_retention', `postpaid_retention_${months}_month${months === 1 ? '' : 's'}`]
      : []),
  ];
}

/** Signing in and out. */
export const session: Feature = {
  schema: /* GraphQL */ `
    extend type Query {
      authenticateUserSPS(
        email: String
        password: String
        localAuthentication: Boolean
        deviceToken: String
        biometricDeviceId: String!
        captcha: String!
        channel: String!
      ): SignedInAccount!
      getUserBlockStatus: UserBlockStatus!
      getSessionStatus(selectedMsisdn: String): SessionStatus!
      logout(channel: String!, country: String!): Boolean!
      validateGuestLogin(msisdn: String!, country: String!): String!
      getCustomerProfile(msisdn: String!, country: String): CustomerProfile!
    }
    type SignedInAccount {
      crmId: String!
      email: String!
      msisdn: [String!]
      deviceToken: String
      country: String!
      enrollmentStatus: String!
      jwtToken: String!
    }
    type UserBlockStatus {
      captchaRequired: Boolean!
    }
    type SessionStatus {
      email: String!
      crmId: String!
      msisdn: [String!]
      showfor: [String!]
      enrollmentStatus: String!
    }
    type CustomerProfile {
      message: String
      country: String
    }
  `,
  resolvers: {
    authenticateUserSPS: signIn,
    getUserBlockStatus(_, { world }) {
      // A captcha demand is reported as an error, so a normal answer carries false.
      if (doubts(world).captcha) throw captchaNeeded();
      return { captchaRequired: false };
    },
    getSessionStatus(args: { selectedMsisdn?: string }, call): SessionStatus {
      const customer = signedIn(call);
      const msisdn = numbersOf(customer);
      return {
        email: customer.email,
        crmId: customer.crmId,
        msisdn,
        showfor: segmentsOf(call, customer, args.selectedMsisdn ?? msisdn?.[0]),
        enrollmentStatus: enrollmentOf(customer),
      };
    },
    logout(_, { setSession }) {
      setSession(null);
      return true;
    },
    validateGuestLogin({ msisdn }: { msisdn: string }, { world }) {
      if (findNumber(world, msisdn)) return `${msisdn} is a valid Tuvora number.`;
      throw new GatewayError('This is not a Tuvora number.', { code: 'INVALID_MSISDN' });
    },
    getCustomerProfile({ msisdn }: { msisdn: string }, { world }) {
      // Unlike validateGuestLogin, an unknown number is no error here: the message says so and the
      // country is null.
      const customer = findNumber(world, msisdn)?.customer;
      return { message: customer ? 'Found' : 'Not found', country: customer?.country ?? null };
    },
  },
};
