import { webcrypto } from 'node:crypto';
import type { World } from './world';

/**
 * Phones that proved themselves. A proof is the public key of a device and its signature under a text that the
 * gateway asked for; later proofs must come from the same key.
 */
interface Challenge {
  crmId: string;
  text: string;
  expiresAt: Date;
}

const FIVE_MINUTES = 300_000;

const challenges = (world: World) => world.part('challenges', () => new Map<string, Challenge>());
const attested = (world: World) => world.part('devices', () => new Map<string, string>());
const tokens = (world: World) => world.part('tokens', () => new Map<string, string>());

/** The bearer token of a customer's biometric operations, handed out at each sign-in. */
export function newToken(world: World, crmId: string): string {
  const token = crypto.randomUUID();
  tokens(world).set(token, crmId);
  return token;
}

/** Whether the header "authorization" speaks for this customer. */
export const isBearerOf = (world: World, header: string | undefined, crmId: string) =>
  tokens(world).get((header ?? '').replace(/^Bearer /, '')) === crmId;

export function newChallenge(world: World, crmId: string) {
  const id = crypto.randomUUID();
  const challenge = { crmId, text: crypto.randomUUID(), expiresAt: new Date(Date.now() + FIVE_MINUTES) };
  challenges(world).set(id, challenge);
  return { id, ...challenge };
}

const bytes = (text: unknown) => Buffer.from(String(text ?? ''), 'base64');

/** The public key of a proof whose signature fits the text. */
async function keyOfProof(proof: string, text: string): Promise<string | undefined> {
  try {
    const { publicKey, signature } = JSON.parse(bytes(proof).toString());
    const curve = { name: 'ECDSA', namedCurve: 'P-256' };
    const key = await webcrypto.subtle.importKey('spki', bytes(publicKey), curve, false, ['verify']);
    const algorithm = { name: 'ECDSA', hash: 'SHA-256' };
    const fits = await webcrypto.subtle.verify(
      algorithm,
      key,
      bytes(signature),
      new TextEncoder().encode(text),
    );
    return fits ? publicKey : undefined;
  } catch {
    return undefined;
  }
}

/** Takes a device as the customer's, when it signed a nonce of ours. */
export async function attestDevice(
  world: World,
  { userId, deviceId, nonce, proof }: { userId: string; deviceId: string; nonce: string; proof: string },
): Promise<boolean> {
  const asked = [...challenges(world)].find(([, { crmId, text }]) => crmId === userId && text === nonce);
  const key = asked && (await keyOfProof(proof, nonce));
  if (!key) return false;
  challenges(world).delete(asked[0]);
  attested(world).set(`${userId} ${deviceId}`, key);
  return true;
}

export const isAttested = (world: World, crmId: string, deviceId: string) =>
  attested(world).has(`${crmId} ${deviceId}`);

/** Whether the answer to a challenge comes from the customer's own device. A challenge counts once. */
export async function checkAnswer(
  world: World,
  answer: { crmId: string; deviceId: string; challengeId: string; challenge: string; integrityToken: string },
): Promise<boolean> {
  const asked = challenges(world).get(answer.challengeId);
  challenges(world).delete(answer.challengeId);
  if (asked?.crmId !== answer.crmId || asked.text !== answer.challenge || asked.expiresAt < new Date())
    return false;
  const key = await keyOfProof(answer.integrityToken, asked.text);
  return key !== undefined && key === attested(world).get(`${answer.crmId} ${answer.deviceId}`);
}
