import { useNavigation } from '@react-navigation/native';
import type { ReactElement, ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { FontFamily } from '@/common/enums/display';
import { FontsManager } from '@/common/screen/fonts';
import { Button } from '@/components/buttons/Button';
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
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
        {text && <Text style={styles.text}>{text}</Text>}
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
  title: {
    fontFamily: FontsManager('700', FontFamily.TuvoraSans),
    fontSize: 24,
    lineHeight: 30,
    color: COLORS.tuvoraNavy,
    textAlign: 'center',
  },
  text: {
    fontFamily: FontsManager('400', FontFamily.VidododEzez),
    fontSize: 16,
    lineHeight: 23,
    color: COLORS.tuvoraNavy,
    textAlign: 'center',
  },
  buttons: { alignSelf: 'stretch', gap: 12 },
});
