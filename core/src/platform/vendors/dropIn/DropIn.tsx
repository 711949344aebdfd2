import { type ComponentType, type Ref, useImperativeHandle, useState } from 'react';
import { CardForm } from './CardForm';
import type { FormProps } from './form';
import { Confirmation, DirectDebitForm, IdealForm } from './otherForms';
import { textsIn } from './texts';
import type {
  DropInConfiguration,
  DropInError,
  DropInHandle,
  DropInLook,
  DropInMethod,
  SubmittedData,
} from './types';

export interface DropInProps {
  ref: Ref<DropInHandle>;
  configuration: DropInConfiguration;
  methods: DropInMethod[];
  look: DropInLook;
  /* One of these three follows each start and each action, once the form has left the screen. */
  onSubmit(data: SubmittedData): void;
  onAdditionalDetails(data: { details: { redirectResult: string } }): void;
  onError(error: DropInError): void;
}

const forms: Partial<Record<string, ComponentType<FormProps>>> = {
  scheme: CardForm,
  sepadirectdebit: DirectDebitForm,
  ideal: IdealForm,
};

const CANCELED = 'Payment canceled by shopper';

/** A form that is open, or on its way out with or without what was entered. */
type Opening = { type: string; isVisible: boolean; data?: SubmittedData };

/**
 * The payment provider's forms, which hand what the customer enters to the app and keep nothing. They don't encrypt
 * card numbers, as a provider's kit does: put that in this folder's place before real cards are taken.
 */
export function DropIn({ ref, configuration, methods, look, ...handlers }: DropInProps) {
  const [opening, setOpening] = useState<Opening>();

  useImperativeHandle(ref, () => ({
    start: (type) => setOpening({ type, isVisible: true }),
    async handleAction({ url = '' }) {
      const redirectResult = await look.showBankPage(url);
      if (redirectResult) handlers.onAdditionalDetails({ details: { redirectResult } });
      else handlers.onError({ errorCode: 'leftAtBank', message: CANCELED });
    },
  }));

  if (!opening) return null;
  const { type, isVisible, data } = opening;
  const { amount, returnUrl } = configuration;
  const say = textsIn(look.language);
  const Form = forms[type] ?? Confirmation;

  /** The first press decides. */
  const leave = (entered?: SubmittedData) =>
    setOpening((known) => (known?.isVisible ? { type, isVisible: false, data: entered } : known));
  const report = () => {
    setOpening(undefined);
    if (data) handlers.onSubmit(data);
    else handlers.onError({ errorCode: 'canceledByShopper', message: CANCELED });
  };

  return (
    <Form
      method={methods.find((method) => method.type === type) ?? { type }}
      configuration={configuration}
      look={look}
      say={say}
      frame={{
        isVisible,
        buttonLabel: amount?.value ? say('pay', look.formatAmount(amount)) : say('confirm'),
        onClose: () => leave(),
        onDismiss: report,
      }}
      submit={(entered) => leave({ ...entered, returnUrl })}
    />
  );
}
