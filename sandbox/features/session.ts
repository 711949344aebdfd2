/*
 * Answers the session query from what signedIn returns for the call, and builds the error for a
 * failed sign-in.
 */
import { type Feature, GatewayError, signedIn } from '../core/feature';

/** Signing in and out. */
export const session: Feature = {
  schema: /* GraphQL */ `
    extend type Query {
      getSessionStatus(selectedMsisdn: String, channel: String, country: String): SessionStatus
    }
    type SessionStatus {
      email: String
      crmId: String
      msisdn: [String]
      showfor: [String]
      enrollmentStatus: String
    }
  `,
  resolvers: {
    getSessionStatus: (_, call) => {
      const { email, crmId, numbers, biometricsEnrolled } = signedIn(call);
      // Without numbers, msisdn is null instead of an empty list.
      return {
        email,
        crmId,
        msisdn: numbers.length ? numbers.map(({ msisdn }) => msisdn) : null,
        showfor: [],
        enrollmentStatus: biometricsEnrolled ? 'ENROLLED' : 'NOT_ENROLLED',
      };
    },
  },
};

/**
 * Builds the error without throwing it, which is left to the caller. One text covers address and
 * password, so it does not tell which was wrong.
 */
export const wrongPassword = () =>
  new GatewayError('The e-mail address or the password is not right.', { code: 'invalid_identity' });
