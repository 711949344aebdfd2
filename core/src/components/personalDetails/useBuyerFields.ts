import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import type { RootState } from '@/common/store/stateAccess';
import { validateRuledConfirmPassword, validateRuledPassword } from '@/common/validate/passwords';
import { validateEmail, validateName } from '@/common/validate/personalDetails';
import { useEmailCheck } from '@/components/captcha/useEmailCheck';
import { useJudgedFields } from '@/components/inputs/useJudgedFields';
import type { PersonalDetailsTexts } from './personalDetailsTexts';
import type { Variant } from './variants';

/** What is known of the buyer before they type. */
function useKnownBuyer({ pendingDelivery }: Variant) {
  const buyer = useSelector(({ oldReducer }: RootState) => oldReducer.userDetails);
  const pending = useSelector(
    ({ oldReducer }: RootState) => pendingDelivery && oldReducer[pendingDelivery].name,
  );
  const profile = useSelector(
    ({ apiUser }: RootState) => apiUser.fullUserDetails.data?.getPersonalDetails?.name,
  );
  const [firstName, lastName]: (string | null | undefined)[] = pendingDelivery
    ? [pending?.txtFirstName, pending?.txtLastName]
    : [buyer?.firstName || profile?.firstName, buyer?.lastName || profile?.lastName];
  return { firstName: firstName ?? '', lastName: lastName ?? '', email: buyer?.emailId ?? '' };
}

/** Names, e-mail and passwords of the form, and whether the e-mail has an account already. */
export function useBuyerFields(variant: Variant, texts: PersonalDetailsTexts) {
  const known = useKnownBuyer(variant);
  const atStart = { ...known, password: '', confirmation: '' };
  const form = useJudgedFields(atStart, {
    firstName: ({ firstName }) =>
      validateName(firstName, texts.firstNameErrorRequired, texts.firstNameErrorPattern),
    lastName: ({ lastName }) =>
      validateName(lastName, texts.lastNameErrorRequired, texts.lastNameErrorPattern),
    email: ({ email }) => validateEmail(email, texts.emailErrorRequired, texts.emailErrorPattern),
    password: ({ password }) => validateRuledPassword(password),
    confirmation: ({ password, confirmation }) => validateRuledConfirmPassword(password, confirmation),
  });

  const [followed, setFollowed] = useState(known);
  useEffect(() => {
    if (!variant.followsBuyer) return;
    for (const name of ['firstName', 'lastName', 'email'] as const) {
      if (known[name] !== followed[name]) form.reset(name);
    }
    setFollowed(known);
  }, [known.firstName, known.lastName, known.email]);

  const [isExistingCustomer, setExistingCustomer] = useState(false);
  const email = form.values.email.trim();
  const { checkEmail } = useEmailCheck({
    hasNoCaptcha: true,
    isCurrent: (asked) => asked === email,
    onAnswer: ({ isTaken }) => setExistingCustomer(isTaken),
  });

  return {
    values: form.values,
    isEmailKnown: Boolean(known.email),
    isExistingCustomer,
    focus: form.focus,
    /** Judged at every key, since the button waits for the verdict. */
    field: form.eagerField,
    checkEmail() {
      if (!validateEmail(email)) checkEmail(email);
    },
  };
}

export type BuyerFieldsState = ReturnType<typeof useBuyerFields>;
