import { phone } from './_phone';

export const startActivityAsync = async (action: string) =>
  void phone.handedOver.push({ to: 'system', what: action });
