import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { LogsManager } from '@/analytics/LogsManager';
import { CreativeSlot } from '@/analytics/logTypes';
import type { DynamicPromotionInfo } from '@/common/content/promoBanners';
import { escapeHtml } from '@/common/html/build';
import { followLink } from '@/common/slots';
import { Button } from '@/components/buttons/Button';
import { OutlineInfoLinkAIcon } from '@/components/cards/OutlineInfoLinkAIcon';
import { HTMLTextComponent } from '@/components/html/HTMLTextComponent';
import { iconMapping } from '@/components/icons/iconMapping';
import { TEST_IDS } from '@/components/testIds';
import { Heading } from '@/components/text/Heading';
import { getDynamicValues } from '@/content/contentTexts';
import { ScreenMap } from '@/navigation/routes';
import { SemanticColors } from '@/theme/designTokens';
import { COLORS, Theme } from '@/theme/palette';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';
import { type ContractContent, formatContractDate } from './contractContent';

export interface RenewSectionProps {
  aemContent: ContractContent;
  /** Another contract follows this one, or this is the one that follows. */
  isRenewed: boolean;
  isRenewable?: boolean | null;
  isAutomaticRenew?: boolean | null;
  eligibleFrom?: string | null;
  dynamicRetentionBannerInfo?: DynamicPromotionInfo | null;
}

/** How a contract goes on: by a renewal now, by itself, or by a renewal later. */
export function RenewSection(props: RenewSectionProps) {
  const { aemContent, isRenewed, isRenewable, isAutomaticRenew, eligibleFrom } = props;
  const reskin = useReskinStyle();
  const navigation = useNavigation();
  const { renewable, autoRenewable, notRenewable } = aemContent.currentContract ?? {};

  if (isRenewable && renewable) return <RenewOffer {...props} />;
  if (isRenewed && !isAutomaticRenew) return null;

  const note = isAutomaticRenew ? autoRenewable : notRenewable;
  const day = formatContractDate(eligibleFrom, aemContent);
  // A sentence about a day that nobody knows would have a hole.
  if (!note || (!day && note.text?.includes('{0}'))) return null;
  const backgroundColor = isAutomaticRenew
    ? reskin(ReskinTypes.color, { color: SemanticColors.bgSelected, old: COLORS.tuvoraLightBlue })
    : reskin(ReskinTypes.color, { color: SemanticColors.bgWeak, old: Theme.monochromeColors.grey6 });
  return (
    <View style={[styles.note, { backgroundColor }]}>
      {note.label ? (
        <Heading level={3} tone="strong">
          {note.label}
        </Heading>
      ) : null}
      <HTMLTextComponent
        isFlush
        text={getDynamicValues(note.text, [day])}
        navigation={navigation}
        accessibilityID={
          isAutomaticRenew ? TEST_IDS.CONTRACT_AUTO_RENEW_DESCRIPTION : TEST_IDS.CONTRACT_NOT_RENEWABLE
        }
      />
    </View>
  );
}

function RenewOffer({ aemContent, dynamicRetentionBannerInfo: promotion }: RenewSectionProps) {
  const reskin = useReskinStyle();
  const navigation = useNavigation();
  const { label = '', text, link, appNavigationLink } = aemContent.currentContract?.renewable ?? {};

  const onPressRenew = () => {
    const logs = LogsManager.getInstance();
    const selectedPromotionLog = {
      promotion_id: appNavigationLink,
      promotion_name: promotion?.promotionId ?? '',
      creative_slot: CreativeSlot.contractInfo,
      creative_name: label,
      entry_point: CreativeSlot.contractInfo,
    };
    logs.logSelectPromotion(selectedPromotionLog);
    followLink(link, { navigation, appNavigationLink, selectedPromotionLog });
    logs.logContractRenew();
  };

  return (
    <View style={styles.offer}>
      <Button
        capitalize
        outlineColor={reskin(ReskinTypes.color, { color: SemanticColors.buttonPrimaryBg })}
        onPress={onPressRenew}
        clickEvent={ScreenMap.PostPaidScreenNL}
        accessibilityID={TEST_IDS.RENEW_CTA_PROMO}
      >
        {label}
      </Button>
      {promotion && text ? (
        <OutlineInfoLinkAIcon
          icon={iconMapping.promoIcon}
          htmlText={getDynamicValues(
            text,
            [promotion.promoDuration, promotion.promotionDiscount].map(escapeHtml),
          )}
          style={styles.promotion}
          accessibilityID={TEST_IDS.CONTRACT_RENEW_CTA_DESCRIPTION}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  note: { gap: 4, padding: 16, borderRadius: 8 },
  offer: { gap: 12 },
  promotion: { marginHorizontal: 0, marginVertical: 0, marginTop: 0, marginBottom: 0, alignItems: 'center' },
});
