import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { pushNotificationOpenForNonLoggedInFlow } from '@/common/push/pushMessages';
import { moveTo, type Navigation } from '@/navigation/moveTo';

/** A push message that is tapped while this page shows closes it, and waits for the dashboard. */
export function useHeldPushMessages(navigation: Navigation) {
  const isInFront = useIsFocused();
  useEffect(() => {
    if (isInFront)
      return pushNotificationOpenForNonLoggedInFlow({ goBack: () => moveTo(navigation, 'back') });
  }, [isInFront, navigation]);
}
