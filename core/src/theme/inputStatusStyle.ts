import { stylesInputField } from './sharedStyles';

/** The frame of a text field in one of the states of `InputStatusType`. */
export const getStyleByInputStatus = (status: string | undefined): object =>
  (stylesInputField as Partial<Record<string, object>>)[status ?? ''] ?? stylesInputField.default;
