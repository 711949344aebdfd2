/*
 * Handles replacement SIMs and the moving of numbers from another provider or network. Waiting
 * replacements, port-ins and moving numbers are kept in the world, so what one call writes the
 * next one sees. Activating a replacement takes its order off the waiting list and unblocks the
 * line. Both ways of bringing a number end in the map of port-ins, which `getPortIns` and
 * `migrationCheck` consult, so a number moved through `createFMVNOPortIn` is refused a second
 * time.
 */
import { hasProved } from '@sandbox/core/codes';
import { daysFromNow } from '@sandbox/core/dates';
import { type Call, type Feature, GatewayError, signedIn } from '@sandbox/core/feature';
import { findNumber, lineOf, ownLine, toMsisdn } from '@sandbox/core/lines';
import { movingNumbers, simOrders } from '@sandbox/core/simOrders';
import type { MigrationCheck, PortInDataInput } from '@/gateway/graphql/documents/porting';
import type { SimSwapRequest } from '@/gateway/graphql/documents/simReplacement';

/**
 * Endings that choose an outcome: a SIM number ending in `0000` is refused as used, and a phone
 * number ending in `9999` is reported as still being ported.
 */
const SUFFIXES = { used: '0000', inProgress: '9999' };

/** Numbers on their way from another provider. */
const portIns = (call: Call) => call.world.part('port-ins', () => new Map<string, string>());

/** Replacement SIMs of the signed-in customer that wait to be activated. */
function ordersOf(call: Call): SimSwapRequest[] {
  // Goes by the numbers the customer has now, so the order for a number that was removed no longer
  // shows.
  const own = signedIn(call).numbers.map(({ msisdn }) => msisdn);
  return simOrders(call.world).filter(({ msisdn }) => own.includes(msisdn));
}

const digits = (text: string) => text.replace(/\D/g, '');

/**
 * Three letters and six digits with nothing around them, in either case: `abc123456` passes, `ABC
 * 123456` doesn't.
 */
const isPac = (code: string) => /^[a-z]{3}\d{6}$/i.test(code);

/** A customer's tomorrow: far to the west it is today's date here. */
const isWorkingDay = (day: Date) => day > daysFromNow(-1) && day.getUTCDay() % 6 !== 0;

interface MigrationInput {
  msisdn: string;
  portInDate?: string;
  isESimJourney?: boolean;
}

/** Whether a number can be moved to the own network. */
function migrationCheck(call: Call, msisdn: string): MigrationCheck {
  // A number without a line has no traits and therefore ends at the last reason below, as one that
  // needs no move.
  const traits = lineOf(call.world, msisdn)?.number.traits ?? [];
  // The first match wins. A requested move has to be tested before the traits, since the number
  // keeps its `other-network` trait and would otherwise count as movable again. Null means that
  // nothing stands in the way.
  const reasonCode = () => {
    if (portIns(call).has(msisdn)) return 'PORTIN_ALREADY_REQUESTED_FOR_MSISDN';
    if (traits.includes('leaving')) return 'PAC_REQUESTED';
    return traits.includes('other-network') ? null : 'SUBSCRIPTION_ALREADY_FMVNO';
  };
  const reason = reasonCode();
  return { msisdn, isValid: !reason, reasonCode: reason, reason };
}

