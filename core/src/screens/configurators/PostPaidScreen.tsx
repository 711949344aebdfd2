import { useState } from 'react';
import { useSelector } from 'react-redux';
import type { RootState } from '@/common/store/stateAccess';
import type { GermanProps } from './german/configuratorParams';
import { GermanConfigurator } from './german/GermanConfigurator';
import { RenewalConfigurator } from './renewal/RenewalConfigurator';

/** Where a German contract is ordered, changed to another plan, or renewed. */
export function PostPaidScreen({ navigation, route }: GermanProps) {
  const phone = useSelector(({ oldReducer }: RootState) => oldReducer.userDetails?.phone);
  const [openedFor] = useState(phone);
  const Configurator = route.params?.isRetentionConfigurator ? RenewalConfigurator : GermanConfigurator;
  // Nothing that was answered or chosen for one number holds for another, nor does the plan whose card led here.
  const params = phone === openedFor ? route.params : { ...route.params, offerId: undefined };
  return <Configurator key={phone} navigation={navigation} route={{ ...route, params }} />;
}
