import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { Config } from '@/common/config/config';
import { COMPONENT_SELECTION, GET_IMAGE_TYPE, GET_TEXT_DATA } from '@/common/constants/contentTypes';
import { APP_USER } from '@/common/constants/contentValues';
import type { RootState } from '@/common/store/stateAccess';
import { HTMLTextComponent } from '@/components/html/HTMLTextComponent';
import { ImageComponent } from '@/components/images/ImageComponent';
import { Screen } from '@/components/layout/Screen';
import { fetchFmvnoLandingPageContentRequest } from '@/content/aemOffers';
import { renderAEMUI } from '@/content/blocks/renderAEMUI';
import { pageTags } from '@/content/blocks/textStyles';
import { useContentPage } from '@/content/useContentPage';
import type { ScreenProps } from '@/navigation/moveTo';
import { ScreenMap } from '@/navigation/routes';
import { getFullUserDetailsRequest } from '@/state/apiUser';
import { SemanticColors } from '@/theme/designTokens';
import { COLORS } from '@/theme/palette';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';
import { useMigrationSim } from './useMigrationSim';
import { type WaysBlock, WaysToMove } from './WaysToMove';

declare module '@/navigation/moveTo' {
  interface RouteParams {
    FmvnoLandingPage: { offerUrl?: string; isInboxNotification?: boolean };
  }
}

/** Invites customers whose numbers use another network to move them to our own, with a free SIM. */
export function FmvnoLandingPage({ navigation, route }: ScreenProps<'FmvnoLandingPage'>) {
  const { offerUrl, isInboxNotification } = route.params ?? {};
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const reskin = useReskinStyle();
  const page = useContentPage(fetchFmvnoLandingPageContentRequest, { input: offerUrl, always: true });
  const isProfileLoading = useSelector(
    ({ apiUser }: RootState) => apiUser.fullUserDetails.status === 'loading',
  );
  const { orderSim, isAdding } = useMigrationSim(navigation);

  // The order asks for name and address unless the profile has them.
  useEffect(() => {
    dispatch(getFullUserDetailsRequest({ country: Config.countryCode }));
  }, []);

  const ways: WaysBlock = page.data?.[COMPONENT_SELECTION] ?? {};
  const ground = ways.backgroundColorHexCode && { backgroundColor: ways.backgroundColorHexCode };
  const text = page.dataArray?.find(
    (block) => block[':type'] === GET_TEXT_DATA && block.showUserType?.includes(APP_USER),
  );
  return (
    <Screen
      title={page.data?.header?.title || (page.status === 'loading' ? '' : t('fmvnoLandingPageTitle'))}
      header={{ showActionIcons: true, isInboxNotification }}
      ground="tinted"
      page={page}
      isBusy={isAdding || isProfileLoading}
      contentStyle={[styles.page, ground, reskin(ReskinTypes.bg, { color: SemanticColors.bgWeak })]}
    >
      <ImageComponent aemContent={page.data?.[GET_IMAGE_TYPE]} style={styles.picture} />
      {text?.text ? <TextPanel {...text} navigation={navigation} /> : null}
      <WaysToMove block={ways} onOrder={orderSim} />
      <View>
        {renderAEMUI(
          { status: 'success', data: page.data },
          navigation,
          ScreenMap.FmvnoLandingPage,
          undefined,
          '',
          {},
          undefined,
          true,
        )}
      </View>
    </Screen>
  );
}

interface TextPanelProps extends Pick<ScreenProps<'FmvnoLandingPage'>, 'navigation'> {
  /** HTML. */
  text?: string;
  backgroundColorHexCode?: string;
}

function TextPanel({ text, backgroundColorHexCode: ground, navigation }: TextPanelProps) {
  return (
    <View style={[styles.text, { backgroundColor: ground || COLORS.tuvoraBlue }]}>
      <HTMLTextComponent
        isFlush
        text={text}
        tagsStyles={ground ? pageTags : onBlue}
        reskinTags={ground ? undefined : onBlue}
        navigation={navigation}
      />
    </View>
  );
}

const white = { color: COLORS.tuvoraWhite };
const onBlue = { h1: white, h2: white, h3: white, h4: white, p: white, a: white };

const styles = StyleSheet.create({
  page: { paddingTop: 0, paddingHorizontal: 0 },
  picture: { marginHorizontal: 0, marginBottom: 0 },
  text: { marginHorizontal: 20, padding: 16, borderRadius: 12 },
});
