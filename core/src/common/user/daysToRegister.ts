import { dayjs } from '@/common/dates/dayjs';

/** Days that a French customer has to register the SIM. */
const DAYS_TO_REGISTER = 5;

/** Days left to register, none once they are over; all of them while the SIM's first day is unknown. */
export function daysToRegister(activationDate: string | null | undefined) {
  const first = dayjs(activationDate).startOf('day');
  if (!activationDate || !first.isValid()) return DAYS_TO_REGISTER;
  return Math.max(0, first.add(DAYS_TO_REGISTER, 'day').diff(dayjs().startOf('day'), 'day'));
}
