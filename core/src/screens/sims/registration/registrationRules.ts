import { dayjs } from '@/common/dates/dayjs';
import { DAYS_TO_REGISTER, daysUntilDue } from '@/common/user/daysToRegister';
import { BIRTH_DATE_FORMAT } from '@/components/dates/BirthDateField';
import { LEAST_AGE } from '@/components/dates/birthDates';
import type { LegalRegistrationInput } from '@/gateway/graphql/documents/numbers';
import type { LegalRegistration, SelectedAddress } from '@/gateway/store/oldState';
import type { NamedOption } from './registrationContent';

/** Who holds the SIM, as the form hands it over. */
export interface LegalRegistrationFormValues {
  selectedTitleOption: NamedOption;
  txtFirstName: string;
  txtLastName: string;
  /** "17/05/1990". */
  txtDOB: string;
  localtxtDOB: Date;
  documentTypes: NamedOption;
  documentNumber: string;
}

const BEYOND_ANY_AGE = 200;

export function isAdultsBirthDate(text: string): boolean {
  const age = dayjs().diff(dayjs(text, BIRTH_DATE_FORMAT), 'year');
  return age >= LEAST_AGE && age < BEYOND_ANY_AGE;
}

/** Midnight UTC, so that the back end reads the day that the form shows, wherever the phone is. */
export const birthDateOf = (text: string): Date => dayjs.utc(text, BIRTH_DATE_FORMAT).toDate();

export function registrationInput(
  holder: LegalRegistrationFormValues,
  { fullFormattedAddress: _, postcode, ...address }: SelectedAddress,
  email: string | undefined,
): LegalRegistrationInput {
  return {
    addresses: [{ ...address, postCode: postcode }],
    customer: {
      dateOfBirth: holder.localtxtDOB.toISOString(),
      firstName: holder.txtFirstName,
      lastName: holder.txtLastName,
      email,
      idNumber: holder.documentNumber,
      idType: holder.documentTypes.name,
      title: holder.selectedTitleOption.name,
    },
    preferences: {
      contactViaAfflicateMail: false,
      contactViaAfflicateSms: false,
      contactViaEmail: true,
      contactViaPhone: false,
      contactViaSms: true,
    },
  };
}

/**
 * What other screens know once the registration is sent. The SIM counts as registered only when the dashboard's next
 * check says so; until then the days are never 0, at which the shop would hold purchases back.
 */
export function stateAfterSending(activationDate: string | null | undefined): LegalRegistration {
  const days = daysUntilDue(activationDate);
  return { showSuspendedPopover: days <= 0, daysLeft: days || DAYS_TO_REGISTER, isLegalRegistered: false };
}
