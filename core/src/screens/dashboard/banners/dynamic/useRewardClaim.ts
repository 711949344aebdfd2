import { useEffect } from 'react';
import { useSelector, useStore } from 'react-redux';
import { STORAGE_KEYS } from '@/common/constants/storageKeys';
import { dayjs } from '@/common/dates/dayjs';
import { OfferRewardStatus } from '@/common/enums/plans';
import { inKeyValueStore, isRecord, storedJson } from '@/common/storage/stored';
import type { RootState } from '@/common/store/stateAccess';
import { postUpdateBannerClickRequest } from '@/state/apiMinor';

export type ClaimOutcome = (typeof OfferRewardStatus)[keyof typeof OfferRewardStatus];

interface Claim {
  rewardType: string;
  date: string;
}

/** What was claimed on this phone, by reward and number. */
const claims = storedJson<Partial<Record<string, Claim>>>(
  inKeyValueStore,
  STORAGE_KEYS.CLICKED_BANNERS,
  {},
  isRecord,
);

/** Sent and not answered yet. The banner may be drawn anew meanwhile. */
let sent: { key: string; rewardType: string } | undefined;

/** Only a claim that went through counts, so that after a failure the next press tries again. */
function keepClaim() {
  if (!sent) return;
  const { key, rewardType } = sent;
  sent = undefined;
  claims.update((all) => ({ ...all, [key]: { rewardType, date: dayjs().format() } }));
}

const isStillClaimed = (claim: Claim | undefined, days: number) =>
  claim !== undefined && dayjs().diff(claim.date, 'day') <= days;

interface ClaimInputs {
  /** The selected number has a plan, to which a reward can be added. */
  isActivePlan?: boolean;
  /** Until the same reward can be claimed again. */
  days: number;
  onEnd?(outcome: ClaimOutcome): void;
}

/** Claims the reward of a banner for the selected number. */
export function useRewardClaim({ isActivePlan, days, onEnd }: ClaimInputs) {
  const store = useStore<RootState>();
  const record = useSelector(({ apiMinor }: RootState) => apiMinor.updateBannerClick);

  useEffect(() => {
    if (record.status !== 'success') return;
    keepClaim();
    onEnd?.(OfferRewardStatus.claimedSuccessfully);
  }, [record]);

  return async (reward: string | number) => {
    const rewardType = String(reward);
    const msisdn = store.getState().oldReducer.userDetails?.phone ?? '';
    const key = rewardType + msisdn;
    if (!isActivePlan) {
      onEnd?.(OfferRewardStatus.failureWithNoActiveBundle);
      return;
    }
    if (isStillClaimed((await claims.read())[key], days)) {
      onEnd?.(OfferRewardStatus.alreadyClaimed);
      return;
    }
    if (store.getState().apiMinor.updateBannerClick.status === 'loading') return;
    sent = { key, rewardType };
    store.dispatch(postUpdateBannerClickRequest({ msisdn, rewardType }));
  };
}
