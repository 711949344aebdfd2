import { Alert } from 'react-native';

export interface DialogButton {
  text: string;
  style?: 'default' | 'cancel' | 'destructive';
  onPress?(): void;
}

/** The system's own alert. Without buttons it has one, "OK". */
export const showDialog = (
  title: string,
  message?: string,
  buttons?: DialogButton[],
  options?: { cancelable?: boolean; onDismiss?(): void },
): void => Alert.alert(title, message, buttons, options);
