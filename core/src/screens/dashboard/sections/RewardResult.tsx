import { useTranslation } from 'react-i18next';
import { SuccessCard } from '@/components/cards/success/SuccessCard';
import { Modal } from '@/components/modal/Modal';
import { postUpdateBannerClickIdle } from '@/state/apiMinor';
import { useDashboard, useDashboardModel } from '../model/DashboardModel';

const messageNames: Partial<Record<string, 'alreadyClaimed' | 'claimed'>> = {
  alreadyClaimed: 'alreadyClaimed',
  claimedSuccessfully: 'claimed',
};

/** Tells what became of a reward that the customer claimed. */
export function RewardResult() {
  const { t } = useTranslation();
  const { set, dispatch } = useDashboardModel();
  const message = useDashboard(
    ({ configJs, rewardStatus }) =>
      configJs.appRewardMessages?.[messageNames[rewardStatus] ?? 'noActiveBundle'],
  );
  const close = () => {
    set({ rewardStatus: '' });
    dispatch(postUpdateBannerClickIdle());
  };
  return (
    <Modal name={message?.title} isVisible onClose={close}>
      <SuccessCard
        title={message?.title}
        description={message?.description}
        hardUpdate
        hardUpdateIcon={message?.icon}
        hideIcon={Boolean(message?.icon)}
        showCloseButton
        showCloseButtonText={message?.cta || t('close')}
        onPressCloseButton={close}
        onPressClose={close}
      />
    </Modal>
  );
}
