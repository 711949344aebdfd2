import { useTranslation } from 'react-i18next';
import { dayjs } from '@/common/dates/dayjs';
import { isStringNotEmpty } from '@/common/format/values';
import { isNlUser } from '@/common/user/userState';
import { getNameCharLimit } from '@/common/validate/personalDetails';
import { Button } from '@/components/buttons/Button';
import { BIRTH_DATE_FORMAT, BirthDateField } from '@/components/dates/BirthDateField';
import { InputField } from '@/components/inputs/InputField';
import { Sheet } from '@/components/modal/Sheet';
import { useTextInputRefs } from '@/components/scrolling/useTextInputRefs';
import { TEST_IDS } from '@/components/testIds';
import { useConfigJs } from '@/content/configJs';
import type { ProfileContent } from '../page/profileContent';

export const noNames = { firstName: '', lastName: '', dateOfBirth: '' };
export type Names = typeof noNames;

interface ChangeNamesModalProps {
  isVisible: boolean;
  content: ProfileContent;
  names: Names;
  onChange(changed: Partial<Names>): void;
  onContinue(): void;
  onClose(): void;
}

/** What is odd about a date that was picked. It is said, and keeps nobody from going on. */
function ageMessage(dateOfBirth: string, { validationMessages }: ProfileContent) {
  if (!dateOfBirth) return undefined;
  const age = dayjs().diff(dayjs(dateOfBirth, BIRTH_DATE_FORMAT, true), 'year');
  if (age >= 200) return validationMessages?.yearInValidMsg;
  return age < 18 ? validationMessages?.yearInvalidAgeMsg : undefined;
}

/** Asks for the new names, and in the Netherlands for the date of birth. */
export function ChangeNamesModal({ content, names, onChange, onContinue, ...popUp }: ChangeNamesModalProps) {
  const { t } = useTranslation();
  const { frmFields: labels = {} } = content;
  const maxLength = useConfigJs(({ nameCharLimit }) => getNameCharLimit(100, nameCharLimit));
  const capitalizes = useConfigJs((config) => Boolean(config.applicationConfigs?.autoCapitalizeName));
  const { textInputRef, focusTextInput } = useTextInputRefs(['lastName']);
  const nameField = {
    required: true,
    maxLength,
    isAutoCapitalize: capitalizes,
    forceCapitalize: capitalizes,
    autoCapitalizeType: 'words',
    accessibilityID: TEST_IDS.PROFILE_TEXTINPUT_CHANGE_NAME,
  } as const;

  return (
    <Sheet
      {...popUp}
      title={content.sectionUsernameHeading || t('nameSurname')}
      closeTestID={TEST_IDS.PROFILE_TEXTBUTTON_CLOSE}
      buttons={
        <>
          <Button
            disabled={!isStringNotEmpty(names.firstName) || !isStringNotEmpty(names.lastName)}
            onPress={onContinue}
          >
            {labels.ctaContinueLabel || t('Continue')}
          </Button>
          <Button outline onPress={popUp.onClose}>
            {labels.ctaCancelLabel || t('Cancel')}
          </Button>
        </>
      }
    >
      <InputField
        {...nameField}
        title={labels.fNameLabel || t('name')}
        hint={labels.fNamePlaceholder}
        value={names.firstName}
        onChangeText={(firstName) => onChange({ firstName })}
        returnKeyType="next"
        submitBehavior="submit"
        onSubmitEditing={() => focusTextInput('lastName')}
      />
      <InputField
        {...nameField}
        ref={textInputRef('lastName')}
        title={labels.lNameLabel || t('surname')}
        hint={labels.lNamePlaceholder}
        value={names.lastName}
        onChangeText={(lastName) => onChange({ lastName })}
      />
      {isNlUser() && (
        <BirthDateField
          required={false}
          title={labels.dobLabel || t('dateOfBirth')}
          texts={labels}
          value={names.dateOfBirth}
          errorText={ageMessage(names.dateOfBirth, content)}
          onChange={(dateOfBirth) => onChange({ dateOfBirth })}
        />
      )}
    </Sheet>
  );
}
