import type { Dynamic } from '@/common/types/dynamic';
import type { FailureKind } from './failureKind';

/** What a REST call fails with when the back end answers with an error. */
export interface XhrError {
  /** The back end's own code, else the HTTP status, else the empty text. */
  code: string | number;
  message?: string;
  kind?: FailureKind;
  /** What else the back end says of the error. */
  [detail: string]: Dynamic;
}

/** Reads an error answer, whichever of the back end's three forms its body has. */
export function throwXhrError({ status, data }: { status?: number; data?: Dynamic }): XhrError {
  const { response, code, message, error } = data ?? {};
  if (response) return { code: status || '', message: response.message || response.msg || 'Error' };
  if (!code && !message) return { code: status || '', ...error };
  return { code: code || '', message, ...error };
}
