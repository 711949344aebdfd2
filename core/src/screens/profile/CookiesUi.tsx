import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { TVToggleSwitch } from '@/components/choices/TVToggleSwitch';
import { Screen } from '@/components/layout/Screen';
import { TEST_IDS } from '@/components/testIds';
import { Body } from '@/components/text/Body';
import { Heading } from '@/components/text/Heading';
import type { ScreenProps } from '@/navigation/moveTo';
import { ScreenMap } from '@/navigation/routes';
import { COLORS } from '@/theme/palette';
import { type CookieChoice, keepCookieChoice, leaveForDashboard } from './legal/cookieChoice';
import { LinedRow } from './legal/LinedRow';

/** One without a `member` is always on. */
const categories: { title: string; description: string; member?: keyof CookieChoice }[] = [
  {
    title: 'Essential',
    description:
      'Data needed for the app to work properly, keep you safe and deliver Tuvora’s service. These services also include a personalised Tuvora app. This can’t be turned off.',
  },
  {
    title: 'Performance',
    description: 'Data that helps us improve the app and your experience by understanding how you use it.',
    member: 'Perfomance',
  },
  {
    title: 'Personalisation and marketing',
    description: 'Data we use to bring you relevant content, offers and advertising.',
    member: 'Personalisation',
  },
];

/** A switch for each kind of data that the app may use on the phone. */
export function CookiesUi({ navigation }: ScreenProps<'CookiesUiScreen'>) {
  const { t } = useTranslation();
  const [choice, setChoice] = useState<CookieChoice>({ Perfomance: false, Personalisation: false });
  const save = () => {
    keepCookieChoice(choice);
    leaveForDashboard(navigation);
  };

  return (
    <Screen
      title={null}
      header={{ hideMenuBack: true }}
      footer={
        <Button
          accessibilityID={TEST_IDS.COOKIES_BUTTON_SAVEPREFERENCES}
          clickEvent={ScreenMap.UserLogin}
          onPress={save}
        >
          {t('SavePreferences')}
        </Button>
      }
    >
      <View style={styles.texts}>
        <Heading level={1}>Cookies</Heading>
        <Body>
          We use cookies and similar technologies to give you the best experience. You can choose what data we
          use on your device.
        </Body>
      </View>
      <View>
        {categories.map(({ title, description, member }) => (
          <LinedRow key={title}>
            <View style={[styles.texts, styles.fill]}>
              <Heading level={2} style={styles.category}>
                {title}
              </Heading>
              <Body size="small" tone="muted">
                {description}
              </Body>
            </View>
            <TVToggleSwitch
              label={title}
              size={6}
              switchColor={COLORS.tuvoraWhite}
              overrideToggleFlag
              defaultOn={member ? choice[member] : true}
              onChangeState={(isOn) => member && setChoice({ ...choice, [member]: isOn })}
            />
          </LinedRow>
        ))}
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  texts: { gap: 6 },
  category: { fontSize: 17, lineHeight: 22 },
});
