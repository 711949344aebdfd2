import type { EmailChangeCodes } from '@/common/enums/errors';
import type { Texts } from '@/common/types/texts';
import type { MultiMsisdnConfirmation } from '../page/profileContent';

/** How asking for another address can end. */
export type EmailResultCode = (typeof EmailChangeCodes)[Exclude<
  keyof typeof EmailChangeCodes,
  'OLD_EMAIL_NOT_VERIFIED'
>];

export type EmailMessages = Texts<
  'emailRequiredMsg' | 'emailInValidMsg' | 'confirmEmailNotMatchMsg' | 'emailAlreadyExistsErrorMsg'
>;

/** What the section of e-mail and password reads of the profile's block. */
export interface EmailContent extends Texts<'sectionEmailPasswordHeading' | 'changeEmailHeading'> {
  frmFields?: Texts<
    | 'emailLabel'
    | 'emailPlaceholder'
    | 'passwordLabel'
    | 'editLinkLabel'
    | `${'newEmail' | 'newConfirmEmail'}${'Label' | 'Placehodler'}`
  > & { hideEditCtaLabel?: boolean; hideEditEmail?: boolean };
  validationMessages?: EmailMessages;
  changeEmailPopup?: { multiMsisdnConfirmation?: MultiMsisdnConfirmation };
  emailChangeMessages?: Partial<
    Record<EmailResultCode, Texts<'title' | 'body' | 'ctaLabel' | 'ctaLink' | 'infoText'>>
  >;
}
