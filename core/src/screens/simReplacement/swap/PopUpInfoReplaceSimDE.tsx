import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { EErrorCodes } from '@/common/enums/errors';
import { ESimReplacementModalType } from '@/common/enums/sims';
import { escapeHtml } from '@/common/html/build';
import { cleanEmptyParagraphs } from '@/common/html/clean';
import type { RootState } from '@/common/store/stateAccess';
import { SuccessCard } from '@/components/cards/success/SuccessCard';
import { getDynamicValues } from '@/content/contentTexts';
import { CardModal, cardInModal } from '../journey/CardModal';
import type { DialogContent } from './swapContent';

const { NONE, EMAIL_CONFIRMATION_DIALOG, EMAIL_UPDATE_DIALOG, PLASTIC_SIM_CONFIRMATION_DIALOG } =
  ESimReplacementModalType;
const { ALREADY_USED_PUK_OR_ICCID, INVALID_PUK_AND_ICCID } = ESimReplacementModalType;

interface Kind {
  entry: keyof DialogContent;
  hasSecondButton?: boolean;
  /** What shows when it is closed without a button. */
  backTo?: string;
}

const kinds: Partial<Record<string, Kind>> = {
  [EMAIL_CONFIRMATION_DIALOG]: { entry: EMAIL_CONFIRMATION_DIALOG, hasSecondButton: true },
  [EMAIL_UPDATE_DIALOG]: {
    entry: EMAIL_UPDATE_DIALOG,
    hasSecondButton: true,
    backTo: EMAIL_CONFIRMATION_DIALOG,
  },
  [PLASTIC_SIM_CONFIRMATION_DIALOG]: { entry: PLASTIC_SIM_CONFIRMATION_DIALOG, hasSecondButton: true },
  [EErrorCodes.PUK_CODE_ALREADY_USED]: { entry: ALREADY_USED_PUK_OR_ICCID },
  [EErrorCodes.ICCID_ALREADY_USED]: { entry: ALREADY_USED_PUK_OR_ICCID },
  [EErrorCodes.INVALID_ICCID]: { entry: INVALID_PUK_AND_ICCID },
  [EErrorCodes.INVALID_PUKCODE]: { entry: INVALID_PUK_AND_ICCID },
  [EErrorCodes.ACTIVATE_IDLE_SIM_REPLACEMENT_DATA_VALIDATION_FAILED]: { entry: INVALID_PUK_AND_ICCID },
};

interface PopUpInfoProps {
  /** One of `ESimReplacementModalType`, or the code of a failed activation. */
  openDialogType: string;
  setOpenDialogType?(kind: string): void;
  eSimModalConfigs?: DialogContent;
  onPressNavigationButton?(): void;
  onPressSecondaryNavButton?(): void;
  /** It has closed and gone. */
  onDismiss?(): void;
}

/** The questions and the refusals of the German replacement. What a button does is the caller's to say. */
export function PopUpInfoReplaceSimDE({ openDialogType, eSimModalConfigs = {}, ...on }: PopUpInfoProps) {
  const { t } = useTranslation();
  const email = useSelector(({ oldReducer }: RootState) => oldReducer.userDetails?.emailId);
  // It keeps its words on its way out.
  const [shown, setShown] = useState(openDialogType);
  if (openDialogType !== NONE && openDialogType !== shown) setShown(openDialogType);

  const kind = kinds[shown];
  const texts = (kind && eSimModalConfigs[kind.entry]) ?? {};
  const values = shown === EMAIL_CONFIRMATION_DIALOG ? [escapeHtml(email)] : [];
  const body = cleanEmptyParagraphs(getDynamicValues(texts.description, values));
  const isQuestion = kind?.hasSecondButton;
  const ownTitle = t(isQuestion ? 'confirmation' : 'somethingWentWrong');
  return (
    <CardModal
      name={texts.heading || ownTitle}
      isVisible={openDialogType !== NONE}
      onClose={() => on.setOpenDialogType?.(kind?.backTo ?? NONE)}
      onDismiss={on.onDismiss}
    >
      <SuccessCard
        lightMode
        hideIcon
        style={cardInModal}
        title={texts.heading || (body ? undefined : ownTitle)}
        htmlText={body}
        showNavigationButton
        navigationButtonTitle={texts.buttonText || t(isQuestion ? 'continueLabel' : 'back')}
        onPressNavigationButton={on.onPressNavigationButton}
        secondaryNavigationButtonTitle={isQuestion ? texts.secondButtonText : undefined}
        onPressSecondaryNavButton={on.onPressSecondaryNavButton}
      />
    </CardModal>
  );
}
