import Toast, { type ToastShowParams } from 'react-native-toast-message';

/** Drawn once, above every screen; `config` has a layout for each type of toast. */
export { default as ToastHost, type ToastConfig, type ToastConfigParams } from 'react-native-toast-message';

export type ToastOptions = ToastShowParams;

export const toast = {
  show: (options: ToastOptions): void => Toast.show(options),
  hide: (): void => Toast.hide(),
};
