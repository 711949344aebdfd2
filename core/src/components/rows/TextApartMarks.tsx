import type { ReactNode } from 'react';
import {
  CircleSvgIcon,
  TextApartCheckIcon,
  TextApartRadioOnIcon,
  TextApartRadioOutlineOffIcon,
  TextApartRadioOutlineOnIcon,
} from '@/components/icons/choices';
import { iconMapping } from '@/components/icons/iconMapping';
import { TEST_IDS } from '@/components/testIds';
import { SemanticColors } from '@/theme/designTokens';
import { COLORS } from '@/theme/palette';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';
import { Box } from './Box';

export interface TextApartMarksProps {
  checkBoxEnable?: boolean;
  checkBoxOn?: boolean;
  /** A radio button that fills when it is selected. */
  radioButton?: boolean;
  radioButtonEnable?: boolean;
  /** One that stays an outline. */
  radioButtonOutline?: boolean;
  radioOutlineButtonEnable?: boolean;
  /** Stands in for a selected radio button of either kind. */
  radioOn?: ReactNode;
  /** A grey disc in place of the filling radio button. */
  isDisable?: boolean;
  isReskinDisabled?: boolean;
  accessibilityID?: string;
}

export const hasMarks = (marks: TextApartMarksProps) =>
  Boolean(
    marks.checkBoxEnable ||
      marks.isDisable ||
      marks.radioButton ||
      marks.radioButtonEnable ||
      marks.radioButtonOutline ||
      marks.radioOutlineButtonEnable,
  );

/** As wide as the selected button, so that the text stays where it is. */
const besideText = { width: 24, alignItems: 'center' } as const;

/** The boxes and buttons before a row's text. They only show: the row's caller takes the presses. */
export function TextApartMarks({
  checkBoxEnable,
  checkBoxOn,
  radioButton,
  radioButtonEnable,
  radioButtonOutline,
  radioOutlineButtonEnable,
  radioOn,
  isDisable,
  isReskinDisabled,
  accessibilityID = '',
}: TextApartMarksProps) {
  const reskin = useReskinStyle(isReskinDisabled);
  const link = reskin(ReskinTypes.color, { color: SemanticColors.iconLink });
  return (
    <>
      {checkBoxEnable && (
        <Box id={`${TEST_IDS.CHECK_BOX_BLUE_ICON}-${checkBoxOn ? '' : 'unchecked'}`}>
          {checkBoxOn ? <TextApartCheckIcon backgroundColor={link} /> : iconMapping.UncheckBoxDefault}
        </Box>
      )}
      {isDisable && <CircleSvgIcon />}
      {!isDisable && radioButtonEnable && (
        <Box id={TEST_IDS.RADIO_ON_ICON + (radioOn ? 'Custom' : '')}>
          {radioOn || <TextApartRadioOnIcon rectColor={link} />}
        </Box>
      )}
      {!isDisable && radioButton && !radioButtonEnable && (
        <Box id={TEST_IDS.RADIO_OFF_ICON} style={besideText}>
          {iconMapping.RadioOff}
        </Box>
      )}
      {radioOutlineButtonEnable &&
        (radioOn || (
          <Box id={accessibilityID + TEST_IDS.TEXTAPART_RADIO_BUTTON_ON}>
            <TextApartRadioOutlineOnIcon color={link ?? COLORS.tuvoraFuschia} />
          </Box>
        ))}
      {radioButtonOutline && !radioOutlineButtonEnable && (
        <Box id={accessibilityID + TEST_IDS.TEXTAPART_RADIO_BUTTON_OFF}>
          <TextApartRadioOutlineOffIcon />
        </Box>
      )}
    </>
  );
}
