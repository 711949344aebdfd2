import type { AddressContent } from '@/components/address/addressTexts';

/** A title, or a kind of document. Its name is what the list shows, and what is sent. */
export interface NamedOption {
  name?: string;
}

type NameText = `${'first' | 'last'}Name${'Label' | 'Placeholder' | 'ErrorRequired' | 'ErrorPattern'}`;
type ChoiceText = `${'title' | 'document'}${'Label' | 'Placeholder' | 'ErrorRequired'}`;

/** The block with every text of the registration's form. */
export interface RegistrationContent extends AddressContent, Partial<Record<NameText | ChoiceText, string>> {
  legalRegistrationLabel?: string;
  titleOptions?: NamedOption[];
  dobLabel?: string;
  dobPlaceholder?: string;
  dobError?: string;

  registrationLabel?: string;
  simRegistrationInfo?: string;
  documentTypes?: NamedOption[];
  documentNumberLabel?: string;
  documentNumberPlacholder?: string;
  documentNumberErrorPattern?: string;

  cityErrorRequired?: string;
  cityPatternError?: string;
  additionalDeliveryLabel?: string;
  additionalDeliveryPlaceholder?: string;

  simChoiceButtonLabel?: string;
}

/** What is said of a SIM that needs no registration any more. */
export interface RegisteredMessages {
  errorAlreadyActivatedMessage?: string;
  errorAlreadyActivatedBody?: string;
  dashboardButtonLabel?: string;
}
