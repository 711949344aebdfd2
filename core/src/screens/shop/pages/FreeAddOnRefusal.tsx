import { FailurePlanPopUp } from '@/components/purchase/FailurePlanPopUp';
import type { useFreeAddOn } from './useFreeAddOn';

/** Says why the number can't have a free add-on, in the content's words. */
export function FreeAddOnRefusal({
  refusal: { texts, isVisible },
  closeRefusal,
}: Pick<ReturnType<typeof useFreeAddOn>, 'refusal' | 'closeRefusal'>) {
  const button = texts?.buttons?.continue;
  return (
    <FailurePlanPopUp
      isHtmlContent
      isVisible={isVisible}
      title={texts?.title}
      description={texts?.description}
      navigationButtonTitle={button?.label}
      navigationButtonLink={button && (button.link ?? '')}
      onPressNavigationButton={closeRefusal}
      onPressClose={closeRefusal}
      onClose={closeRefusal}
    />
  );
}
