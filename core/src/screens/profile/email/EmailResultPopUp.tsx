import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useDispatch } from 'react-redux';
import { LoginFlowIdentifier } from '@/common/enums/journeys';
import { SuccessCard } from '@/components/cards/success/SuccessCard';
import { useAfterClosing } from '@/components/modal/useAfterClosing';
import { PlanPopup } from '@/components/popups/PlanPopup';
import { updateCurrentFlow } from '@/gateway/store/oldActions';
import { goHome } from '@/navigation/moveTo';
import { useProfile } from '../page/ProfileContext';
import type { EmailContent, EmailResultCode } from './emailContent';

/** The icon of each result, and its texts where the content has none. */
const results = {
  email_request_already_in_queue: {
    icon: { progressIcon: true },
    title: 'Change email is in progress',
    body: 'Your change email request is already in queue. Please check after some time.',
  },
  email_change_request_too_soon: {
    icon: { alertIcon: true },
    title: 'Email cant be changed',
    body: 'You have changed the email in last 24 hours. Please check after some time.',
  },
  email_change_eligible: {
    icon: { changeEmailSuccess: true },
    title: 'The email update request has been sent successfully!',
    body: 'Please click on the link sent to your email',
  },
} satisfies Record<EmailResultCode, object>;

const DEFAULT_NOTE = 'You have changed the emial in last 24 hours. Please check after some time.';

interface EmailResultPopUpProps {
  isVisible: boolean;
  code: EmailResultCode;
  onClose(): void;
}

/** Tells that the new address is on its way, or why it has to wait. */
export function EmailResultPopUp({ isVisible, code, onClose }: EmailResultPopUpProps) {
  const dispatch = useDispatch();
  const { navigation, profileContent } = useProfile<EmailContent>();
  const { afterClosing, onDismiss } = useAfterClosing();
  const { bottom } = useSafeAreaInsets();
  const { icon, ...own } = results[code];
  const texts = profileContent.emailChangeMessages?.[code];
  const title = texts?.title || own.title;

  const openDashboard = () => {
    dispatch(updateCurrentFlow(LoginFlowIdentifier.DASHBOARD));
    goHome(navigation);
  };
  const goOn = () => {
    // The link only says that the button leads on, not where.
    if (texts?.ctaLink) afterClosing(openDashboard);
    onClose();
  };

  return (
    <PlanPopup content name={title} isVisible={isVisible} onClose={onClose} onDismiss={onDismiss}>
      <SuccessCard
        hideIcon
        {...icon}
        title={title}
        description={texts?.body || own.body}
        changeEmailSuccessInfo={texts?.infoText || DEFAULT_NOTE}
        showNavigationButton
        navigationButtonTitle={texts?.ctaLabel || 'Go to Dashboard'}
        onPressNavigationButton={goOn}
        onPressClose={'changeEmailSuccess' in icon ? onClose : undefined}
        style={[styles.card, { paddingBottom: Math.max(bottom, 24) }]}
      />
    </PlanPopup>
  );
}

const styles = StyleSheet.create({
  card: {
    borderTopLeftRadius: 24,
    borderTopRightRadius: 24,
    borderBottomLeftRadius: 0,
    borderBottomRightRadius: 0,
  },
});
