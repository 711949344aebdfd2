import { useTranslation } from 'react-i18next';
import { Pressable, Text, View } from 'react-native';
import { testIDForContainer, testIDForText } from '@/common/screen/testIds';
import { TextIconButton } from '@/components/buttons/TextIconButton';
import { RightArrowBoldSvg } from '@/components/icons/arrows';
import { InfoIconSVG } from '@/components/icons/signs';
import { TEST_IDS } from '@/components/testIds';
import { SemanticColors } from '@/theme/designTokens';
import { Theme } from '@/theme/palette';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';
import { ExtraDataBadges } from './ExtraDataBadges';
import { refreshed, styles } from './planCardStyles';
import type { PlanRow } from './planRow';
import { getRenewalLine } from './renewal';
import type { PlanList } from './usePlanList';

interface PlanHeaderProps {
  plan: PlanRow;
  list: PlanList;
}

/** The plan's name, and until when it runs. */
export function PlanHeader({ plan, list }: PlanHeaderProps) {
  const { t } = useTranslation();
  const reskin = useReskinStyle();
  const { name, planInfo, offer, price } = plan;
  const isGift = offer?.type?.toUpperCase() === 'BOLTON' && price === 0;

  return (
    <View style={styles.header}>
      <View style={styles.titleRow}>
        <View style={styles.title}>
          <Text
            {...testIDForText(TEST_IDS.ACTIVEPLANSTATSVPREPAIDNEW_LABEL_NAME + name.replaceAll(' ', ''))}
            role="heading"
            style={[styles.name, reskin(ReskinTypes.font, refreshed.name)]}
          >
            {name}
          </Text>
          <ExtraDataBadges labels={list.extraData} accessibilityID={plan.offerId} />
        </View>
        {planInfo && !isGift && (
          <Pressable
            role="button"
            aria-label={`${t('moreInformation')}: ${name}`}
            testID={TEST_IDS.INFO_ICON + name}
            hitSlop={14}
            onPress={() => list.infoIconPressCallback?.(plan)}
            style={({ pressed }) => [styles.infoIcon, pressed && { opacity: 0.5 }]}
          >
            <InfoIconSVG
              width={18}
              height={18}
              stroke={reskin(ReskinTypes.color, {
                color: SemanticColors.iconHighlight,
                old: Theme.primaryColors.tuvoraBlue,
              })}
            />
          </Pressable>
        )}
      </View>
      {!planInfo?.showTextualPlanInfoPopup && <RenewalLine plan={plan} list={list} />}
    </View>
  );
}

function RenewalLine({ plan, list }: PlanHeaderProps) {
  const reskin = useReskinStyle();
  const { addons, aemContent } = list;
  const addon = addons.getAddonState(plan.offerId);
  const endLabel = addon?.canCancel && aemContent?.renewableAddOnCancelLabel;
  return (
    <View
      {...testIDForContainer(TEST_IDS.RENEWABLE_ADDON_HEADER_ROW + plan.offerId)}
      style={styles.renewalRow}
    >
      <Text
        {...testIDForText(TEST_IDS.ACTIVEPLANSTATSVPREPAIDNEW_LABEL_EXPIRATION)}
        style={[styles.renewal, reskin(ReskinTypes.font, refreshed.quiet)]}
      >
        {getRenewalLine(plan, aemContent, list.userBillingType, addon)}
      </Text>
      {endLabel ? (
        <ArrowLink
          label={endLabel}
          onPress={() => addons.openCancelConfirmation(plan)}
          testID={TEST_IDS.RENEWABLE_ADDON_TEXTBUTTON_CANCEL + plan.offerId}
        />
      ) : null}
    </View>
  );
}

interface ArrowLinkProps {
  label: string;
  onPress(): void;
  testID: string;
}

export function ArrowLink({ label, onPress, testID }: ArrowLinkProps) {
  const reskin = useReskinStyle();
  const color = reskin(ReskinTypes.color, {
    color: SemanticColors.iconLink,
    old: Theme.primaryColors.tuvoraChambray,
  });
  return (
    <TextIconButton
      accessibilityID={testID}
      onPress={onPress}
      style={styles.link}
      textStyle={[styles.linkText, reskin(ReskinTypes.font, refreshed.link)]}
      renderRightIcon={<RightArrowBoldSvg width={12} height={12} stroke={color} />}
    >
      {label}
    </TextIconButton>
  );
}
