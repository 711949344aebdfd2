import { useEffect } from 'react';
import { Image } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { toContentUrl } from '@/common/links/url';
import { isIOS } from '@/common/screen/platform';
import type { RootState } from '@/common/store/stateAccess';
import { enableBackgroundBellAnimation, enableLoginBellAnimation } from '@/gateway/store/oldActions';

/**
 * Whether the bell rings: for some seconds after a sign-in that finds unread messages.
 * @param picture The animation, as a path of the content.
 */
export function useBellAnimation(picture: string | undefined, unread: number, isAllowed: boolean): boolean {
  const dispatch = useDispatch();
  const isDue = useSelector(
    ({ oldReducer }: RootState) => oldReducer.loginBellAnimation || oldReducer.backgroundBellAnimation,
  );
  const isRinging = isAllowed && isDue && unread !== 0;

  useEffect(() => {
    if (!isRinging) return;
    // The timer outlives the header: whoever left the screen has seen enough of the bell, too.
    setTimeout(
      () => {
        dispatch(enableBackgroundBellAnimation(false));
        dispatch(enableLoginBellAnimation(false));
      },
      isIOS() ? 3000 : 4000,
    );
  }, [isRinging]);

  useEffect(() => {
    const address = picture && toContentUrl(picture);
    if (address) Image.prefetch(address).catch(() => undefined);
  }, [picture]);

  return isRinging && Boolean(picture);
}
