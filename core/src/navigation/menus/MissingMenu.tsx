import { useTranslation } from 'react-i18next';
import { Screen } from '@/components/layout/Screen';
import { fetchAppNavigationContentRequest } from '@/content/aemUser';
import { useContentPage } from '@/content/useContentPage';
import { urlConstants } from '@/gateway/urls';

/** Stands in for a menu whose entries aren't here. They are asked for once more, and again at the customer's wish. */
export function MissingMenu({ title }: { title: 'more' | 'shop' }) {
  const { t } = useTranslation();
  const page = useContentPage(
    ({ aemUser }) => aemUser.appNavigation,
    urlConstants.FETCH_APP_NAVIGATION_CONTENT_URL,
    fetchAppNavigationContentRequest,
  );
  return <Screen title={t(title)} page={{ ...page, data: undefined }} />;
}
