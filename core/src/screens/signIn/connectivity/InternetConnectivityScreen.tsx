import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { FontFamily } from '@/common/enums/display';
import { getLanguageCode } from '@/common/locales/language';
import { FontsManager } from '@/common/screen/fonts';
import { Button } from '@/components/buttons/Button';
import { HTMLTextComponent } from '@/components/html/HTMLTextComponent';
import { TuvoraLogoSvg } from '@/components/icons/logo';
import { NoInternetPicture } from '@/components/illustrations/pictures';
import { TEST_IDS } from '@/components/testIds';
import { useConfigJs } from '@/content/configJs';
import { Theme } from '@/theme/palette';
import { KeptPicture } from './KeptPicture';
import { noInternetTexts } from './noInternetTexts';
import { TroublePage } from './TroublePage';

interface InternetConnectivityScreenProps {
  /** Looks once more. The screen that shows the notice also takes it away. */
  onTryAgainPress(): void;
}

/** Covers a screen while the phone is offline. Its texts stay as they were when it came. */
export function InternetConnectivityScreen({ onTryAgainPress }: InternetConnectivityScreenProps) {
  const { t } = useTranslation();
  const [content] = useState(useConfigJs((config) => config.noInternet));
  const [language, setLanguage] = useState<string>();
  useEffect(() => {
    getLanguageCode().then(setLanguage);
  }, []);
  const own = noInternetTexts[language ?? ''];
  const isKnown = language !== undefined;

  return (
    <TroublePage
      logo={
        <KeptPicture path={content?.logoImage} size={logoSize}>
          <TuvoraLogoSvg />
        </KeptPicture>
      }
      picture={
        <View style={styles.picture}>
          <KeptPicture path={content?.noInternetImage} size={pictureSize}>
            <NoInternetPicture testID={TEST_IDS.NO_INTERNET_SVG_ICON} />
          </KeptPicture>
        </View>
      }
      title={
        <View role="heading" style={styles.titleBox}>
          {isKnown && (
            <HTMLTextComponent
              text={content?.richTextTitle || own?.alertTitle || t('noInternetTitle')}
              baseStyle={styles.title}
              isFlush
              isReskinDisabled
            />
          )}
        </View>
      }
      description={
        isKnown ? content?.description || own?.alertDescription || t('noInternetDescription') : undefined
      }
      descriptionID={TEST_IDS.INTERNET_DISCONNECTIVITY_DESC}
    >
      <Button
        accessibilityID={TEST_IDS.INTERNET_DISCONNECTIVITY_BUTTON}
        onPress={onTryAgainPress}
        style={styles.button}
      >
        {content?.cta || own?.alertCta || t('noInternetRetry')}
      </Button>
    </TroublePage>
  );
}

const logoSize = { width: 200, height: 40 };
const pictureSize = { width: 280, height: 200 };

const styles = StyleSheet.create({
  picture: { borderRadius: 20, overflow: 'hidden' },
  titleBox: { alignItems: 'center' },
  title: {
    fontFamily: FontsManager('700', FontFamily.TuvoraSans),
    fontSize: 28,
    lineHeight: 34,
    color: Theme.primaryColors.darkChambray,
    textAlign: 'center',
  },
  button: { alignSelf: 'stretch', height: 48 },
});
