import { useState } from 'react';
import { Button } from 'react-native';
import { Config } from '@/common/config/config';
import { setAEMURL } from '@/common/config/countrySettings';
import { changeLanguage } from '@/common/locales/language';
import type { Action } from '@/common/store/stateAccess';
import { FailurePlanPopUp } from '@/components/purchase/FailurePlanPopUp';
import { fetchConfigContentRequest } from '@/content/aemOffers';
import {
  customerNotEligible,
  updateGlobalModal,
  updateQueuePlanErrorModal,
  updateQueuePlanModal,
} from '@/gateway/store/oldActions';
import { GlobalModals } from '@/navigation/modals/GlobalModals';
import { store } from '@/store';
import { showGallery } from './gallery';

/* `?country=DE&language=de` shows them elsewhere; `&content=none` before their texts are here. */
const query = new URLSearchParams(window.location.search);
Config.countryCode = query.get('country') ?? 'GB';
setAEMURL(Config.countryCode);
changeLanguage(query.get('language')).then(() => {
  if (!query.has('content')) store.dispatch(fetchConfigContentRequest());
});

const raise = (title: string, action: Action): [string, () => React.JSX.Element] => [
  title,
  () => <Button title={title} onPress={() => store.dispatch(action)} />,
];
const plan = { id: '110060', planName: 'Smart 60 GB' };

showGallery('Purchase modals', [
  raise('Not for this customer', updateGlobalModal(true)),
  raise('Blocked', updateGlobalModal(true, { code: 'purchase_blocked_loss_making' })),
  raise('Limit', updateGlobalModal(true, { code: 'LIMIT_EXCEEDED' })),
  raise('Not queueable', updateQueuePlanErrorModal({ visible: true, code: 'NOT_QUEUEABLE' })),
  raise('No method', updateQueuePlanErrorModal({ visible: true, code: 'CPA_NOT_ENABLED' })),
  raise('Queue', updateQueuePlanModal({ queueProduct: plan, queueAfter: '2027-01-31' })),
  raise('New customers only', customerNotEligible(true)),
  [
    'Number limit',
    () => {
      const [isVisible, setVisible] = useState(false);
      const close = () => setVisible(false);
      return (
        <>
          <Button title="Number limit" onPress={() => setVisible(true)} />
          <FailurePlanPopUp
            isFreeSimFlow
            isVisible={isVisible}
            onClose={close}
            onPressClose={close}
            onPressNavigationButton={close}
          />
        </>
      );
    },
  ],
  ['', GlobalModals],
]);
