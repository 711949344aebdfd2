import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import * as types from '@/common/constants/contentTypes';
import type { RootState } from '@/common/store/stateAccess';
import type { Dynamic } from '@/common/types/dynamic';
import { API } from '@/gateway/graphql/API';
import { sendSMSOTP, verifyOTP } from '@/gateway/graphql/documents/codes';
import { ActiveRetentionBanner } from '@/screens/contracts/ActiveRetentionBanner';
import { ContractInfoCard } from '@/screens/contracts/ContractInfoCard';
import { NewPlanDetail } from '@/screens/contracts/NewPlanDetail';
import { PostpaidPromotion, type PostpaidPromotionProps } from '@/screens/contracts/PostpaidPromotion';
import { RetentionRenewBanner } from '@/screens/contracts/RetentionRenewBanner';
import { type CustomerProps, showCustomerGallery } from './customer';

const tell =
  (what: string) =>
  (...told: unknown[]) =>
    console.info(what, ...told);

/** Enters the code that a contract's end is told for. */
async function prove(msisdn: string) {
  await API.post(sendSMSOTP, { msisdn });
  await API.post(verifyOTP, { msisdn, otpCode: '123456' });
}

function Contract({ page, navigation }: CustomerProps) {
  const [isOpen, setOpen] = useState(false);
  const msisdn = useSelector(({ oldReducer }: RootState) => oldReducer.userDetails?.phone);
  useEffect(() => {
    if (msisdn) prove(msisdn).catch(tell('no code'));
  }, [msisdn]);
  return (
    <ContractInfoCard
      showCancelButton
      msisdn={msisdn}
      navigation={navigation}
      aemContent={page[types.CONTRACT_INFO]}
      showTab={isOpen}
      setShowTab={setOpen}
      contractDurationInfo={24}
      showLoading={tell('loading')}
    />
  );
}

const pending =
  'From 1 March 2027: <b>25 GB</b> for 24 months, with <b>50 % off</b> for the first six of them.';

/** A banner of the page by a field that it has, after `change` has made something of it. */
function Promotion({
  field,
  change,
  ...customer
}: { field: string; change?: Dynamic } & PostpaidPromotionProps) {
  const blocks = useSelector(
    ({ aemOffers }: RootState): Dynamic[] => (aemOffers.roVeririDashboard as Dynamic).dataArray,
  );
  const banner = blocks.find((block) => block[field]);
  // As the dashboard does with what it writes over a picture.
  const mobileImage =
    change || customer.retentionEligible ? banner?.[field].bgImage?.mobile : banner?.mobileImage;
  return (
    <PostpaidPromotion
      bannerDetails={banner && { ...banner, mobileImage, ...change }}
      onPress={tell('promotion')}
      onClosePress={tell('close')}
      {...customer}
    />
  );
}

const renewal = 'dynamicRetentionPromoBanner';
const contract = 'dynamicPostpaidPromoBanner';
const promoted = { isDynamicPromotion: true, promoDuration: 6, promotionDiscount: 50 };

showCustomerGallery(
  'Contracts',
  [
    ['Contract card', Contract],
    ['Renewal', ({ page }) => <RetentionRenewBanner aemContent={page[types.RETENTION_BANNER_DE]} />],
    [
      'A renewal that waits',
      ({ page }) => (
        <NewPlanDetail aemDashboardPlans={page[types.GET_DASHBOARD_PLANS]} pendingRetentionText={pending} />
      ),
    ],
    [
      'As an alert',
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
    ['Promotion', () => <Promotion field={contract} />],
    [
      'One that can be closed',
      () => <Promotion field={renewal} change={{ ...promoted, showCloseButton: true }} />,
    ],
    ['A renewal', () => <Promotion field={renewal} retentionEligible />],
    ['A renewal with a promotion', () => <Promotion field={renewal} change={promoted} retentionEligible />],
    [
      'A contract with a promotion',
      () => <Promotion field={contract} change={promoted} isPrepaidDynamicPromo />,
    ],
    [
      'Without its picture',
      () => <Promotion field={renewal} change={{ ...promoted, mobileImage: '/no.png' }} />,
    ],
  ],
  'sanne',
);
