import { askForAttachCode, openActivationPage, requestAttachCode } from '@/screens/sims/attach/attachCode';
import type { DashboardModel } from '../model/DashboardModel';

/** Sends a code to a number that the customer wants to attach. */
export async function sendVerifyMobileReq({ latest, set, navigation }: DashboardModel, number: string) {
  if (latest().attachSimAsked) return;
  set({ busy: true, attachSimAsked: true, attachSimNumber: number });
  const { outcome, text } = await requestAttachCode(number, latest().blocks.attachSim?.attachSimModal);
  set({ busy: false, attachSimAsked: false });
  // The customer has thought better of it.
  if (!latest().attachSimVisible) return;
  if (outcome === 'refused') set({ attachSimError: text });
  else set({ attachSimVisible: false, activateSimVisible: outcome === 'notActive' });
  if (outcome === 'sent') askForAttachCode(navigation, number, text);
}

export function openActivation({ set }: DashboardModel, link?: string) {
  set({ activateSimVisible: false });
  return openActivationPage(link);
}
