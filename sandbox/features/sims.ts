/*
 * Answers the GraphQL calls that activate a replacement SIM, bring a number from another provider
 * or move one to the own network. Both kinds of move are noted in one map from number to date,
 * kept in the world, so a number asked for in one way counts as waiting in the other. Replacement
 * orders come from the list that simSwap.ts fills, and activation takes them out.
 */
import type { MigrationCheck, PortInDataInput } from '@/gateway/graphql/documents/porting';
import type { SimSwapRequest } from '@/gateway/graphql/documents/simReplacement';
import { type Call, type Feature, GatewayError, signedIn } from '../core/feature';
import { findNumber, lineOf } from '../core/lines';
import { simOrders } from '../core/simOrders';

/**
 * Endings that bring about a certain answer: the SIM number 1234560000 has enough digits but is
 * refused as in use, and a number ending in 9999 counts as arriving without any entry in the map.
 */
const SUFFIXES = { used: '0000', inProgress: '9999' };

/** Numbers on their way from another provider. */
const portIns = (call: Call) => call.world.part('port-ins', () => new Map<string, string>());

/** Replacement SIMs of the signed-in customer that wait to be activated. */
function ordersOf(call: Call): SimSwapRequest[] {
  const own = signedIn(call).numbers.map(({ msisdn }) => msisdn);
  return simOrders(call.world).filter(({ msisdn }) => own.includes(msisdn));
}

/**
 * Numbers may be typed with spaces or signs: '07 12-34' becomes '071234'. Keys of the map need one
 * spelling, or a later lookup misses them.
 */
const digits = (text: string) => text.replace(/\D/g, '');

/** Whether a number can be moved to the own network. */
function migrationCheck(call: Call, msisdn: string): MigrationCheck {
  const isWaiting = portIns(call).has(msisdn);
  const isOutside = lineOf(call.world, msisdn)?.number.traits.includes('other-network');
  // A waiting request comes first, even for a number on another network. null means that the
  // number can be moved; a number without a line falls into the last case, like one that has
  // already moved.
  const reasonCode = isWaiting
    ? 'PORTIN_ALREADY_REQUESTED_FOR_MSISDN'
    : isOutside
      ? null
      : 'SUBSCRIPTION_ALREADY_FMVNO';
  return { msisdn, isValid: !reasonCode, reasonCode, reason: reasonCode };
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
      // Searches only the customer's own orders, so another customer's orderId fails just like a
      // wrong SIM number.
      const order = ordersOf(call).find((known) => known.orderId === orderId);
      if (!order || !/^\d{10,}$/.test(iccId ?? ''))
        throw new GatewayError('The SIM number is not right.', { code: 'invalid_iccId' });
      if (!/^\d{8}$/.test(pukCode ?? ''))
        throw new GatewayError('The PUK is not right.', { code: 'invalid_pukCode' });
      if (iccId?.endsWith(SUFFIXES.used))
        throw new GatewayError('This SIM is in use.', { code: 'iccid_already_used' });
      const waiting = simOrders(call.world);
      // ordersOf returns a filtered copy, so the order has to be removed from the shared list
      // itself. The copy holds the same objects, which is why indexOf finds it; a result of -1
      // would make splice drop the last order instead.
      waiting.splice(waiting.indexOf(order), 1);
      return { status: 'SUCCESS' };
    },

    validatePortIn({ msisdn }: { msisdn: string }) {
      if (digits(msisdn).length >= 8) return true;
      throw new GatewayError('Please enter valid mobile number', { code: 'INVALID_MSISDN' });
    },
    // Upper or lower case and outer spaces don't matter: ' abc123456 ' passes. A wrong PAC gives
    // false, while validatePortIn throws.
    validatePortInPac: ({ pacCode }: { pacCode: string }) => /^[a-z]{3}\d{6}$/i.test(pacCode.trim()),
    getPortIns({ msisdn }: { msisdn: string }, call) {
      if (msisdn.endsWith(SUFFIXES.inProgress) || portIns(call).has(digits(msisdn)))
        return [{ status: 'InProgress' }];
      // An empty list means that the number is neither arriving nor known here.
      return findNumber(call.world, msisdn) ? [{ status: 'Active' }] : [];
    },
    portinTempMsisdnCreation({ portInData }: { portInData?: PortInDataInput }, call) {
      // A second request for the same number replaces its date. Without portInData nothing is
      // noted, and success is false.
      if (portInData) portIns(call).set(digits(portInData.requestedMsisdn), portInData.requestedDate);
      const line = lineOf(call.world, portInData?.temporaryMsisdn);
      return { success: Boolean(portInData), isEsim: Boolean(line?.number.traits.includes('esim')) };
    },

    // Checks all numbers of the signed-in customer, whatever msisdns says.
    validateMsisdnForFMVNOMigration: (_, call): MigrationCheck[] =>
      signedIn(call).numbers.map(({ msisdn }) => migrationCheck(call, msisdn)),
    createFMVNOPortIn({ msisdn, portInDate }: { msisdn: string; portInDate?: string }, call) {
      const number = findNumber(call.world, msisdn)?.number.msisdn ?? digits(msisdn);
      const { reasonCode } = migrationCheck(call, number);
      // Must come before the entry is set, or the number would be found waiting because of its own
      // request. A second call for the same number ends here.
      if (reasonCode) throw new GatewayError('This number can’t be moved.', { code: reasonCode });
      portIns(call).set(number, portInDate ?? '');
      return { orderId: call.world.nextId('MOVE').replace('-', '') };
    },
  },
};
