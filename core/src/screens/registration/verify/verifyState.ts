import type { Refusal } from './refusals';

export const CODE_LENGTH = 5;

export interface VerifyState extends Refusal {
  step: 'number' | 'code';
  number: string;
  /** The number is valid, and no code has gone to it since it was typed. */
  isNumberReady: boolean;
  code: string;
  /** The number that the card "We've sent a code" names, while that card shows. */
  sentTo?: string;
  /** When another code may be asked for, as `Date.now()` counts. */
  resendAt?: number;
  /** The code was right, and is spent. */
  isLinked?: boolean;
}

export type Notice = 'card' | 'limit' | 'sentTo';

export type VerifyEvent =
  | { type: 'numberTyped'; number: string; error: string }
  | { type: 'countryChosen'; error: string }
  | { type: 'codeSent'; number: string; resendAt: number }
  | { type: 'codeTyped'; code: string }
  | { type: 'numberReopened' }
  | { type: 'asked' }
  | { type: 'linked' }
  | { type: 'refused'; refusal: Refusal }
  | { type: 'closed'; notice: Notice };

export const atStart: VerifyState = { step: 'number', number: '', isNumberReady: false, code: '' };

export function verifyReducer(state: VerifyState, event: VerifyEvent): VerifyState {
  switch (event.type) {
    case 'numberTyped': {
      const { number, error } = event;
      // The field reports its text again when it is left.
      if (number === state.number) return { ...state, numberError: state.numberError || error };
      return { ...state, number, numberError: error, isNumberReady: !error };
    }
    case 'countryChosen':
      return { ...state, numberError: event.error, isNumberReady: !event.error };
    case 'codeSent':
      return {
        ...atStart,
        step: 'code',
        number: event.number,
        sentTo: event.number,
        resendAt: event.resendAt,
      };
    case 'codeTyped':
      return { ...state, code: event.code };
    case 'numberReopened':
      return { ...state, step: 'number', code: '', isLinked: false };
    // The same refusal once more gets a card of its own, with its full time.
    case 'asked':
      return { ...state, card: undefined };
    case 'linked':
      return { ...state, isLinked: true, limit: undefined };
    case 'refused':
      return { ...state, ...event.refusal };
    case 'closed':
      return { ...state, [event.notice]: undefined };
  }
}

export const isWholeCode = (code: string) => code.trim().length === CODE_LENGTH;

export const canContinue = ({ step, isNumberReady, numberError, code }: VerifyState) =>
  !numberError && (step === 'code' ? isWholeCode(code) : isNumberReady);
