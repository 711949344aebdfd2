import { phone } from './_phone';

export async function setStringAsync(text: string) {
  phone.handedOver.push({ to: 'clipboard', what: text });
  return true;
}
