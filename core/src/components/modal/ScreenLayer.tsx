import { useSyncExternalStore } from 'react';
import { useTranslation } from 'react-i18next';
import { removeHtmlTags } from '@/common/html/clean';
import { LayerToast } from '@/components/toasts/toastConfig';
import { Layer, type LayerProps } from '@/platform/screen/Layer';
import { allowSecondPress } from '@/platform/screen/SecondPress';
import { consentQuestion } from '@/platform/vendors/consentManager';
import { SecondPressGuard } from './SecondPressGuard';

/** A title, as a rule. Where the content has left that out, the layer is called a notice. */
export type LayerName = string | null | undefined;

const isConsentAsked = () => Boolean(consentQuestion.current());

/**
 * A bare layer over the whole screen; a pop-up is a `Sheet`, a `Dialog` or a `Modal`. It waits while the customer is
 * asked for consent: the latest layer lies on top, and an iPhone shows only one.
 */
export function ScreenLayer({
  name,
  visible = true,
  onBack,
  children,
  ...props
}: Omit<LayerProps, 'name'> & { name: LayerName }) {
  const { t } = useTranslation();
  /** Whoever leaves by a key can press at once what has opened the layer. */
  const goBack = () => {
    allowSecondPress();
    onBack?.();
  };
  const isHeldBack = useSyncExternalStore(consentQuestion.watch, isConsentAsked);
  return (
    <Layer
      {...props}
      visible={visible}
      onBack={onBack && goBack}
      isHeldBack={isHeldBack}
      name={removeHtmlTags(name).trim() || t('popUp')}
    >
      {children}
      {visible && <SecondPressGuard />}
      {visible && <LayerToast />}
    </Layer>
  );
}
