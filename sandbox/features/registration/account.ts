/*
 * Registers customers and lets them confirm a code, reset a forgotten password or change a known
 * one. Registration stores the customer, opens a session and sends a code to the e-mail address,
 * which validateOTP then checks. A reset takes two calls: sendSMSResetPin sends a code under a
 * name made from the customer id, and resetPassword must find the same customer to check it. Both
 * parts share customerToReset and resetRecipient for that reason.
 */
import { checkCode, isCode, sendCode, tell } from '@sandbox/core/codes';
import type { Country, Customer } from '@sandbox/core/customers';
import { newToken } from '@sandbox/core/devices';
import { type Call, type Feature, GatewayError, signedIn } from '@sandbox/core/feature';
import { findNumber } from '@sandbox/core/lines';
import { newCustomer } from '@sandbox/core/newCustomer';
import { spendToken } from '../services/invisibleCaptcha';
import { demandCaptcha } from '../signIn/session';

const invalidCode = () => new GatewayError('Invalid OTP', { code: 'invalid_otp' });

/** Who asks for a new password: known by the number, or by the e-mail address. */
function customerToReset(call: Call, { msisdn, email }: { msisdn?: string; email?: string }): Customer {
  // The number goes first and the address is the fallback. If the number belongs to one customer
  // and the address to another, the owner of the number is taken.
  const customer = findNumber(call.world, msisdn)?.customer ?? call.world.customerByEmail(email);
  if (!customer) throw new GatewayError('We don’t know this customer.', { code: 'CUSTOMER_NOT_FOUND' });
  return customer;
}

/**
 * Gives reset codes a recipient of their own, apart from codes sent to the e-mail address. For the
 * id 17 it is "password reset of 17", and sending and checking must both use it.
 */
const resetRecipient = ({ crmId }: Customer) => `password reset of ${crmId}`;

/** New accounts, and forgotten or changed passwords. */
export const account: Feature = {
  schema: /* GraphQL */ `
    enum NotificationType {
      MOBILE_NUMBER
      EMAIL_ADDRESS
    }
    extend type Query {
      validateEmailSPS(email: String!, captchaIntegration: String, captcha: String, channel: String!): String!
    }
    extend type Mutation {
      registerUserSPS(
        email: String!
        password: String!
        captcha: String!
        channel: String!
        country: String!
      ): NewAccount!
      validateOTP(otpCode: String!): String!
      resendOTP(email: String!): String!
      sendSMSResetPin(
        msisdn: String!
        email: String
        notificationType: NotificationType!
        captcha: String!
        channel: String!
        country: String!
      ): String!
      resetPassword(
        email: String!
        resetPin: String!
        newPassword: String!
        notificationType: NotificationType!
        msisdn: String!
        channel: String!
        captcha: String!
      ): Boolean!
      changePassword(channel: String!, oldPassword: String!, newPassword: String!): Boolean!
    }
    type NewAccount {
      crmId: String!
      jwtToken: String!
    }
  `,
  resolvers: {
    validateEmailSPS({ email, captcha }: { email: string; captcha?: string | null }, { world }) {
      spendToken(world, captcha);
      return world.customerByEmail(email) ? 'Customer already exists' : 'Customer does not exist';
    },

    registerUserSPS({ email, password, country, captcha }: Record<string, string>, { world, setSession }) {
      // Stands ahead of the lookup and of everything that changes the world.
      demandCaptcha(world, captcha);
      if (world.customerByEmail(email))
        throw new GatewayError('Customer already exists', { code: 'CUSTOMER_ALREADY_EXISTS' });
      // The password and about follow the spread, so they replace whatever newCustomer set under
      // these names.
      const customer: Customer = {
        ...newCustomer(world, email ?? '', country as Country),
        password: password ?? '',
        about: 'Registered in the app',
      };
      world.customers.push(customer);
      // The new customer is signed in at once, before the code sent below is confirmed.
      setSession(world.openSession(customer));
      sendCode(world, customer.email);
      return { crmId: customer.crmId, jwtToken: newToken(world, customer.crmId) };
    },

    validateOTP({ otpCode }: { otpCode: string }, call) {
      // A guest's code went to the e-mail address of their order, which this call doesn't name.
      const { world, customer } = call;
      // A signed-in customer's code is checked against their address; for a guest no recipient is
      // known, so isCode judges the code by itself.
      if (!(customer ? checkCode(world, customer.email, otpCode) : isCode(otpCode))) throw invalidCode();
      return 'OTP is validated successfully';
    },
    resendOTP({ email }: { email: string }, { world }) {
      const customer = world.customerByEmail(email);
      // The answer below is the same for an unknown address, though no code is sent then.
      if (customer) sendCode(world, customer.email);
      return 'OTP is resend successfully';
    },

    sendSMSResetPin(args: { msisdn: string; email?: string; captcha: string }, call) {
      demandCaptcha(call.world, args.captcha);
      const customer = customerToReset(call, args);
      sendCode(call.world, resetRecipient(customer));
      return 'PIN sent successfully';
    },
    resetPassword(
      {
        resetPin,
        newPassword,
        captcha,
        ...who
      }: Record<'email' | 'msisdn' | 'resetPin' | 'newPassword' | 'captcha', string>,
      call,
    ) {
      demandCaptcha(call.world, captcha);
      const customer = customerToReset(call, who);
      // The password is written after this check, so a wrong code leaves the old one in force.
      if (!checkCode(call.world, resetRecipient(customer), resetPin))
        throw new GatewayError('This code is not right.', { code: 'invalid_otp' });
      customer.password = newPassword;
      // Lifts just the state that asked for a reset. Any other signIn value stays, so a new
      // password doesn't clear it.
      if (customer.signIn === 'password-reset-required') customer.signIn = undefined;
      tell(`${customer.email} has a new password.`);
      return true;
    },
    changePassword({ oldPassword, newPassword }: { oldPassword: string; newPassword: string }, call) {
      const customer = signedIn(call);
      // Needs the old password in place of a code, and leaves the session and the signIn state
      // untouched.
      if (customer.password !== oldPassword)
        throw new GatewayError('Please enter your old password correctly', { code: 'INVALID_OLD_PASSWORD' });
      customer.password = newPassword;
      return true;
    },
  },
};
