import { useNavigation } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet, Text, View } from 'react-native';

const texts = {
  en: {
    title: 'This page is on its way',
    body: 'We are still building it. Everything else works.',
    back: 'Go back',
  },
  de: {
    title: 'Diese Seite kommt bald',
    body: 'Wir bauen noch daran. Alles andere funktioniert.',
    back: 'Zurück',
  },
  nl: { title: 'Deze pagina komt eraan', body: 'We bouwen er nog aan. Al het andere werkt.', back: 'Terug' },
  fr: {
    title: 'Cette page arrive bientôt',
    body: 'Nous y travaillons encore. Tout le reste fonctionne.',
    back: 'Retour',
  },
  da: { title: 'Siden er på vej', body: 'Vi bygger den stadig. Alt andet virker.', back: 'Tilbage' },
};

/** Stands in for a screen that isn't built yet. */
export function UnbuiltScreen() {
  const navigation = useNavigation();
  const { i18n } = useTranslation();
  const text = texts[i18n.language as keyof typeof texts] ?? texts.en;
  return (
    <View style={styles.page}>
      <Text accessibilityRole="header" style={styles.title}>
        {text.title}
      </Text>
      <Text style={styles.body}>{text.body}</Text>
      {navigation.canGoBack() && (
        <Pressable accessibilityRole="button" style={styles.button} onPress={navigation.goBack}>
          <Text style={styles.label}>{text.back}</Text>
        </Pressable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 32,
    gap: 12,
    backgroundColor: '#fff',
  },
  title: { fontSize: 22, fontWeight: '700', textAlign: 'center', color: '#14171f' },
  body: { fontSize: 16, lineHeight: 24, textAlign: 'center', color: '#4a5163' },
  button: { minHeight: 48, justifyContent: 'center', paddingHorizontal: 24 },
  label: { fontSize: 16, fontWeight: '600', color: '#1b4dd6' },
});
