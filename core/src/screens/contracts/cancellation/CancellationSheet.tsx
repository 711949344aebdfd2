import { cleanHtmlSpacing } from '@/common/html/clean';
import { toContentUrl } from '@/common/links/url';
import { linksOutside } from '@/components/cards/linksOutside';
import { BottomSheetModalBrf } from '@/components/kit/BottomSheetModalBrf';
import { ButtonVariants } from '@/theme/designSystemVariants';
import type { CancellationSheetContent } from './cancellationContent';

export const resolveSheetIcon = ({ image }: CancellationSheetContent) =>
  (image?.desktop?.src && toContentUrl(image.desktop.src)) || undefined;

interface SheetActions {
  onPrimary(): void;
  /** Without it the sheet has one button. */
  onSecondary?(): void;
}

function buildSheetButtons({ buttons }: CancellationSheetContent, { onPrimary, onSecondary }: SheetActions) {
  const button = (label: string | undefined, variant: ButtonVariants, onPress?: () => void) =>
    label && onPress ? { children: label, variant, onPress } : undefined;
  return {
    primaryCta: button(buttons?.primaryCta?.label, ButtonVariants.BUTTON_PRIMARY, onPrimary),
    secondaryCta: button(buttons?.secondaryCta?.label, ButtonVariants.BUTTON_OUTLINE_SECONDARY, onSecondary),
  };
}

interface CancellationSheetProps extends SheetActions {
  isVisible: boolean;
  content?: CancellationSheetContent;
  onClose(): void;
  onDismiss(): void;
}

/** Tells why a request failed, or asks before the form is left. */
export function CancellationSheet({
  isVisible,
  content = {},
  onClose,
  onDismiss,
  ...actions
}: CancellationSheetProps) {
  return (
    <BottomSheetModalBrf
      isVisible={isVisible}
      enablePanDownToClose={false}
      icon={resolveSheetIcon(content)}
      title={content.title?.text}
      description={cleanHtmlSpacing(content.description)}
      isHtmlDescription
      htmlDescriptionProps={{ renderersProps: linksOutside }}
      buttons={buildSheetButtons(content, actions)}
      // The kit also calls it for a sheet that was hidden from here.
      onClose={() => isVisible && onClose()}
      onDismiss={onDismiss}
    />
  );
}
