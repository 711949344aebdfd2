import { useSyncExternalStore } from 'react';
import { Modal, type ModalProps } from 'react-native';
import { consentQuestion } from '@/platform/consentManager';

const isConsentAsked = () => Boolean(consentQuestion.current());

/**
 * A layer over the whole screen. It waits while the customer is asked for consent: the latest layer lies on top, and
 * an iPhone shows only one.
 */
export function ScreenLayer(props: ModalProps) {
  const isWaiting = useSyncExternalStore(consentQuestion.watch, isConsentAsked);
  return isWaiting ? null : <Modal {...props} />;
}
