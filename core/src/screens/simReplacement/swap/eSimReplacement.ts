import { useSelector } from 'react-redux';
import { AppFlows } from '@/common/enums/journeys';
import type { RootState } from '@/common/store/stateAccess';
import { useConfigJs } from '@/content/configJs';

/** Whether numbers of the own network get an eSIM in place of a card. */
export const useESimReplacement = () =>
  useConfigJs(({ eSimConfigs }) =>
    Boolean(eSimConfigs?.enabled && eSimConfigs.enabledFlows?.includes(AppFlows.APP_FMVNO_ESIM_REPLACEMENT)),
  );

/** The pages are named after the kind of the new SIM, where there are two kinds. */
export function useReplacementTitle(isESimOn: boolean | undefined) {
  const title = useSelector(({ oldReducer }: RootState) => oldReducer.orderSimReplacementTitle);
  return isESimOn ? title : null;
}
