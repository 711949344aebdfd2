import { useSelector } from 'react-redux';
import {
  GET_ATTACH_SIM,
  GET_CHANGE_PASSWORD_CONTENT,
  GET_CREATE_PWD_CONTENT,
  GET_LOGIN_MODULE_CONTENT,
  GET_MY_PROFILE_CONTENT,
  GET_RESET_PWD_CONTENT,
} from '@/common/constants/contentTypes';
import type { RootState } from '@/common/store/stateAccess';
import type { Texts } from '@/common/types/texts';
import {
  fetchCreateNewPasswordContentRequest,
  fetchPasswordChangeFormContentRequest,
  fetchResetPasswordContentRequest,
  fetchSimAttachContentRequest,
} from '@/content/aemUser';
import { type ContentPage, useContentPage } from '@/content/useContentPage';
import { urlConstants } from '@/gateway/urls';
import type { VerifyTexts } from '../verify/useVerifyContent';

/** Nobody is kept from their account by a page that doesn't come: the forms have texts of their own. */
const unlessFailed = (...pages: ContentPage[]) => pages.filter(({ status }) => status !== 'failure');

export interface ResetTexts
  extends Texts<
    | 'resetPwdTitle'
    | 'resetPwdDescription'
    | 'resetPwdEmailLabel'
    | 'resetPwdMobileLabel'
    | 'countryLabel'
    | 'countryPlaceHolder'
    | 'resetPwdButtonLabel'
    | 'resetPwdButtonCancelLabel'
    | 'migrateToWSO2'
  > {
  /** In the order of `countryPickerRows`. */
  countryList?: Texts<'countryName'>[];
}

export function useResetContent() {
  const numberPage = useContentPage(
    ({ aemUser }) => aemUser.simAttach,
    urlConstants.FETCH_ATTACH_SIM_CONTENT_URL,
    () => fetchSimAttachContentRequest(),
    { always: true },
  );
  const page = useContentPage(
    ({ aemUser }) => aemUser.resetPassword,
    urlConstants.FETCH_RESET_PASSWORD_CONTENT_URL,
    () => fetchResetPasswordContentRequest(),
    { always: true },
  );
  const emailPrompt: string | undefined = useSelector(
    ({ aemUser }: RootState) =>
      aemUser.loginModule.data?.[GET_LOGIN_MODULE_CONTENT]?.loginEmailMobileErrMessage,
  );
  const texts: ResetTexts = page.data?.[GET_RESET_PWD_CONTENT] ?? {};
  const numberTexts: VerifyTexts | undefined = numberPage.data?.[GET_ATTACH_SIM];
  return { page: unlessFailed(page), texts, mobileLabel: numberTexts?.frmFields?.mobileLabel, emailPrompt };
}

export type NewPasswordTexts = Texts<
  | 'compHeading'
  | 'compHeadingDescription'
  | 'alertSuccessSuffixMsg'
  | 'frmLabelPin'
  | 'pinRequiredValidationMsg'
  | 'pinLengthValidationMsg'
  | 'compResendPinText'
  | 'frmLabelNewPwd'
  | 'frmLabelReEnterNewPwd'
  | 'frmBtnPrimaryLabel'
>;

export function useNewPasswordContent() {
  const page = useContentPage(
    ({ aemUser }) => aemUser.createNewPassword,
    urlConstants.FETCH_CREATE_NEW_PASSWORD_CONTENT_URL,
    () => fetchCreateNewPasswordContentRequest(),
  );
  const texts: NewPasswordTexts = page.data?.[GET_CREATE_PWD_CONTENT] ?? {};
  return { page: unlessFailed(page), texts };
}

export interface ChangeTexts {
  changePasswordHeading?: string;
  frmFields?: Texts<
    'oldPasswordLabel' | 'newPasswordLabel' | 'confirmNewPasswordLabel' | 'ctaButtonLabel' | 'ctaCancelLabel'
  >;
  validationMessages?: Texts<'invalidOldPassowordMsg'>;
}

export function useChangeContent() {
  const page = useContentPage(
    ({ aemUser }) => aemUser.passChangeForm,
    urlConstants.FETCH_PASSWORD_CHANGE_FORM_CONTENT_URL,
    () => fetchPasswordChangeFormContentRequest(),
    { always: true },
  );
  const successTitle: string | undefined = useSelector(
    ({ aemUser }: RootState) => aemUser.profile.data?.[GET_MY_PROFILE_CONTENT]?.changePasswordSuccessMsg,
  );
  const texts: ChangeTexts = page.data?.[GET_CHANGE_PASSWORD_CONTENT] ?? {};
  return { page: unlessFailed(page), texts, successTitle };
}
