import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { APP_USER, RAF_LINK_GEN_TYPE } from '@/common/constants/contentValues';
import { VariantTypes } from '@/common/enums/content';
import type { Dynamic } from '@/common/types/dynamic';
import { Guard } from '@/components/layout/Guard';
import { drawFeature } from '@/content/blocks/featureBlocks';
import type { Navigation } from '@/navigation/moveTo';
import { ScreenMap } from '@/navigation/routes';
import { ReferAndEarnCard } from '@/screens/support/referral/ReferAndEarnCard';
import { useRafData } from '@/screens/support/referral/useRafData';
import { findNextBanner } from './nextBanner';
import type { Banner } from './resultContent';
import type { Result } from './useResult';

/** Below a result that is no failed payment: the invitation to refer a friend, or the banner whose turn it is. */
export function Promotions({
  result,
  facts,
  user,
  hasPlan,
  navigation,
}: Result & { navigation: Navigation }) {
  const { banners: block, referral } = facts.page;
  const invites = result.invitesFriends && Boolean(referral);
  const { updateCustomerRAF, ...records } = useRafData(invites, ScreenMap.PaymentConfirmationScreen);
  const referring = { ...records, earnNowCTA: updateCustomerRAF };

  const hasBanners = block?.variant === VariantTypes.Transactional && Boolean(block.banners?.length);
  const isHiddenInApp = block?.hideUserType?.some((type) => type.includes(APP_USER));
  const [banner, setBanner] = useState<Banner>();
  useEffect(() => {
    if (hasBanners && !isHiddenInApp) findNextBanner(block.banners ?? [], user).then(setBanner);
  }, []);

  const referCard = (aemData: Dynamic) => (
    <ReferAndEarnCard
      {...referring}
      aemData={aemData}
      screenType={ScreenMap.PaymentConfirmationScreen}
      containerStyle={styles.referCard}
    />
  );
  if (!hasBanners) return invites && !facts.params.isESIMSelected ? referCard(referral) : null;
  if (isHiddenInApp || banner?.bannerType === RAF_LINK_GEN_TYPE) return referCard(block.rafProps);
  if (!banner) return null;
  return (
    <View>
      <Guard what="banner">
        {drawFeature('DashboardDynamicBanner', {
          ...referring,
          aemContent: block,
          rafProps: block.rafProps,
          navigation,
          isActivePlan: hasPlan,
          currentBannerSequence: banner.appSequence,
        })}
      </Guard>
    </View>
  );
}

const styles = StyleSheet.create({ referCard: { marginHorizontal: 0, marginBottom: 0, borderRadius: 16 } });
