/*
 * Lays out the renewal page from a single model that the hook builds out of the screen's props.
 * The model's request state goes to the surrounding screen, and the model itself to the period,
 * offer and order sections and to the bar in the footer. An alert in the model switches the page
 * over: the sections and the bar give way to a notice.
 */
import { Screen } from '@/components/layout/Screen';
import { TEST_IDS } from '@/components/testIds';
import { Heading } from '@/components/text/Heading';
import type { GermanProps } from '../german/configuratorParams';
import { CurrentPlan } from '../german/parts/CurrentPlan';
import { InformationBanner } from '../widgets/InformationBanner';
import { MoreDatails } from '../widgets/MoreDatails';
import { NumberBox } from '../widgets/NumberBox';
import { NoOffers } from './parts/NoOffers';
import { OfferSection } from './parts/OfferSection';
import { RenewalBar, RenewalOrderSection } from './parts/order';
import { PeriodSection } from './parts/PeriodSection';
import { renewalID } from './renewalRows';
import { useRenewalConfigurator } from './useRenewalConfigurator';

/** What a German customer is offered for staying, and what that comes to. */
export function RenewalConfigurator(screen: GermanProps) {
  // Called once here and handed down, so that the sections and the bar work from the same choices
  // and prices.
  const model = useRenewalConfigurator(screen);
  // The alert decides in two places, the footer and the body. They have to agree, or an order bar
  // would stand below a page without offers.
  const { alert, banner } = model;
  const { heading, currentPlanSection: current } = model.texts;
  const { currentPlanDetails } = model.account;

  // The title from the loaded page comes first, and the one from the route fills in until then or
  // when the page has none.
  return (
    <Screen
      title={model.page.data?.header?.title || screen.route.params?.title}
      header={{ showActionIcons: true }}
      ground="tinted"
      page={model.needed}
      scrollProps={{ showsVerticalScrollIndicator: false }}
      footer={!alert && <RenewalBar model={model} />}
      isFooterRaised
    >
      <NumberBox />
      {banner && <InformationBanner isDERetention {...banner} />}
      {currentPlanDetails && (
        <CurrentPlan
          plan={currentPlanDetails}
          title={current?.title}
          unit={current?.unitsLabels}
          perMonth={current?.validityLabel}
          description={current?.planDetails}
        />
      )}
      {heading ? (
        <Heading
          level={1}
          testID={renewalID(TEST_IDS.RETENTION_CONFIGURATOR, TEST_IDS.TEXT_CHOOSE_NEW_PLAN_TITTLE)}
        >
          {heading}
        </Heading>
      ) : null}
      {alert ? (
        <NoOffers {...alert} />
      ) : (
        <>
          <PeriodSection model={model} />
          <OfferSection model={model} />
          <RenewalOrderSection model={model} />
        </>
      )}
      <MoreDatails {...model.details.sheet} />
    </Screen>
  );
}
