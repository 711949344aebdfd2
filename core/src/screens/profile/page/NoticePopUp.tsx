import { useState } from 'react';
import { useDispatch } from 'react-redux';
import { LoginFlowIdentifier } from '@/common/enums/journeys';
import { SuccessCard } from '@/components/cards/success/SuccessCard';
import { Modal } from '@/components/modal/Modal';
import { useAfterClosing } from '@/components/modal/useAfterClosing';
import { updateCurrentFlow } from '@/gateway/store/oldActions';
import { goHome } from '@/navigation/moveTo';
import { useProfile } from './ProfileContext';

interface Notice {
  kind: 'success' | 'info';
  title?: string;
  description?: string;
  info?: string;
}

/** What the sections have to tell. The last notice is kept, so that its pop-up doesn't empty while it leaves. */
export function useNotices() {
  const [notice, setNotice] = useState<Notice>();
  const [isVisible, setVisible] = useState(false);
  const show = (next: Notice) => {
    setNotice(next);
    setVisible(true);
  };
  return {
    popUp: { notice, isVisible, onClose: () => setVisible(false) },
    showSuccess: (title?: string, description?: string, info?: string) =>
      show({ kind: 'success', title: title || 'Successfully Updated', description, info }),
    showInfo: (info: string) => show({ kind: 'info', info }),
  };
}

/** Tells that a change worked, or what a row means. */
export function NoticePopUp({ notice, isVisible, onClose }: ReturnType<typeof useNotices>['popUp']) {
  const dispatch = useDispatch();
  const { navigation, profileContent, isLoading } = useProfile();
  const { afterClosing, onDismiss } = useAfterClosing();
  const isSuccess = notice?.kind === 'success';
  const onPressNavigationButton = () => {
    afterClosing(() => {
      dispatch(updateCurrentFlow(LoginFlowIdentifier.DASHBOARD));
      goHome(navigation);
    });
    onClose();
  };
  return (
    <Modal
      name={notice?.title ?? notice?.info}
      isVisible={isVisible && !isLoading}
      onClose={onClose}
      onDismiss={onDismiss}
    >
      <SuccessCard
        hideIcon={!isSuccess}
        title={notice?.title}
        description={notice?.description}
        info={notice?.info}
        showNavigationButton={isSuccess}
        navigationButtonTitle={profileContent.ctaLabelforSuccessPopUp}
        onPressNavigationButton={onPressNavigationButton}
        onPressClose={onClose}
      />
    </Modal>
  );
}
