import { useSelector } from 'react-redux';
import type { RootState } from '@/common/store/stateAccess';
import type { GermanProps } from './german/configuratorParams';
import { GermanConfigurator } from './german/GermanConfigurator';
import { RenewalConfigurator } from './renewal/RenewalConfigurator';

/** Where a German contract is ordered, changed to another plan, or renewed. */
export function PostPaidScreen(screen: GermanProps) {
  const phone = useSelector(({ oldReducer }: RootState) => oldReducer.userDetails?.phone);
  const Configurator = screen.route.params?.isRetentionConfigurator
    ? RenewalConfigurator
    : GermanConfigurator;
  // Nothing that was answered or chosen for one number holds for another.
  return <Configurator key={phone} {...screen} />;
}
