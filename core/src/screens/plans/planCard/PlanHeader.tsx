import { View } from 'react-native';
import { testIDForContainer } from '@/common/screen/testIds';
import { ArrowLink } from '@/components/cards/ArrowLink';
import { CardText } from '@/components/cards/CardText';
import { InfoButton } from '@/components/cards/InfoButton';
import { TEST_IDS } from '@/components/testIds';
import { ExtraDataBadges } from './ExtraDataBadges';
import { styles } from './planCardStyles';
import type { PlanRow } from './planRow';
import { getRenewalLine } from './renewal';
import type { PlanList } from './usePlanList';

interface PlanHeaderProps {
  plan: PlanRow;
  list: PlanList;
}

/** The plan's name, and until when it runs. */
export function PlanHeader({ plan, list }: PlanHeaderProps) {
  const { name, planInfo, offer, price } = plan;
  const isGift = offer?.type?.toUpperCase() === 'BOLTON' && price === 0;
  return (
    <View style={styles.header}>
      <View style={styles.titleRow}>
        <View style={styles.title}>
          <CardText
            look="title"
            testID={TEST_IDS.ACTIVEPLANSTATSVPREPAIDNEW_LABEL_NAME + name.replaceAll(' ', '')}
            style={styles.name}
          >
            {name}
          </CardText>
          {list.extraData.length > 0 && (
            <View style={styles.badges}>
              <ExtraDataBadges labels={list.extraData} accessibilityID={plan.offerId} />
            </View>
          )}
        </View>
        {planInfo && !isGift && (
          <View style={styles.infoIcon}>
            <InfoButton
              about={name}
              testID={TEST_IDS.INFO_ICON + name}
              onPress={() => list.infoIconPressCallback?.(plan)}
            />
          </View>
        )}
      </View>
      {!planInfo?.showTextualPlanInfoPopup && <RenewalLine plan={plan} list={list} />}
    </View>
  );
}

function RenewalLine({ plan, list }: PlanHeaderProps) {
  const { addons, aemContent } = list;
  const addon = addons.getAddonState(plan.offerId);
  const endLabel = addon?.canCancel && aemContent?.renewableAddOnCancelLabel;
  return (
    <View
      {...testIDForContainer(TEST_IDS.RENEWABLE_ADDON_HEADER_ROW + plan.offerId)}
      style={styles.renewalRow}
    >
      <CardText look="quiet" testID={TEST_IDS.ACTIVEPLANSTATSVPREPAIDNEW_LABEL_EXPIRATION}>
        {getRenewalLine(plan, aemContent, list.userBillingType, addon)}
      </CardText>
      {endLabel ? (
        <ArrowLink
          label={endLabel}
          onPress={() => addons.openCancelConfirmation(plan)}
          testID={TEST_IDS.RENEWABLE_ADDON_TEXTBUTTON_CANCEL + plan.offerId}
          style={styles.end}
        />
      ) : null}
    </View>
  );
}
