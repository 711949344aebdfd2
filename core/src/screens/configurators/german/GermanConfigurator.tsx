import { APP_CONSTANTS } from '@/common/constants/appValues';
import { Screen } from '@/components/layout/Screen';
import { MoreDatails } from '../widgets/MoreDatails';
import { NumberBox } from '../widgets/NumberBox';
import { durationOptions } from './choices';
import type { GermanProps } from './configuratorParams';
import { ChangeQuestion } from './parts/ChangeQuestion';
import { CurrentPlan } from './parts/CurrentPlan';
import { LengthSection } from './parts/LengthSection';
import { OrderBar, OrderSection } from './parts/order';
import { VolumeSection } from './parts/VolumeSection';
import { useConfigurator } from './useConfigurator';

/** Length and volume of a new contract, or of the plan that a running one changes to. */
export function GermanConfigurator(screen: GermanProps) {
  const model = useConfigurator(screen);
  const { texts } = model;
  const { currentPlanDetails } = model.account;

  return (
    <Screen
      title={model.title || screen.route.params?.title}
      header={{ showActionIcons: true }}
      ground="tinted"
      page={model.needed}
      isBusy={model.isBusy}
      scrollProps={{ showsVerticalScrollIndicator: false }}
      footer={<OrderBar model={model} />}
      isFooterRaised
    >
      <NumberBox />
      {currentPlanDetails && (
        <CurrentPlan
          plan={currentPlanDetails}
          title={texts.currentPlanLabel}
          unit={texts.dataGBLabel || 'GB'}
          perMonth={texts.monthDurationLabel || APP_CONSTANTS.fallbackDEPerMonthLabel}
          description={texts.durationMinutesLabel || APP_CONSTANTS.fallbackDEUnlimitedNational}
        />
      )}
      <LengthSection {...model} options={durationOptions(texts)} />
      <VolumeSection model={model} />
      <OrderSection model={model} />
      <MoreDatails {...model.details.sheet} />
      <ChangeQuestion model={model} navigation={screen.navigation} />
    </Screen>
  );
}
