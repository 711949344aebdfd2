import { useSelector } from 'react-redux';
import { Config } from '@/common/config/config';
import type { RootState } from '@/common/store/stateAccess';
import { validateCountryCode } from '@/common/validate/phoneNumbers';
import { MemoryCardSvg } from '@/components/icons/things';
import { TitleWithSelectionText } from '@/components/rows/TitleWithSelectionText';
import { usePostpaidMultiMsisdn } from '@/state/usePostpaidMultiMsisdn';

/** Tells a customer with several contracts which of them this is about. */
export function NumberBox() {
  const phone = useSelector(({ oldReducer }: RootState) => oldReducer.userDetails?.phone);
  const { isPostpaidMultiMsisdnEnabled } = usePostpaidMultiMsisdn();
  if (!isPostpaidMultiMsisdnEnabled) return null;
  return (
    <TitleWithSelectionText
      text={validateCountryCode(phone, Config.countryCode)}
      frontIcon={<MemoryCardSvg />}
    />
  );
}
