import type { ReactElement } from 'react';
import { InputStatusType } from '@/common/enums/display';
import { inputIcons } from './inputIcons';

const icons: Partial<Record<string, ReactElement>> = {
  [InputStatusType.ACTIVE]: inputIcons.iconCircleCrossGray,
  [InputStatusType.SUCCESS]: inputIcons.iconCircleCheckGreen,
  [InputStatusType.FAIL]: inputIcons.iconCircleCrossRed,
};

/** What stands at the end of a text field in one of the states of `InputStatusType`, if anything. */
export const getIconByInputStatus = (status: string | undefined): ReactElement | undefined =>
  icons[status ?? ''];
