import type { ReactElement } from 'react';
import { InputStatusType } from '@/common/enums/display';
import { iconMapping } from './iconMapping';

const icons: Partial<Record<string, ReactElement>> = {
  [InputStatusType.ACTIVE]: iconMapping.iconCircleCrossGray,
  [InputStatusType.SUCCESS]: iconMapping.iconCircleCheckGreen,
  [InputStatusType.FAIL]: iconMapping.iconCircleCrossRed,
};

/** What stands at the end of a text field in one of the states of `InputStatusType`, if anything. */
export const getIconByInputStatus = (status: string | undefined): ReactElement | undefined =>
  icons[status ?? ''];
