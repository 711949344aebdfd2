import { StyleSheet } from 'react-native';
import { LogsManager } from '@/analytics/LogsManager';
import { TUVORA_TEASER } from '@/common/constants/contentTypes';
import { isUserLoggedIn } from '@/common/user/userState';
import { HTMLTextComponent } from '@/components/html/HTMLTextComponent';
import { ImageComponent } from '@/components/images/ImageComponent';
import { FormPanel } from '@/components/layout/FormPanel';
import { Heading } from '@/components/text/Heading';
import { fetchEsimMigrationLandingPageContentRequest } from '@/content/aemOffers';
import { renderAEMUI } from '@/content/blocks/renderAEMUI';
import { useContentPage } from '@/content/useContentPage';
import { moveTo, type ScreenProps } from '@/navigation/moveTo';
import { ScreenMap } from '@/navigation/routes';
import { inColor } from '@/theme/contentColors';
import { JourneyPage } from '../journey/JourneyPage';
import { MigrationButton } from './MigrationButton';

declare module '@/navigation/moveTo' {
  interface RouteParams {
    EsimMigrationLandingPage: { offerUrl?: string };
  }
}

interface TeaserBlock {
  image?: { mobile?: string };
  title?: { text?: string; color?: string };
  /** HTML. */
  description?: { text?: string };
  cta?: {
    text?: string;
    link?: string;
    style?: string;
    bgColor?: string;
    borderColor?: string;
    textColor?: string;
  };
}

/** Invites to move a number to an eSIM, and answers what customers ask before. */
export function EsimMigrationLandingPage({ navigation, route }: ScreenProps<'EsimMigrationLandingPage'>) {
  const { offerUrl } = route.params ?? {};
  const page = useContentPage(fetchEsimMigrationLandingPageContentRequest, { input: offerUrl });
  const { image, title, description, cta }: TeaserBlock = page.data?.[TUVORA_TEASER] ?? {};
  const begin = () => {
    LogsManager.getInstance().logEsimCtaEngage();
    // Guests find this page on the help site.
    if (!isUserLoggedIn()) return moveTo(navigation, 'navigate', ScreenMap.UserLogin);
    moveTo(navigation, 'navigate', ScreenMap.EsimMigrationCompatibility, { offerUrl: cta?.link });
  };
  return (
    <JourneyPage title={page.data?.header?.title} page={page} contentStyle={styles.page}>
      <FormPanel style={styles.teaser}>
        <ImageComponent aemContent={{ src: image?.mobile }} style={styles.picture} />
        {Boolean(title?.text) && (
          <Heading level={1} style={[styles.centred, inColor(title?.color)]}>
            {title?.text}
          </Heading>
        )}
        <HTMLTextComponent isFlush text={description?.text} baseStyle={styles.centred} />
        <MigrationButton
          label={cta?.text}
          look={{
            style: cta?.style,
            background: cta?.bgColor,
            border: cta?.borderColor,
            text: cta?.textColor,
          }}
          clickEvent={ScreenMap.EsimMigrationLandingPage}
          onPress={begin}
        />
      </FormPanel>
      {renderAEMUI(
        { status: 'success', data: page.data },
        navigation,
        ScreenMap.EsimMigrationLandingPage,
        undefined,
        undefined,
        { offerUrl },
        undefined,
        true,
      )}
    </JourneyPage>
  );
}

const styles = StyleSheet.create({
  // The blocks of the content bring margins of their own.
  page: { paddingHorizontal: 0 },
  teaser: { marginHorizontal: 20 },
  picture: { marginHorizontal: 0, marginBottom: 0 },
  centred: { textAlign: 'center' },
});
