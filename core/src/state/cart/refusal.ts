import { ERROR_TYPES } from '@/common/enums/errors';
import type { FailureKind } from '@/common/errors/failureKind';
import { reasonGiven } from '@/common/errors/failureText';
import { getConfigJs } from '@/common/store/configJs';
import type { ApiError } from '@/gateway/graphql/API';
import { cartErrorMessage } from './cartErrorMessage';

/** Why an offer isn't in the cart, or what to do now. */
export interface Refusal {
  /**
   * - `blocked`: the customer may buy nothing at the moment, and a pop-up says so
   * - `signedOut`: whoever wanted it has left
   * - `noAnswer`: nothing is wrong with the offer, and another press may do
   * - `inBasket`: it was there already
   * - `notEligible`: this customer may not have it
   * - `incompatible`: it doesn't go with what is there
   * - `accountFull`: the account can't take another number
   * - `queue`: another plan is running
   */
  kind:
    | 'blocked'
    | 'signedOut'
    | 'noAnswer'
    | 'inBasket'
    | 'notEligible'
    | 'incompatible'
    | 'accountFull'
    | 'queue'
    | 'other';
  message: string;
  code?: string;
  /** How the request failed. */
  failure?: FailureKind;
  /** From when on a plan can be queued that can't be bought now. */
  queueAfter?: string;
}

type Failure = Partial<Pick<ApiError, 'message' | 'kind' | 'code' | 'queueAfter'>>;

/** Whether the gateway has said what became of a request. Its own codes are names; a status stands for a missing one. */
export const isDecided = ({ kind, code }: Failure) => kind === 'refused' || /[a-z]/i.test(code ?? '');

const queueCodes = ['QUEUEABLE', 'NOT_QUEUEABLE', 'CPA_NOT_ENABLED'];

/** How the gateway says it; the first that fits holds. */
const kinds: [Refusal['kind'], (failure: Failure) => boolean | undefined][] = [
  ['signedOut', ({ kind }) => kind === 'signedOut'],
  // A gateway in trouble may still say what is wrong.
  ['noAnswer', (failure) => !isDecided(failure) && !reasonGiven(failure)],
  ['inBasket', ({ message }) => message?.includes(cartErrorMessage.ALREADY_EXISTS)],
  ['notEligible', ({ message }) => message?.includes(cartErrorMessage.NOT_ELIGIBLE)],
  ['accountFull', ({ code }) => code === ERROR_TYPES.NEW_ATTACHMENT_NOT_ALLOWED],
  ['queue', ({ code }) => queueCodes.includes(code)],
];

/** What a failed request for the gateway's cart means. */
export function refusalOf(failure: Failure): Refusal {
  const [kind = 'other'] = kinds.find(([, fits]) => fits(failure)) ?? [];
  const { message = '', code, queueAfter } = failure;
  // The content has words of its own for who may not have a plan.
  const title = kind === 'notEligible' && getConfigJs().planNotEligibleErrorTitle;
  return { kind, message: title || message, code, failure: failure.kind, queueAfter };
}
