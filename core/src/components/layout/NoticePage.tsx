import { useNavigation } from '@react-navigation/native';
import type { ReactElement, ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { Body } from '@/components/text/Body';
import { Heading } from '@/components/text/Heading';
import { COLORS } from '@/theme/palette';

interface NoticePageProps {
  picture: ReactElement;
  title: string;
  text?: string;
  /** What the customer can do about it, beside going back. */
  children?: ReactNode;
}

/** Takes the place of a page that there is nothing to see of. */
export function NoticePage({ picture, title, text, children }: NoticePageProps) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  return (
    <ScrollView style={styles.ground} contentContainerStyle={styles.page}>
      {picture}
      <View style={styles.words}>
        <Heading level={1} style={styles.centred}>
          {title}
        </Heading>
        {text && <Body style={styles.centred}>{text}</Body>}
      </View>
      <View style={styles.buttons}>
        {children}
        {navigation.canGoBack() && (
          <Button outline onPress={navigation.goBack}>
            {t('back')}
          </Button>
        )}
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  ground: { backgroundColor: COLORS.tuvoraWhite },
  page: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 24, padding: 32 },
  words: { gap: 8 },
  centred: { textAlign: 'center' },
  buttons: { alignSelf: 'stretch', gap: 12 },
});
