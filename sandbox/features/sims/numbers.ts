/*
 * Answers the GraphQL queries and mutations about a customer's numbers by reading and changing the
 * objects of the sandbox world. Lookups go through `lineOf` or `linesOf`, while the mutations that
 * change a number reach it through `ownLine`, which takes the call and so knows who asks. The
 * order of `customer.numbers` carries meaning, because the first place is the default number.
 * Registration takes two calls: one tells whether a SIM may be registered, the other checks that
 * again, validates the holder and then writes to both the customer and the line.
 */
import { daysAfter, daysFromNow } from '@sandbox/core/dates';
import { type Feature, GatewayError, signedIn } from '@sandbox/core/feature';
import {
  findNumber,
  has,
  type Line,
  lineOf,
  linesOf,
  MOST_NUMBERS,
  ownLine,
  SERVICE_DAYS,
} from '@sandbox/core/lines';
import { movingNumbers } from '@sandbox/core/simOrders';
import { walletOf } from '@sandbox/core/wallet';
import type { World } from '@sandbox/core/world';
import type {
  LegalRegistrationInput,
  MsisdnActivation,
  MultiMsisdnDetails,
  NumberDetails,
} from '@/gateway/graphql/documents/numbers';

/** Whether a registration names an adult, a document and a French address. */
function namesHolder({ customer, addresses }: LegalRegistrationInput): boolean {
  // Left-out fields become empty strings, which fail the checks below; a missing birth date
  // becomes an invalid date, and comparing that with `<=` gives false. Only the first address
  // counts, and an empty list fails through its missing fields. The age test moves the birthday 18
  // years on: someone born on 2008-05-10 passes once 2026-05-10 is at most one day ahead. A
  // birthday on 29 February rolls over to 1 March when the later year has no such day.
  const { title, firstName, lastName, dateOfBirth = '', idType, idNumber = '' } = customer;
  const { address1, address2, city, postCode = '' } = (addresses[0] ?? {}) as Record<string, string>;
  const ofAge = new Date(dateOfBirth);
  ofAge.setUTCFullYear(ofAge.getUTCFullYear() + 18);
  return (
    [title, firstName, lastName, idType, address1, address2, city].every(Boolean) &&
    // Somewhere it is tomorrow already.
    ofAge <= daysFromNow(1) &&
    /^[a-z\d]{1,15}$/i.test(idNumber) &&
    /^\d{5,6}$/.test(postCode)
  );
}

/** A SIM is switched off when nothing was bought for it for so long. */
function expiryOf(world: World, { number, activatedOn }: Line): Date | undefined {
  // For a number that nobody holds, `customer` is undefined, so no order is looked for and the
  // activation date counts. `find` stops at the first order for the number, so the order of the
  // wallet's list decides which purchase starts the period.
  const { customer } = findNumber(world, number.msisdn) ?? {};
  const bought = customer && walletOf(world, customer).orders.find(({ msisdn }) => msisdn === number.msisdn);
  // A SIM that was never activated has no expiry, even when an order exists for it. Otherwise
  // `SERVICE_DAYS` run from the purchase, or from the activation if there was none.
  return activatedOn ? daysAfter(bought ? new Date(bought.createdOn) : activatedOn, SERVICE_DAYS) : undefined;
}

/**
 * `index` has to be the line's place in the customer's full list, since place 0 is reported as the
 * default. A number with the trait `other-network` counts as `isFmvno` as soon as its move is
 * requested, although the trait itself stays. The balance's expiry is worked out anew for each
 * answer, so it is 180 days away whenever it is asked for.
 */
const toDetails = (
  world: World,
  { number, plans, credit, activatedOn, isBlocked }: Line,
  index: number,
): NumberDetails => ({
  isDefault: index === 0,
  msisdn: number.msisdn,
  hasPlan: plans.length > 0,
  isFmvno: !has(number, 'other-network') || movingNumbers(world).has(number.msisdn),
  isEsim: has(number, 'esim'),
  nickname: number.nickname ?? null,
  isBlocked,
  balance: [{ currentAmount: credit, description: 'Main', expirationDate: daysFromNow(180).toISOString() }],
  activation: { isActive: Boolean(activatedOn), activationDate: activatedOn?.toISOString() ?? null },
});

