import { TOO_MANY_REQ_ERROR } from '@/common/constants/errorCodes';

/** Whether a failure's message says that the back end was asked too often. Its spelling varies. */
export const saysTooMany = (message: unknown) =>
  String(message).toLowerCase().includes(TOO_MANY_REQ_ERROR.toLowerCase());
