import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { GET_LOGIN_MODULE_CONTENT } from '@/common/constants/contentTypes';
import { useLater } from '@/common/hooks/timers';
import { testIDForContainer } from '@/common/screen/testIds';
import type { RootState } from '@/common/store/stateAccess';
import { Button } from '@/components/buttons/Button';
import { TextLink } from '@/components/buttons/TextLink';
import { Header } from '@/components/header/Header';
import { iconMapping } from '@/components/icons/iconMapping';
import { AppLoader } from '@/components/modal/AppLoader';
import { TEST_IDS } from '@/components/testIds';
import { fetchConfigContentRequest } from '@/content/aemOffers';
import { fetchLoginModuleContentRequest } from '@/content/aemUser';
import { useConfigJs } from '@/content/configJs';
import { useTheme } from '@/theme/ThemeProvider';

/** Gives the server a moment to come back, before the texts are asked for and before the caller tries again. */
const SERVER_CONNECTIVITY_WAIT = 1250;

const container = testIDForContainer(TEST_IDS.CONTAINER);

/** The first sentence, without its full stop, and the rest of its line. */
function splitMessage(message: string) {
  const [, title = message, description = ''] = /^(.*?)\. (.*)/.exec(message) ?? [];
  return { title, description };
}

interface ServerConnectivityScreenProps {
  /** Tries again, and takes the notice away. */
  onTryAgain(): void;
  /** Another way on, where trying again may never help. */
  onLogIn?(): void;
}

/** Covers a screen whose request got no answer. */
export function ServerConnectivityScreen({ onTryAgain, onLogIn }: ServerConnectivityScreenProps) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const { connectivityScreen: styles } = useTheme().components;
  const label = useConfigJs((config) => config.noInternet?.cta);
  const loginModule = useSelector(({ aemUser }: RootState) => aemUser.loginModule);
  const configStatus = useSelector(({ aemOffers }: RootState) => aemOffers.configJs.status);
  const { later } = useLater();
  /** From the press until the caller tries again. */
  const [isBusy, setBusy] = useState(false);
  /** The texts were asked for, and nothing shows yet that they are on their way. */
  const isPending = useRef(false);

  const { title, description } = splitMessage(
    loginModule.data?.[GET_LOGIN_MODULE_CONTENT]?.loginErrorMessages?.NETWORK_ERROR ||
      t('unableToConnectToTheServerPleaseTryAgain'),
  );

  const reloadTexts = () => {
    setBusy(true);
    later(SERVER_CONNECTIVITY_WAIT, () => {
      isPending.current = true;
      dispatch(fetchConfigContentRequest());
      dispatch(fetchLoginModuleContentRequest());
    });
  };
  const tryAgain = useEffectEvent(onTryAgain);
  useEffect(() => {
    if (!isPending.current) return;
    isPending.current = false;
    later(SERVER_CONNECTIVITY_WAIT, () => {
      setBusy(false);
      tryAgain();
    });
  }, [configStatus, loginModule.status]);

  return (
    <View {...container} style={[StyleSheet.absoluteFill, layer.over]}>
      <ScrollView {...container} contentContainerStyle={styles.container}>
        <Header containerStyle={styles.header} />
        <View style={styles.subContainer}>
          <View {...container} style={[styles.contentContainer, layer.card]}>
            {iconMapping.IconServerConnectivityError}
            <Text role="heading" style={styles.title}>
              {title}
            </Text>
            <Text style={styles.description}>{description}</Text>
            <Button
              accessibilityID={TEST_IDS.SERVER_DISCONNECTIVITY_BUTTON}
              onPress={reloadTexts}
              style={[styles.ctaButton, layer.button]}
              textStyle={styles.ctaText}
            >
              {label || t('tryAgain')}
            </Button>
            {onLogIn && <TextLink onPress={onLogIn}>{t('logIn')}</TextLink>}
          </View>
        </View>
      </ScrollView>
      {(isBusy || [configStatus, loginModule.status].includes('loading')) && <AppLoader />}
    </View>
  );
}

const layer = StyleSheet.create({
  over: { zIndex: 2 },
  card: { alignSelf: 'stretch' },
  button: { alignSelf: 'stretch' },
});
