import { fetchTuvoraConnectedContentRequest } from '@/content/aemUser';
import { useFreshPage } from '@/content/useFreshPage';
import { urlConstants } from '@/gateway/urls';
import type { ScreenProps } from '@/navigation/moveTo';
import { BlocksPage } from '../pages/BlocksPage';

/** The brand's stories, one card each. */
function TuvoraConnected({ navigation }: ScreenProps<'tuvoraConnected'>) {
  const page = useFreshPage(
    ({ aemUser }) => aemUser.tuvConnected,
    urlConstants.FETCH_TUVORA_CONNECTED_CONTENT_URL,
    () => fetchTuvoraConnectedContentRequest(),
  );
  return <BlocksPage title="Tuv Connected" ground="tinted" page={page} navigation={navigation} />;
}

export { TuvoraConnected as tuvoraConnected };
