import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { GET_NETWORK_CHANGE_DETAILS, GET_NETWORK_CHANGE_TEXT_DETAILS } from '@/common/constants/contentTypes';
import { Header } from '@/components/header/Header';
import { HTMLTextComponent } from '@/components/html/HTMLTextComponent';
import { BrokenPage } from '@/components/layout/BrokenPage';
import { AppLoader } from '@/components/modal/AppLoader';
import { fetchNetworkChangeContentRequest } from '@/content/aemMinor';
import { pageTags } from '@/content/blocks/textStyles';
import type { AEMComponentList } from '@/content/pageReaders';
import { useContentPage } from '@/content/useContentPage';
import { urlConstants } from '@/gateway/urls';
import { moveTo, type Navigation } from '@/navigation/moveTo';
import { Theme } from '@/theme/palette';
import { followPageLink } from './followPageLink';
import { NetworkChangeBanner } from './NetworkChangeBanner';

/** Tells customers what changes for them when the brand moves to another network. */
export function NetworkChangeScreen({ navigation }: { navigation: Navigation }) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const { status, data } = useContentPage(
    ({ aemMinor }) => aemMinor.networkChange,
    urlConstants.FETCH_NETWORK_CHANGE_CONTENT_URL,
    fetchNetworkChangeContentRequest,
    { always: true },
  );
  const [header, ...blocks]: AEMComponentList = data.array ?? [];
  const blockOf = (type: string) => blocks.findLast((block) => block[':type'] === type);
  const banner = blockOf(GET_NETWORK_CHANGE_DETAILS);
  const text = blockOf(GET_NETWORK_CHANGE_TEXT_DETAILS);
  const isLoading = status === 'idle' || status === 'loading';

  return (
    <View style={styles.screen}>
      <Header
        showBack
        showActionIcons
        title={(blocks.length > 0 && header?.title) || t('networkChange')}
        navigation={navigation}
        onBackPress={() => moveTo(navigation, 'back')}
      />
      <View style={styles.body}>
        {isLoading && <AppLoader />}
        {!isLoading && (banner || text) && (
          <ScrollView contentContainerStyle={styles.page}>
            {banner && <NetworkChangeBanner dataObject={banner} />}
            {text && (
              <HTMLTextComponent
                isFlush
                text={text.text}
                tagsStyles={pageTags}
                renderersProps={{
                  a: { onPress: (event, link) => followPageLink(event, link, navigation) },
                }}
              />
            )}
          </ScrollView>
        )}
        {status === 'failure' && !banner && !text && (
          <BrokenPage onTryAgain={() => dispatch(fetchNetworkChangeContentRequest())} />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Theme.monochromeColors.white },
  body: { flex: 1 },
  page: { gap: 24, padding: 20, paddingBottom: 40 },
});
