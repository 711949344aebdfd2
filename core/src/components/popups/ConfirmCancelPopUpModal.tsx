import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { CLICK_EVENTS } from '@/common/enums/analytics';
import { BottomSheetModalBrf } from '@/components/kit/BottomSheetModalBrf';
import type { ButtonProps } from '@/components/kit/Button';
import { Modal } from '@/components/modal/Modal';
import { TEST_IDS } from '@/components/testIds';
import { useConfigJs } from '@/content/configJs';
import { ButtonVariants } from '@/theme/designSystemVariants';
import { ConfirmCard, type ConfirmCardProps } from './ConfirmCard';

interface ConfirmCancelPopUpModalProps extends ConfirmCardProps {
  /** The question has gone: the place for whatever follows an answer. */
  onDismiss?(): void;

  /* In place of the card; `title` still names it for screen readers. */
  content?: boolean;
  children?: ReactNode;
  childrenStyle?: StyleProp<ViewStyle>;
  modalStyle?: StyleProp<ViewStyle>;

  /** Asks in the sheet of the refreshed look, where the content allows it. */
  enableBrfModal?: boolean;
  /* Of the sheet: what analytics calls its buttons, and what else they are given. */
  confirmClickEvent?: string;
  cancelClickEvent?: string;
  primaryCtaProps?: Partial<ButtonProps>;
  secondaryCtaProps?: Partial<ButtonProps>;
}

/** Asks yes or no. Its buttons leave it open: the caller hides it. */
export function ConfirmCancelPopUpModal({
  isVisible,
  onDismiss,
  content,
  children,
  childrenStyle,
  modalStyle,
  enableBrfModal,
  confirmClickEvent,
  cancelClickEvent,
  primaryCtaProps,
  secondaryCtaProps,
  ...card
}: ConfirmCancelPopUpModalProps & { isVisible?: boolean }) {
  const isSheetAllowed = useConfigJs((config) => config.applicationConfigs?.enableBrfModal);
  const { onClose } = card;
  // The sheet has no box to tick.
  if (enableBrfModal && isSheetAllowed && !card.isCheckBox) {
    return (
      <BottomSheetModalBrf
        isVisible={isVisible}
        onClose={onClose}
        onDismiss={onDismiss}
        title={card.title}
        description={card.description}
        isHtmlDescription
        buttons={{
          primaryCta: {
            children: card.confirmTitle,
            onPress: card.onConfirm,
            disabled: card.isConfirmButtonDisabled,
            variant: ButtonVariants.BUTTON_PRIMARY,
            accessibilityID: TEST_IDS.CONFIRM_CANCELPP_BUTTON_CONFIRM,
            clickEvent: confirmClickEvent || CLICK_EVENTS.CONFIRM_CANCEL_POPUP_MODAL,
            ...primaryCtaProps,
          },
          secondaryCta: {
            children: card.cancelTitle,
            onPress: card.onCancel,
            variant: ButtonVariants.BUTTON_FILLED_ONDARK,
            accessibilityID: TEST_IDS.CONFIRM_CANCELPP_BUTTON_CANCEL,
            clickEvent: cancelClickEvent || CLICK_EVENTS.CANCEL_CONFIRM_CANCEL_POPUP_MODAL,
            ...secondaryCtaProps,
          },
        }}
      />
    );
  }
  return (
    <Modal
      name={card.title}
      isVisible={isVisible}
      onClose={onClose}
      onDismiss={() => {
        onClose?.();
        onDismiss?.();
      }}
      style={[styles.sheet, modalStyle]}
    >
      {content ? <View style={childrenStyle}>{children}</View> : <ConfirmCard {...card} />}
    </Modal>
  );
}

const styles = StyleSheet.create({ sheet: { margin: 0, justifyContent: 'center' } });
