import { useEffect } from 'react';
import { useStore } from 'react-redux';
import { GET_APP_NAVIGATION } from '@/common/constants/contentTypes';
import { openURL } from '@/common/links/outside';
import { getCurrentScreenName } from '@/common/nav/routes';
import type { RootState } from '@/common/store/stateAccess';
import { moveTo, type ScreenProps } from '@/navigation/moveTo';
import { TabMapping } from '@/navigation/routes';

declare module '@/navigation/moveTo' {
  interface RouteParams {
    /** Without a link it opens that of its tab. */
    FeedbackScreen: { link?: string };
  }
}

/** Where the entries of the two tabs stand in the content. */
const placeOfTab: Record<string, number> = {
  [TabMapping.FeedbackScreen]: 1,
  [TabMapping.FeedbackScreen1]: 3,
};

/** Opens the page for feedback outside the app, and steps back: a tab that is a link. */
export function FeedbackScreen({ navigation, route }: ScreenProps<'FeedbackScreen'>) {
  const store = useStore<RootState>();
  useEffect(() => {
    const entries = store.getState().aemUser.appNavigation.data?.[GET_APP_NAVIGATION]?.bottomNavigation;
    const place = placeOfTab[getCurrentScreenName(navigation) ?? ''] ?? -1;
    void openURL(route.params?.link || entries?.[place]?.url);
    moveTo(navigation, 'back');
  }, []);
  return null;
}
