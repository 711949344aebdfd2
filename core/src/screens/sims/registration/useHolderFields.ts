import { useTranslation } from 'react-i18next';
import { trimMoreSpaces } from '@/common/format/texts';
import { regexDocumentNo } from '@/common/validate/patterns';
import { validateFirstName, validateLastName } from '@/common/validate/personalDetails';
import { useJudgedFields } from '@/components/inputs/useJudgedFields';
import type { NamedOption, RegistrationContent } from './registrationContent';
import { birthDateOf, isAdultsBirthDate, type LegalRegistrationFormValues } from './registrationRules';

interface Holder {
  title?: NamedOption;
  firstName: string;
  lastName: string;
  dob: string;
  documentType?: NamedOption;
  documentNumber: string;
}

const nobody: Holder = { firstName: '', lastName: '', dob: '', documentNumber: '' };

/** None while a field is empty. A message doesn't hold the form back: a true name may not fit our patterns. */
function filledIn({ title, dob, documentType, ...typed }: Holder): LegalRegistrationFormValues | undefined {
  if (!title || !dob || !documentType || !Object.values(typed).every((text) => text.trim())) return undefined;
  return {
    selectedTitleOption: title,
    txtFirstName: trimMoreSpaces(typed.firstName),
    txtLastName: trimMoreSpaces(typed.lastName),
    txtDOB: dob,
    localtxtDOB: birthDateOf(dob),
    documentTypes: documentType,
    documentNumber: typed.documentNumber,
  };
}

/** Who holds the SIM, and the document that proves it. */
export function useHolderFields(texts: RegistrationContent) {
  const { t } = useTranslation();
  const form = useJudgedFields(nobody, {
    firstName: ({ firstName }) =>
      validateFirstName(firstName, texts.firstNameErrorRequired, texts.firstNameErrorPattern),
    lastName: ({ lastName }) =>
      validateLastName(lastName, texts.lastNameErrorRequired, texts.lastNameErrorPattern),
    dob: ({ dob }) => (isAdultsBirthDate(dob) ? '' : texts.dobError),
    documentNumber: ({ documentNumber }) =>
      regexDocumentNo.test(documentNumber) ? '' : texts.documentNumberErrorPattern || t('documentIdInvalid'),
  });

  return {
    filledIn: filledIn(form.values),
    set: form.setValue,
    focus: form.focus,
    field: form.eagerField,
    birthDate: {
      value: form.values.dob,
      errorText: form.errorOf('dob'),
      onChange: (text: string) => form.setValue('dob', text),
    },
  };
}
