import { dayjs } from '@/common/dates/dayjs';

/** Days that a French customer has to register the SIM. */
export const DAYS_TO_REGISTER = 5;

/** Days until the registration is due, below 0 after that; all of them while the SIM's first day is unknown. */
export function daysUntilDue(activationDate: string | null | undefined) {
  const first = dayjs(activationDate).startOf('day');
  if (!activationDate || !first.isValid()) return DAYS_TO_REGISTER;
  return first.add(DAYS_TO_REGISTER, 'day').diff(dayjs().startOf('day'), 'day');
}

/** Days left to register, none once they are over. */
export const daysToRegister = (activationDate: string | null | undefined) =>
  Math.max(0, daysUntilDue(activationDate));
