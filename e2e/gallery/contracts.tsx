import { useState } from 'react';
import { useSelector } from 'react-redux';
import * as types from '@/common/constants/contentTypes';
import type { RootState } from '@/common/store/stateAccess';
import type { Dynamic } from '@/common/types/dynamic';
import { ActiveRetentionBanner } from '@/screens/contracts/ActiveRetentionBanner';
import { ContractInfoCard } from '@/screens/contracts/ContractInfoCard';
import { NewPlanDetail } from '@/screens/contracts/NewPlanDetail';
import { PostpaidPromotion } from '@/screens/contracts/PostpaidPromotion';
import { RetentionRenewBanner } from '@/screens/contracts/RetentionRenewBanner';
import { type CustomerProps, showCustomerGallery } from './customer';

const tell =
  (what: string) =>
  (...told: unknown[]) =>
    console.info(what, ...told);

function Contract({ page, navigation, ...more }: CustomerProps & Dynamic) {
  const [isOpen, setOpen] = useState(false);
  const msisdn = useSelector(({ oldReducer }: RootState) => oldReducer.userDetails?.phone);
  return (
    <ContractInfoCard
      msisdn={msisdn}
      navigation={navigation}
      aemContent={page[types.CONTRACT_INFO]}
      showTab={isOpen}
      setShowTab={setOpen}
      contractDurationInfo={24}
      showLoading={tell('loading')}
      {...more}
    />
  );
}

const pending =
  'From 1 March 2027: <b>25 GB</b> for 24 months, with <b>50 % off</b> for the first six of them.';

const promotion =
  (change: Dynamic = {}, more: Dynamic = {}) =>
  ({ page }: CustomerProps) => {
    const banner = page[types.GET_DASHBOARD_BANNER];
    return (
      <PostpaidPromotion
        bannerDetails={{ ...banner, ...change }}
        onPress={tell('promotion')}
        onClosePress={tell('close')}
        {...more}
      />
    );
  };

showCustomerGallery('Contracts', [
  ['Contract card', Contract],
  ['Renewal', ({ page }) => <RetentionRenewBanner aemContent={page[types.RETENTION_BANNER_DE]} />],
  [
    'A renewal that waits',
    ({ page }) => (
      <NewPlanDetail aemDashboardPlans={page[types.GET_DASHBOARD_PLANS]} pendingRetentionText={pending} />
    ),
  ],
  [
    'The same as an alert',
    ({ page }) => (
      <NewPlanDetail
        showBrfAlert
        aemDashboardPlans={page[types.GET_DASHBOARD_PLANS]}
        pendingRetentionText={pending}
      />
    ),
  ],
  [
    'A renewal that runs',
    ({ page }) => <ActiveRetentionBanner text={page[types.GET_DASHBOARD_PLANS].activeRetentionBanner} />,
  ],
  [
    'The same as an alert',
    ({ page }) => (
      <ActiveRetentionBanner showBrfAlert text={page[types.GET_DASHBOARD_PLANS].activeRetentionBanner} />
    ),
  ],
  ['Promotion', promotion()],
  ['Promotion that can be closed', promotion({ showCloseButton: true })],
]);
