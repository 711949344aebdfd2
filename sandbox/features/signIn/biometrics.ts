/*
 * Lets a customer enrol a device and later sign in with it instead of a password. A device first
 * gets a nonce from register-device and has it verified by the attestation route. After that
 * createBiometricChallenge hands out a challenge, and its answer goes either to
 * completeBiometricEnrollment, which needs a signed-in customer, or to biometricLogin, which opens
 * a session. The switch between the two is biometricsEnrolled on the customer; devices and
 * challenges are kept by the core module through the world.
 */
import { attestDevice, checkAnswer, isAttested, isBearerOf, newChallenge } from '@sandbox/core/devices';
import { type Call, type Feature, GatewayError, signedIn } from '@sandbox/core/feature';
import type { BiometricChallenge, BiometricEnrollment } from '@/gateway/graphql/documents/session';
import { openSession } from './session';

/**
 * What enrolment and login have in common: who signs in, on which device, and the answer to one
 * challenge.
 */
interface Proof {
  crmId: string;
  deviceId: string;
  challengeId: string;
  challenge: string;
  integrityToken: string;
}

/**
 * Compares the authorization header with the customer named in the arguments, so an id alone isn't
 * enough.
 */
function checkBearer({ world, header }: Call, crmId: string) {
  if (!isBearerOf(world, header('authorization'), crmId))
    throw new GatewayError('We can’t tell who you are.', { code: 'invalid_identity' });
}

/**
 * The bearer is checked first, so a call under the wrong identity fails before its answer is
 * looked at. The await inside the condition is essential: a bare promise is truthy, and the check
 * would pass for any answer.
 */
async function checkProof(call: Call, proof: Proof) {
  checkBearer(call, proof.crmId);
  if (!(await checkAnswer(call.world, proof)))
    throw new GatewayError('The device could not be confirmed.', { code: 'invalid_identity' });
}

/** Signing in with a fingerprint or a face, and the devices that may. */
export const biometrics: Feature = {
  schema: /* GraphQL */ `
    extend type Mutation {
      optOutOfLocalAuthentication: Boolean!
      createBiometricChallenge(
        crmId: String!
        deviceId: String!
        purpose: String
        channel: String!
      ): BiometricChallenge!
      completeBiometricEnrollment(
        deviceId: String!
        integrityToken: String!
        challengeId: String!
        crmId: String
        challenge: String!
        packageName: String
        platform: String!
        channel: String!
      ): BiometricEnrollment!
      biometricLogin(
        crmId: String!
        deviceId: String!
        integrityToken: String!
        challengeId: String!
        challenge: String!
        packageName: String
        platform: String!
        channel: String!
      ): SignedInAccount!
    }
    type BiometricChallenge {
      success: Boolean!
      message: String
      crmId: String!
      deviceId: String!
      channel: String!
      purpose: String
      challengeId: String!
      challengeValue: String!
      expiresAt: String!
    }
    type BiometricEnrollment {
      success: Boolean!
      message: String
      crmId: String!
      deviceId: String!
      channel: String!
      metadata: String
    }
  `,
  resolvers: {
    // Clears only the flag. From then on biometricLogin refuses, until a new enrolment sets it
    // again.
    optOutOfLocalAuthentication(_, call) {
      signedIn(call).biometricsEnrolled = false;
      return true;
    },
    createBiometricChallenge(
      { crmId, deviceId, purpose }: { crmId: string; deviceId: string; purpose?: string },
      call,
    ): BiometricChallenge {
      checkBearer(call, crmId);
      // An unattested device gets a code of its own rather than invalid_identity, so that the app
      // can tell that attestation is the step to take.
      if (!isAttested(call.world, crmId, deviceId))
        throw new GatewayError('This device is not known yet.', { code: 'BIOMETRIC_ATTESTATION_REQUIRED' });
      const { id, text, expiresAt } = newChallenge(call.world, crmId);
      return {
        success: true,
        message: null,
        crmId,
        deviceId,
        channel: 'App',
        purpose: purpose ?? null,
        challengeId: id,
        challengeValue: text,
        expiresAt: expiresAt.toISOString(),
      };
    },
    async completeBiometricEnrollment(proof: Proof, call): Promise<BiometricEnrollment> {
      const customer = signedIn(call);
      await checkProof(call, proof);
      // Set only once the proof has held; if checkProof throws, the customer stays as before.
      customer.biometricsEnrolled = true;
      const { crmId, deviceId } = proof;
      return { success: true, message: null, crmId, deviceId, channel: 'App', metadata: null };
    },
    async biometricLogin(proof: Proof, call) {
      await checkProof(call, proof);
      const customer = call.world.customers.find(({ crmId }) => crmId === proof.crmId);
      // An unknown customer and one who never enrolled or opted out get the same error.
      if (!customer?.biometricsEnrolled)
        throw new GatewayError('Biometric sign-in is switched off.', { code: 'invalid_identity' });
      return openSession(call, customer);
    },
  },
  rest(app) {
    app.post('/auth/register-device', async (context) => {
      const { userId = '' } = await context.req.json();
      const world = context.get('world');
      if (!isBearerOf(world, context.req.header('authorization'), userId))
        throw new GatewayError('Unauthorized', { code: 'UNAUTHORIZED' }, 401);
      // Only the text of the challenge is returned, as the nonce that the verify route expects
      // back.
      return context.json({ nonce: newChallenge(world, userId).text });
    });
    app.post('/auth/device-attestation/verify', async (context) => {
      const { userId, deviceId, nonce, integrityToken: proof } = await context.req.json();
      // The outcome is in verified; success says only that the request was handled.
      const verified = await attestDevice(context.get('world'), { userId, deviceId, nonce, proof });
      return context.json({ success: true, verified });
    });
  },
};
