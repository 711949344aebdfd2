import { useState } from 'react';
import { useSelector } from 'react-redux';
import { toAppForm } from '@/common/links/linkParameters';
import { asRead, isUrl, toContentUrl } from '@/common/links/url';
import { ContentWebView } from '@/components/browser/ContentWebView';
import { useAwaitedToken } from '@/components/browser/siteTokens';
import { Screen } from '@/components/layout/Screen';
import { PageLoader } from '@/components/modal/PageLoader';
import { APITOKENTYPE } from '@/gateway/rest/usePublicAuthToken';
import type { ScreenProps } from '@/navigation/moveTo';
import { selectUnreadCount } from '@/state/user/unreadMessages';
import { communitySession } from './communitySession';

declare module '@/navigation/moveTo' {
  interface RouteParams {
    /** A path of the content, or the whole address of a page of the community. */
    CommunityScreen: { offerUrl?: string };
  }
}

/** The customers' community, which knows who comes from the app. */
export function CommunityScreen({ route }: ScreenProps<'CommunityScreen'>) {
  const link = route.params?.offerUrl ?? '';
  const page = toContentUrl(link) ?? '';
  const address = asRead(isUrl(link) ? page : toAppForm(page));
  const token = useAwaitedToken(APITOKENTYPE.SOGAUTH);
  const unReadNotification = useSelector(selectUnreadCount);
  const [isLoading, setLoading] = useState(false);
  const session = token === null ? { script: null } : communitySession(address, token);

  return (
    <Screen
      title={null}
      header={{
        showActionIcons: true,
        showHelpIcon: true,
        showNotification: true,
        unReadNotification,
        hideCart: true,
      }}
      scrolls={false}
    >
      {isUrl(address) && (
        <ContentWebView
          address={address}
          {...session}
          onLoadStart={() => setLoading(true)}
          onLoad={() => setLoading(false)}
          onError={() => setLoading(false)}
          // A phone's view draws it for the first page only.
          loading={isLoading ? null : <PageLoader />}
        />
      )}
      {isLoading && <PageLoader />}
    </Screen>
  );
}
