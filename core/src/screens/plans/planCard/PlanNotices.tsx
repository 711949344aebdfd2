import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { Config } from '@/common/config/config';
import { NL } from '@/common/constants/countries';
import { ESIMessageCardType } from '@/common/enums/display';
import { capitalizeFirstLetter } from '@/common/format/texts';
import { Button } from '@/components/buttons/Button';
import { MessageCard } from '@/components/cards/MessageCard';
import { OutlineInfo } from '@/components/cards/OutlineInfo';
import { SuccessTick } from '@/components/icons/signs';
import { TieredPromotionIcon } from '@/components/icons/things';
import { TEST_IDS } from '@/components/testIds';
import { useConfigJs } from '@/content/configJs';
import { ButtonVariants } from '@/theme/designSystemVariants';
import { SemanticColors } from '@/theme/designTokens';
import { Theme } from '@/theme/palette';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';
import { styles } from './planCardStyles';
import {
  getBlockedChangeNotice,
  getDiscountedRenewalNotice,
  getPlanChangeNotice,
  getPromotionNotice,
  getQueuedPlanNotice,
} from './planNotices';
import type { PlanRow } from './planRow';
import type { PlanList } from './usePlanList';

const { fuschia, saffron, lightGreen } = Theme.secondaryColors;

/** What there is to know about the plan's future. */
export function PlanNotices({ plan, list }: { plan: PlanRow; list: PlanList }) {
  const { t } = useTranslation();
  const reskin = useReskinStyle();
  const dateFormat = useConfigJs((config) => config.dateFormats?.UK_FULL_DATE_FORMAT);
  const next = plan.queuedPlanName || t('yourNextPlan');
  const queued = getQueuedPlanNotice(plan, next, list);
  const promotions = [getPromotionNotice(plan, list), getDiscountedRenewalNotice(plan, list, dateFormat)];
  const blocked = getBlockedChangeNotice(plan, list);
  const change = getPlanChangeNotice(plan, list);
  if (![queued, ...promotions, blocked, change].some(Boolean)) return null;

  const promotionIcon = (
    <TieredPromotionIcon
      width={24}
      height={24}
      color={reskin(ReskinTypes.color, { color: SemanticColors.buttonPrimaryBg, old: fuschia })}
    />
  );
  return (
    <View style={styles.notices}>
      {queued && (
        <OutlineInfo
          queuePlanDisclaimer={queued}
          queuedPlanName={next}
          onLinkClicked={() =>
            list.infoIconPressCallback?.({ ...plan.queuedPlan, name: capitalizeFirstLetter(next) })
          }
          accessibilityID={TEST_IDS.DASH_QUEUE_CHANGEPLAN_MESSAGE + plan.queuedPlan?.offerId}
        />
      )}
      {promotions.map(
        (text, index) =>
          text && (
            <OutlineInfo
              key={index}
              text={text}
              icon={promotionIcon}
              style={{ borderColor: fuschia }}
              borderColor={SemanticColors.borderBrand}
              accessibilityID={TEST_IDS.DASH_RENEWPRICEMESSAGE_OUTLINE}
            />
          ),
      )}
      {blocked && (
        <OutlineInfo
          showBrfAlert
          brfAlertVariant="WARNING"
          text={blocked}
          strokeColor={saffron}
          borderColor={SemanticColors.borderWarning}
          accessibilityID={TEST_IDS.DASH_CANT_CHANGEPLAN_OUTLINE}
        />
      )}
      {change && <PlanChangeNotice text={change} plan={plan} list={list} />}
    </View>
  );
}

/** The change itself, which can be taken back until its day. */
function PlanChangeNotice({ text, plan, list }: { text: string; plan: PlanRow; list: PlanList }) {
  const { aemContent: texts, planChange } = list;
  if (Config.countryCode === NL) {
    return (
      <OutlineInfo
        showBrfAlert
        brfAlertTitle={texts?.changePlanLabel}
        brfAlertCtas={{
          main: {
            variant: ButtonVariants.BUTTON_LINK,
            children: texts?.cancelLabel,
            onPress: planChange.openOverlay,
            accessibilityID: TEST_IDS.DASHBOARD_CHANGE_BUNDLE_CANCEL_REQUEST + plan.offerId,
          },
        }}
        text={text}
        onCancelRequestClick={planChange.openOverlay}
        icon={<SuccessTick width={20} height={20} />}
        style={{ borderColor: lightGreen }}
        borderColor={SemanticColors.borderSuccess}
        accessibilityID={TEST_IDS.DASH_CHANGEPLAN_OUTLINE}
      />
    );
  }
  return (
    <>
      <Button
        outline
        accessibilityID={TEST_IDS.MESSAGE_CARD_BUTTON_CANCELREQUEST}
        onPress={planChange.openOverlay}
      >
        {texts?.cancelLabel || 'Cancel Request'}
      </Button>
      <MessageCard
        cardType={ESIMessageCardType.INFO}
        stickMessage={false}
        showRightIcon={false}
        messageText={text}
        textStyle={{ color: Theme.primaryColors.darkChambray }}
        style={styles.changeNotice}
      />
    </>
  );
}
