import { Config } from '@/common/config/config';
import { ApiAggregatorUrls } from '@/common/constants/aggregatorPaths';
import { getStoredJwtTokenForUser } from '@/common/device/attestationRecord';
import { API, type VariablesOf } from '@/gateway/graphql/API';
import {
  CREATE_BIOMETRIC_CHALLENGE,
  ENROLL_WITH_BIOMETRICS,
  LOGIN_WITH_BIOMETRICS,
  optOutOfLocalAuthentication,
} from '@/gateway/graphql/documents/session';
import { RESTAPI } from '@/gateway/rest/RESTAPI';

interface Registration {
  userId: string;
  deviceId: string;
  metadata: { deviceModel: string; os: string; appVersion: string };
  platform: string;
  channel: string;
  packageName: string;
}

interface Attestation {
  platform: string;
  integrityToken: string;
  nonce: string;
  userId: string;
  deviceId: string;
  keyId: string;
  packageName: string;
  hardwareKeyTag?: string;
  attestationCertificateChain?: string[];
}

/** The token handed over, else the one of the customer's last sign-in on this phone. */
const tokenFor = async (userId: string, jwtToken: string) =>
  (jwtToken || (await getStoredJwtTokenForUser(userId))).trim();

/** What the back end is asked about this phone: who it is, and whether its customer may use biometrics. */
export const deviceRequests = {
  async REQUEST_ATTESTATION_CHALLENGE(body: Registration, jwtToken: string): Promise<string | undefined> {
    const token = await tokenFor(body.userId, jwtToken);
    if (!token) throw new Error('No jwtToken');
    const answer = await RESTAPI.post(
      ApiAggregatorUrls.requestDeviceAttestationChallenge,
      null,
      body,
      Config.epcUrl,
      { Authorization: `Bearer ${token}` },
    );
    return answer?.body?.nonce ?? answer?.nonce;
  },

  /** False also when the call fails. */
  async VERIFY_DEVICE_ATTESTATION(body: Attestation, jwtToken: string): Promise<boolean> {
    const token = await tokenFor(body.userId, jwtToken);
    const headers: Record<string, string> = token ? { Authorization: `Bearer ${token}` } : {};
    const path = ApiAggregatorUrls.verifyDeviceAttestation;
    return RESTAPI.post(path, null, body, Config.epcUrl, headers).then(
      (answer) => answer?.success === true && answer.verified === true,
      () => false,
    );
  },

  GET_BIOMETRIC_CHALLENGE: (variables: VariablesOf<typeof CREATE_BIOMETRIC_CHALLENGE>) =>
    API.post(CREATE_BIOMETRIC_CHALLENGE, variables),
  ENROLL_USER_WITH_BIOMETRIC: (variables: VariablesOf<typeof ENROLL_WITH_BIOMETRICS>) =>
    API.post(ENROLL_WITH_BIOMETRICS, variables),
  LOGIN_USER_WITH_BIOMETRICS: (variables: VariablesOf<typeof LOGIN_WITH_BIOMETRICS>) =>
    API.post(LOGIN_WITH_BIOMETRICS, variables),
  OPT_OUT_OF_BIOMETRICS: () => API.post(optOutOfLocalAuthentication),
};
