/*
 * Draws a full-screen success page: a background, and on it a column with two texts, an icon and a
 * button. Both texts come from the translations, so the screen needs no route parameters and sends
 * no request. The button resets the navigation, so that this page is not kept behind the next one.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { testIDForContainer } from '@/common/screen/testIds';
import { Button } from '@/components/buttons/Button';
import { useTopInset } from '@/components/header/useTopInset';
import { iconMapping } from '@/components/icons/iconMapping';
import { CongratulationsBackground } from '@/components/illustrations/backgrounds';
import { TEST_IDS } from '@/components/testIds';
import { Body } from '@/components/text/Body';
import { Heading } from '@/components/text/Heading';
import { moveTo, type Navigation } from '@/navigation/moveTo';
import { ScreenMap } from '@/navigation/routes';

/** Says that a number now belongs to the account, and leads on to the choice of the app's look. */
export function VerifyMobileConfirmationScreen({ navigation }: { navigation: Navigation }) {
  const { t } = useTranslation();
  // There is no shared `Screen` around this page, so it adds the inset itself: an inset of 40
  // gives a top padding of 40 + 120 = 160.
  const inset = useTopInset();
  return (
    <View style={styles.screen}>
      <CongratulationsBackground />
      <View style={[styles.column, { paddingTop: inset + 120 }]}>
        <View style={styles.texts}>
          <Heading level={1} testID={TEST_IDS.VERIFYMOBCONFIM_LABEL_HEADING} style={styles.words}>
            {t('congratulations')}
          </Heading>
          <Body testID={TEST_IDS.VERIFYMOBCONFIM_LABEL_SUBHEADING} style={styles.words}>
            {t('simLinkedToEmail')}
          </Body>
        </View>
        <View {...testIDForContainer(TEST_IDS.CONGRATULATIONS_ICON)} style={styles.icon}>
          {iconMapping.CongratulationsIcon}
        </View>
        <Button
          outline
          capitalize
          accessibilityID={TEST_IDS.VERIFYMOBILECONFIRM_BUTTON_CONTINUE}
          onPress={() => moveTo(navigation, 'reset', ScreenMap.CustomiseUiScreen)}
        >
          {t('Continue').toLowerCase()}
        </Button>
      </View>
    </View>
  );
}

/**
 * The paddings for top and bottom win over the general 24, which is left for the sides. `scale`
 * enlarges only the drawing and not its place in the layout: an icon 40 high is drawn 120 high,
 * but the column still reckons with 40.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  column: { flex: 1, justifyContent: 'space-between', padding: 24, paddingBottom: 56 },
  texts: { gap: 12 },
  words: { textAlign: 'center' },
  icon: { alignSelf: 'center', transform: [{ scale: 3 }] },
});
