import { DateDialog } from './DateDialog';

interface DatePickerProps {
  open: boolean;
  /** Where the wheel starts each time. */
  date: Date;
  minimumDate?: Date;
  maximumDate?: Date;
  locale?: string;
  title?: string;
  confirmText?: string;
  cancelText?: string;
  /** Called with the date on the wheel. The caller closes the dialog, here and when it is cancelled. */
  onConfirm(date: Date): void;
  onCancel(): void;
}

const firstDate = new Date(1900, 0, 1);
const lastDate = new Date(2100, 11, 31);

/** The date dialog of forms on iOS. */
export const DatePicker = ({
  open,
  minimumDate = firstDate,
  maximumDate = lastDate,
  ...dialog
}: DatePickerProps) => (
  <DateDialog {...dialog} isOpen={open} minimumDate={minimumDate} maximumDate={maximumDate} />
);
