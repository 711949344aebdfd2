import { useSelector } from 'react-redux';
import { Config } from '@/common/config/config';
import type { RootState } from '@/common/store/stateAccess';
import { validateCountryCode } from '@/common/validate/phoneNumbers';
import { MemoryCardSvg } from '@/components/icons/things';
import { TitleWithSelectionText } from '@/components/rows/TitleWithSelectionText';
import { usePostpaidMultiMsisdn } from '@/state/contracts/usePostpaidMultiMsisdn';
import { SemanticColors } from '@/theme/designTokens';
import { COLORS } from '@/theme/palette';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';

/** Tells a customer with several contracts which of them this is about: the named one, else the selected. */
export function NumberBox({ msisdn }: { msisdn?: string }) {
  const selected = useSelector(({ oldReducer }: RootState) => oldReducer.userDetails?.phone);
  const { isPostpaidMultiMsisdnEnabled } = usePostpaidMultiMsisdn();
  const color = useReskinStyle()(ReskinTypes.color, {
    color: SemanticColors.iconLink,
    old: COLORS.tuvoraFuschia,
  });
  if (!msisdn && !isPostpaidMultiMsisdnEnabled) return null;
  return (
    <TitleWithSelectionText
      text={validateCountryCode(msisdn ?? selected, Config.countryCode)}
      frontIcon={<MemoryCardSvg width={20} height={24} color={color} />}
    />
  );
}