/** The numbers of an account: which there are, what they are called, and whether they are registered. */
export const numbers: Feature = {
  schema: /* GraphQL */ `
    extend type Query {
      getMultiMsisdnDetails: MultiMsisdnDetails!
      getMsisdnActivationDate(
        msisdn: String!
        country: String!
        channel: String!
        service: String!
      ): MsisdnActivation!
    }
    extend type Mutation {
      delinkMsisdn(msisdn: String!, channel: String!, country: String!): DelinkAnswer!
      setMsisdnAsDefault(msisdn: String!, isDefault: Boolean!): NumberList!
      updateNickname(msisdn: String!, nickname: String!): StatusAnswer!
      isSimAllowedToRegister(
        msisdn: String!
        iccId: String!
        country: String!
        channel: String!
      ): RegistrationCheck!
      activateProfileV1(
        msisdn: String!
        channel: String!
        country: String!
        data: LegalRegistrationInput!
      ): Boolean!
    }
    type MultiMsisdnDetails {
      msisdnDetails: [NumberDetails!]!
      allowNewSim: Boolean!
      allowNewAttachment: Boolean!
      hasPendingContracts: Boolean!
    }
    type NumberDetails {
      isDefault: Boolean!
      msisdn: String!
      hasPlan: Boolean!
      isFmvno: Boolean!
      isEsim: Boolean!
      nickname: String
      isBlocked: Boolean!
      balance: [Balance!]
      activation: NumberActivation
    }
    type NumberActivation {
      isActive: Boolean!
      activationDate: String
    }
    type MsisdnActivation {
      isActive: Boolean!
      activationDate: String
      expiryDate: String
    }
    type DelinkAnswer {
      token: String
    }
    type NumberList {
      msisdns: [String!]!
    }
    type RegistrationCheck {
      allowed: Boolean!
      reason: String
    }
    input LegalRegistrationInput {
      addresses: [JSON!]!
      customer: JSON!
      preferences: JSON!
    }
  `,
  resolvers: {
    getMultiMsisdnDetails(_, call): MultiMsisdnDetails {
      const lines = linesOf(call.world, signedIn(call));
      // One limit governs both flags: with exactly `MOST_NUMBERS` lines, neither a new SIM nor an
      // attachment is offered.
      const hasRoom = lines.length < MOST_NUMBERS;
      return {
        msisdnDetails: lines.map((line, index) => toDetails(call.world, line, index)),
        allowNewSim: hasRoom,
        allowNewAttachment: hasRoom,
        hasPendingContracts: lines.some(({ comingContract }) => comingContract),
      };
    },
    // Needs no signed-in customer. An unknown number isn't an error: it is answered as inactive,
    // with both dates null.
    getMsisdnActivationDate({ msisdn }: { msisdn: string }, { world }): MsisdnActivation {
      const line = lineOf(world, msisdn);
      return {
        isActive: Boolean(line?.activatedOn),
        activationDate: line?.activatedOn?.toISOString() ?? null,
        expiryDate: (line && expiryOf(world, line)?.toISOString()) ?? null,
      };
    },

    delinkMsisdn({ msisdn }: { msisdn: string }, call) {
      const customer = signedIn(call);
      // No e-mail leaves the sandbox, so its link counts as followed. It may still be asked for again.
      const mailed = call.world.part('delink e-mails', () => new Set<string>());
      // The key joins customer and number, so one customer's request doesn't count for another who
      // asks about the same number.
      const mail = `${customer.crmId} ${msisdn}`;
      // The result is dropped, because the call serves only as a check of ownership. A repeated
      // request has to skip it, as the first one already took the number off the customer.
      if (!mailed.has(mail)) ownLine(call, msisdn);
      mailed.add(mail);
      // Filtering out a number that is already gone changes nothing, which lets a repeated request
      // run through to a new token.
      customer.numbers = customer.numbers.filter((own) => own.msisdn !== msisdn);
      return { token: crypto.randomUUID() };
    },
    setMsisdnAsDefault({ msisdn, isDefault }: { msisdn: string; isDefault: boolean }, call) {
      const customer = signedIn(call);
      const { number } = ownLine(call, msisdn);
      // Compares objects, not digits, so `ownLine` must hand out the very object that stands in
      // `customer.numbers`; a copy would leave the number in the list twice. From A, B, C,
      // choosing B gives B, A, C, and unsetting B gives A, C, B. A customer's only number stays
      // the default either way.
      const others = customer.numbers.filter((own) => own !== number);
      // The default is the first of the list.
      customer.numbers = isDefault ? [number, ...others] : [...others, number];
      return { msisdns: customer.numbers.map((own) => own.msisdn) };
    },
    updateNickname({ msisdn, nickname }: { msisdn: string; nickname: string }, call) {
      // A nickname of nothing but spaces is removed, and `toDetails` then reports null.
      ownLine(call, msisdn).number.nickname = nickname.trim() || undefined;
      return { status: 'SUCCESS' };
    },

    isSimAllowedToRegister({ msisdn }: { msisdn: string }, { world }) {
      // An unknown number gets the same refusal and reason as one that is registered.
      const line = lineOf(world, msisdn);
      return line && !line.isRegistered
        ? { allowed: true, reason: 'ACTIVE' }
        : { allowed: false, reason: 'ALREADY_ACTIVATED' };
    },
    activateProfileV1({ msisdn, data }: { msisdn: string; data: LegalRegistrationInput }, call) {
      const line = ownLine(call, msisdn);
      // Both checks come before the first write, so a refused registration leaves customer and
      // line as they were.
      if (line.isRegistered)
        throw new GatewayError('The SIM is registered already.', { code: 'ALREADY_ACTIVATED' });
      if (!namesHolder(data))
        throw new GatewayError('The holder’s details are not valid.', { code: 'INVALID_HOLDER' });
      // Fields left out keep the customer's present values. The birth date is cut to its day:
      // `1990-04-02T00:00:00Z` is stored as `1990-04-02`.
      const { firstName, lastName, dateOfBirth } = data.customer;
      const customer = signedIn(call);
      customer.firstName = firstName ?? customer.firstName;
      customer.lastName = lastName ?? customer.lastName;
      customer.dateOfBirth = dateOfBirth?.slice(0, 10) ?? customer.dateOfBirth;
      line.isRegistered = true;
      return true;
    },
  },
};