/** Replacement SIMs, and numbers that come from another provider or network. */
export const sims: Feature = {
  schema: /* GraphQL */ `
    extend type Query {
      getCurrentSimSwapRequest: [SimSwapRequest!]!
      getPortIns(msisdn: String!, captcha: String): [PortIn!]!
      validateMsisdnForFMVNOMigration(
        msisdns: String
        captcha: String
        isESimFlow: Boolean
      ): [MigrationCheck!]!
    }
    extend type Mutation {
      activateIdleSimReplacement(
        msisdn: String!
        pukCode: String!
        iccId: String!
        orderType: String!
        orderId: String!
        flow: String
      ): StatusAnswer!
      validatePortIn(msisdn: String!): Boolean!
      validatePortInPac(msisdn: String!, pacCode: String!, portInDate: String!): Boolean!
      portinTempMsisdnCreation(
        country: String!
        channel: String!
        portInData: PortInDataInput
      ): PortInAnswer!
      createFMVNOPortIn(
        msisdn: String!
        iccId: String
        pukCode: String
        portInDate: String
        country: String!
        isESimJourney: Boolean
      ): MigrationOrder!
    }
    type SimSwapRequest {
      msisdn: String!
      status: String!
      type: String!
      sequenceNumber: String
      orderId: String!
      isESim: Boolean!
    }
    type PortIn {
      status: String!
    }
    type MigrationCheck {
      msisdn: String!
      isValid: Boolean!
      reasonCode: String
      reason: String
    }
    input PortInDataInput {
      requestedMsisdn: String!
      requestedDate: String!
      pacCode: String!
      temporaryMsisdn: String!
    }
    type PortInAnswer {
      success: Boolean!
      isEsim: Boolean!
    }
    type MigrationOrder {
      orderId: String!
    }
  `,
  resolvers: {
    getCurrentSimSwapRequest: (_, call): SimSwapRequest[] => ordersOf(call),
    activateIdleSimReplacement({ orderId, iccId, pukCode }: Record<string, string>, call) {
      // Searches only the customer's own orders, so somebody else's order is treated as unknown.
      // It shares its error with a malformed SIM number.
      const order = ordersOf(call).find((known) => known.orderId === orderId);
      if (!order || !/^\d{10,}$/.test(iccId ?? ''))
        throw new GatewayError('The SIM number is not right.', { code: 'invalid_iccId' });
      if (!/^\d{8}$/.test(pukCode ?? ''))
        throw new GatewayError('The PUK is not right.', { code: 'invalid_pukCode' });
      if (iccId?.endsWith(SUFFIXES.used))
        throw new GatewayError('This SIM is in use.', { code: 'iccid_already_used' });
      // `ordersOf` returns a filtered copy, so the order must be taken out of the world's own
      // list. `indexOf` finds it because filtering keeps the same objects.
      const waiting = simOrders(call.world);
      waiting.splice(waiting.indexOf(order), 1);
      // Whoever had found the old one has no use for it any more.
      ownLine(call, order.msisdn).isBlocked = false;
      return { status: 'SUCCESS' };
    },

    validatePortIn: ({ msisdn }: { msisdn: string }, call) => Boolean(findNumber(call.world, msisdn)),
    // Saturday is day 6 and Sunday day 0, and both leave 0 when divided by 6, which rules them
    // out. A date that can't be read fails the comparison and is refused as well.
    validatePortInPac: ({ pacCode, portInDate }: { pacCode: string; portInDate: string }) =>
      isPac(pacCode) && isWorkingDay(new Date(portInDate)),
    getPortIns({ msisdn }: { msisdn: string }, call) {
      // The number is brought into the form that `portinTempMsisdnCreation` uses for its keys;
      // without that, the same number typed differently would not be found.
      if (msisdn.endsWith(SUFFIXES.inProgress) || portIns(call).has(toMsisdn(call.country, msisdn)))
        return [{ status: 'InProgress' }];
      return findNumber(call.world, msisdn) ? [{ status: 'Active' }] : [];
    },
    portinTempMsisdnCreation({ portInData }: { portInData?: PortInDataInput }, call) {
      const number = findNumber(call.world, portInData?.temporaryMsisdn)?.number;
      // The temporary number must be known and proved by a code, and the PAC well formed. A
      // failure is told in the answer rather than thrown.
      if (!portInData || !number || !hasProved(call.world, number.msisdn) || !isPac(portInData.pacCode))
        return { success: false, isEsim: false };
      portIns(call).set(toMsisdn(call.country, portInData.requestedMsisdn), portInData.requestedDate);
      return { success: true, isEsim: number.traits.includes('esim') };
    },

    // The arguments are not read: the answer covers each number of the signed-in customer.
    validateMsisdnForFMVNOMigration: (_, call): MigrationCheck[] =>
      signedIn(call).numbers.map(({ msisdn }) => migrationCheck(call, msisdn)),
    createFMVNOPortIn({ msisdn, portInDate = '', isESimJourney }: MigrationInput, call) {
      // A known number is taken in its stored form, any other is stripped to its digits, so `+33 6
      // 12` becomes `33612`. The check and both records below then use the same key.
      const number = findNumber(call.world, msisdn)?.number.msisdn ?? digits(msisdn);
      const { reasonCode } = migrationCheck(call, number);
      if (reasonCode) throw new GatewayError('This number can’t be moved.', { code: reasonCode });
      // Proof of the number and a working day are asked for in the eSIM journey only. There a
      // missing date is an empty string, which gives an invalid date and is refused.
      if (isESimJourney && !(hasProved(call.world, number) && isWorkingDay(new Date(portInDate))))
        throw new GatewayError('The number or the day isn’t right.', { code: 'INVALID_REQUEST' });
      // Two records are needed: the port-in blocks a second request, and the moving number makes
      // the account's list show it as `isFmvno` at once.
      portIns(call).set(number, portInDate);
      movingNumbers(call.world).add(number);
      return { orderId: call.world.nextId('MOVE').replace('-', '') };
    },
  },
};
