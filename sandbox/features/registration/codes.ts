import { deliver, takePosted } from '@sandbox/core/carts';
import { checkCode, sendCode } from '@sandbox/core/codes';
import type { Customer, PhoneNumber } from '@sandbox/core/customers';
import { type Call, type Feature, GatewayError, signedIn } from '@sandbox/core/feature';
import { findNumber, lineOf, ownLine, toMsisdn } from '@sandbox/core/lines';
import { walletOf } from '@sandbox/core/wallet';

/** A code of nothing but eights stands for one that has run out. The app knows that by the word "Expired". */
const refusalOf = (code: string, expired = 'OTP Expired') =>
  /^8+$/.test(code)
    ? new GatewayError(expired, { code: 'expired_otp' })
    : new GatewayError('Invalid OTP', { code: 'invalid_otp' });

/** A number as codes know it, whether it came with the calling code or without. */
const recipientOf = ({ world, country }: Call, msisdn: string) =>
  findNumber(world, msisdn)?.number.msisdn ?? toMsisdn(country, msisdn);

function checkNumber(call: Call, msisdn: string, code: string, expired?: string) {
  if (!checkCode(call.world, recipientOf(call, msisdn), code)) throw refusalOf(code, expired);
}

/** A number new to the account, with what was ordered for it. A SIM from a shop comes with some credit. */
function linkNumber({ world }: Call, customer: Customer, msisdn: string) {
  const posted = takePosted(world, customer);
  const contract = posted.find(
    ({ offer }) => offer?.type === 'BUNDLE' && offer.billing === 'POSTPAID',
  )?.offer;
  const number: PhoneNumber = {
    msisdn,
    billing: contract?.billing ?? 'PREPAID',
    plan: contract?.id,
    traits: ['new'],
  };
  if (!contract) number.traits.push('no-plan');
  if (posted.length) number.traits.push('no-credit');
  customer.numbers.push(number);
  const line = lineOf(world, msisdn);
  for (const bought of posted) if (line && bought.offer !== contract) deliver(world, line, bought);
  // The history is asked for by number.
  for (const order of walletOf(world, customer).orders) order.msisdn ??= msisdn;
}

const pukOf = (msisdn: string) => msisdn.slice(-8).split('').reverse().join('');

/** One-time codes by text message and e-mail, and what they open. */
export const codes: Feature = {
  schema: /* GraphQL */ `
    extend type Mutation {
      sendSMSOTP(msisdn: String!, channel: String!, country: String!, flow: String): String!
      verifyOTP(otpCode: String!, msisdn: String!, flow: String): CodeCheck!
      verifyOTPAndLinkMsisdn(otpCode: String!, msisdn: String!, channel: String!, country: String!): String!
      sendOTPToEmail(captcha: String, flow: String): CodeSent!
      sendEmailOTP(msisdn: String!, captcha: String!): CodeSent!
      verifyEmailOTP(otpCode: String!, msisdn: String, captcha: String): CodeCheck!
      verifyEmailOtpAndGetPuk(otpCode: String!, msisdn: String!): PukCode!
    }
    type CodeCheck {
      verified: Boolean!
      message: String
      isTuvoraNumber: Boolean
    }
    type CodeSent {
      message: String!
      email: String
    }
    type PukCode {
      pukCode: String!
      msisdn: String!
    }
  `,
  resolvers: {
    sendSMSOTP({ msisdn }: { msisdn: string }, call) {
      if (msisdn.replace(/\D/g, '').length < 8)
        throw new GatewayError('Please enter valid mobile number', { code: 'INVALID_MSISDN' });
      const line = lineOf(call.world, msisdn);
      if (line && !line.activatedOn)
        throw new GatewayError('Please activate your sim-card.', { code: 'INACTIVE_SIM' });
      sendCode(call.world, recipientOf(call, msisdn));
      return 'OTP sent successfully';
    },
    verifyOTP({ otpCode, msisdn }: { otpCode: string; msisdn: string }, call) {
      checkNumber(call, msisdn, otpCode);
      return {
        verified: true,
        message: 'OTP verified',
        isTuvoraNumber: Boolean(findNumber(call.world, msisdn)),
      };
    },
    verifyOTPAndLinkMsisdn({ otpCode, msisdn }: { otpCode: string; msisdn: string }, call) {
      const customer = signedIn(call);
      const owner = findNumber(call.world, msisdn);
      if (owner && owner.customer !== customer)
        throw new GatewayError('This number belongs to another account.', {
          code: 'CONFLICTING_CUSTOMER_FOUND',
          email: owner.customer.email.replace(/^(..).*@/, '$1*******@'),
        });
      // The page that links a number has no words of its own for it.
      checkNumber(call, msisdn, otpCode, 'This code has expired. Ask for a new one.');
      if (!owner) linkNumber(call, customer, recipientOf(call, msisdn));
      return 'MSISDN linked successfully';
    },
    sendOTPToEmail(_, call) {
      sendCode(call.world, signedIn(call).email);
      return { message: 'OTP sent successfully' };
    },
    sendEmailOTP(_, call) {
      const { email } = signedIn(call);
      sendCode(call.world, email);
      return { message: 'OTP sent successfully', email };
    },
    verifyEmailOTP({ otpCode }: { otpCode: string }, call) {
      if (!checkCode(call.world, signedIn(call).email, otpCode)) throw refusalOf(otpCode);
      return { verified: true, message: 'OTP verified' };
    },
    verifyEmailOtpAndGetPuk({ otpCode, msisdn }: { otpCode: string; msisdn: string }, call) {
      ownLine(call, msisdn);
      if (!checkCode(call.world, signedIn(call).email, otpCode)) throw refusalOf(otpCode);
      return { pukCode: pukOf(recipientOf(call, msisdn)), msisdn };
    },
  },
};
