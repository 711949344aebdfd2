import { useState } from 'react';
import { useSelector } from 'react-redux';
import { GET_ATTACH_SIM_CONTENT } from '@/common/constants/contentTypes';
import { VariantTypes } from '@/common/enums/content';
import { useLater } from '@/common/hooks/timers';
import { userHasAttachedMsisd } from '@/common/user/userState';
import { useSimCountry } from '@/components/sims/simFacts';
import { fetchAttachSimContentRequest } from '@/content/aemUser';
import { useConfigJs } from '@/content/configJs';
import { useContentPage } from '@/content/useContentPage';
import { selectIsContractCustomer } from '@/state/purchase/prepaidCustomer';
import type { ManageSimContent } from './manageSimContent';
import { usePukRequest } from './usePukRequest';
import { useSimBlockStatus } from './useSimBlockStatus';
import { type ManageSimNavigation, useSimList } from './useSimList';

/** How long the sign of a pull shows before the page is asked for anew, in milliseconds. */
const PULL_TIME = 2000;

/** What the page of the SIMs shows, and what it can do. */
export function useManageSim(navigation: ManageSimNavigation) {
  const { later } = useLater();
  const list = useSimList(navigation);
  const page = useContentPage(fetchAttachSimContentRequest, { always: true });
  const content: ManageSimContent = page.data?.[GET_ATTACH_SIM_CONTENT] ?? {};
  const block = useSimBlockStatus({
    data: list.entries,
    navigation,
    blockSimAemContent: content.simCardBlock,
  });
  const puk = usePukRequest(navigation);
  const [isRefreshing, setRefreshing] = useState(false);

  const isPostpaid = useSelector(selectIsContractCustomer);
  const hasNumber = useSelector(() => userHasAttachedMsisd());
  const { holdsSeveral } = useSimCountry();
  const addsByContract = useConfigJs(
    (config) => config.applicationConfigs?.multiMsisdnsConfigs?.postpaid?.enabled,
  );

  const refresh = () => {
    setRefreshing(true);
    later(PULL_TIME, () => {
      setRefreshing(false);
      list.reload();
      block.reload();
      if (!page.data) page.retry();
    });
  };

  return {
    // Without its content the page still tells a PUK, in its own words.
    needed: page.status === 'failure' ? list.needed : [page, list.needed],
    title: page.data?.header?.title as string | undefined,
    content,
    list,
    block,
    puk,
    isPostpaid,
    isSecondary: content.variant === VariantTypes.Secordary,
    showsPicker: content.msisdnSwitch?.variant === VariantTypes.Radio && list.isPostpaidMultiMsisdnEnabled,
    offersAttach: !addsByContract && !isPostpaid && hasNumber && list.allowsAttachment && holdsSeveral,
    isRefreshing,
    refresh,
  };
}
