import { ContractConfigurator } from './nl/ContractConfigurator';
import type { ConfiguratorProps } from './nl/configuratorParams';
import { PlanChange } from './nl/planChange/PlanChange';

/** Where a Dutch contract is ordered, renewed, or changed to another bundle. */
export function PostPaidScreenNL(screen: ConfiguratorProps) {
  const { isChangePlan, isRetentionConfigurator } = screen.route.params ?? {};
  if (isChangePlan) return <PlanChange {...screen} />;
  // A link may ask the open screen for something else, to which no choice carries over.
  return <ContractConfigurator key={isRetentionConfigurator ? 'renewal' : 'new'} {...screen} />;
}
