import { showSystemDialog } from '../browser/systemDialog';
import type * as phone from './dialog';

export const showDialog: typeof phone.showDialog = (title, message, buttons, options) => {
  const choices = buttons?.length ? buttons : [{ text: 'OK' } as phone.DialogButton];
  showSystemDialog({ title, message, choices, cancelable: options?.cancelable }).then((choice) => {
    if (choice < 0) options?.onDismiss?.();
    else choices[choice]?.onPress?.();
  });
};
