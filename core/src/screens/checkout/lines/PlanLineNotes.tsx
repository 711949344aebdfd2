/*
 * Draws the remarks below a line of the checkout, one under the other. PlanLineNotes passes its
 * whole set of facts on to small components, and RoamingNote, Renewal and MissingDetails judge for
 * themselves whether they apply and return null if not. Their conditions mix the line's own facts,
 * the country in Config, and what the store and the user's state say; the wording comes from
 * useLineTexts. Nothing is kept here: a turned switch or a pressed card goes straight to the
 * callbacks in the props.
 */
import { useSelector } from 'react-redux';
import { Config } from '@/common/config/config';
import { FR, NL } from '@/common/constants/countries';
import { PlanType } from '@/common/enums/plans';
import { isStringNotEmpty } from '@/common/format/values';
import { isESimEnabledForSimOnlyFlow } from '@/common/remote/contentGates';
import type { RootState } from '@/common/store/stateAccess';
import { isUserLoggedIn, userHasAttachedMsisd } from '@/common/user/userState';
import { TEST_IDS } from '@/components/testIds';
import type { CartItem } from '@/gateway/graphql/documents/cart';
import type { DashboardPlan } from '@/gateway/graphql/documents/dashboard';
import type { CartPlan } from '@/state/cart/cartPlans';
import { BoltOnExpiryNote } from './BoltOnExpiryNote';
import { InfoDisclaimerCard } from './InfoDisclaimerCard';
import { Note, Separator } from './LineCard';
import { useLineTexts } from './lineTexts';
import { RenewalSwitch } from './RenewalSwitch';

export interface PlanLineFacts {
  planDetail?: Partial<CartPlan>;
  planType?: string;
  /** Those of the number that it is for, as far as they are known. */
  runningPlans?: DashboardPlan[] | null;
  /** With a menu; else with buttons at its foot. */
  isPlan?: boolean;
  isFreeSim?: boolean;
  /** The cart holds a free SIM together with a prepaid plan. */
  isFreeSimAvailableWithPlan?: boolean;
  isGuestUser?: boolean;
  isRenewableBoltonEnabled?: boolean;
  onProvideRequiredMissingInfo?(): void;
  /** The French buyer turned the renewal on or off. */
  autoRenewSwitchCallback?(isRecurring: boolean): void;
}

/**
 * Without an item the line has no cart entry to consult: the bolt-on renewal text stays away, and
 * a French renewal counts as on.
 */
type Props = PlanLineFacts & { item?: CartItem };

/** What a buyer should know of a line before paying for it. */
export function PlanLineNotes(line: Props) {
  const texts = useLineTexts();
  // Both must agree: the cart's setting for this bolt-on and the flag from the caller. A missing
  // item or setting gives undefined, which draws nothing.
  const isRenewable = line.item?.boltonSetting?.renewablePurchaseAllowed && line.isRenewableBoltonEnabled;
  return (
    <>
      <RoamingNote {...line} />
      {line.planType === PlanType.BOLT_ON && texts.boltonExpiryConfigs?.enableBoltonExpiryInfo && (
        <BoltOnExpiryNote plans={line.runningPlans ?? []} />
      )}
      <Renewal {...line} />
      {isRenewable && <Note testID={TEST_IDS.INFOBOX_LABEL_DESC}>{texts.autoRenewBoltonDescription}</Note>}
      <MissingDetails {...line} />
    </>
  );
}

function RoamingNote({ planType, isFreeSim, isFreeSimAvailableWithPlan }: Props) {
  const note = useLineTexts().esimConfigs?.simOnlyRoamingBlockingDisclaimer;
  const isOnESim = useSelector(
    ({ oldReducer }: RootState) => oldReducer.eSIMConfigs.isESIMSelected && isESimEnabledForSimOnlyFlow(),
  );
  // The return has to stay below both hooks, since React needs the same hooks in each render. The
  // text is for a prepaid plan that shares the cart with a free SIM, not for the free SIM's own
  // line.
  if (!note || !isOnESim || !isFreeSimAvailableWithPlan || isFreeSim || planType !== PlanType.PRE_PAID)
    return null;
  return (
    <>
      <Separator />
      <Note>{note}</Note>
    </>
  );
}

function Renewal({ planDetail, planType, isFreeSim, item, autoRenewSwitchCallback }: Props) {
  const { prepaidAutoRenewDesc, postpaidAutoRenewDesc } = useLineTexts();
  // The flag is compared as the string 'true'; a boolean true would not match. This case comes
  // before the exclusions below, so a French bolt-on with the flag gets the switch too.
  if (Config.countryCode === FR && planDetail?.autoRenew === 'true') {
    const isRecurring = item ? Boolean(item.recurring) : true;
    return <RenewalSwitch isRecurring={isRecurring} onChange={autoRenewSwitchCallback} />;
  }
  if (Config.countryCode === NL || planType === PlanType.BOLT_ON || isFreeSim) return null;
  // A prepaid line that doesn't recur leaves this undefined, and its note then has neither text
  // nor icon.
  const renews = item?.recurring ? prepaidAutoRenewDesc : undefined;
  return (
    <Note hasIcon={Boolean(renews)} testID={TEST_IDS.EXPANDABLEPLAN_LABEL_AUTORENEW}>
      {planType === PlanType.PRE_PAID ? renews : postpaidAutoRenewDesc}
    </Note>
  );
}

function MissingDetails({ planType, isPlan, isFreeSim, isGuestUser, onProvideRequiredMissingInfo }: Props) {
  const { missingInfoLabel } = useLineTexts();
  const needsBuyer = isPlan && planType !== PlanType.ADD_ON && !isGuestUser && !isFreeSim;
  // A first name settles it: no card. Without one, a logged-in user is asked when no msisd is
  // attached, and needsBuyer counts only for somebody who is not logged in. So a guest with a plan
  // sees nothing.
  const isMissing = useSelector(
    ({ oldReducer }: RootState) =>
      !isStringNotEmpty(oldReducer.userDetails?.firstName) &&
      (isUserLoggedIn() ? !userHasAttachedMsisd() : needsBuyer),
  );
  if (!isMissing) return null;
  return (
    <InfoDisclaimerCard
      messageText={missingInfoLabel || 'Please provide the required missing information.'}
      onPress={onProvideRequiredMissingInfo}
    />
  );
}
