import { useTranslation } from 'react-i18next';
import { Pressable, Text, View } from 'react-native';
import { type TextKey, translationsEn } from '@/common/locales/texts/en';
import { changeLanguage, formatDateBill } from '@/utils';
import { showGallery } from './gallery';

const languages = ['en', 'de', 'nl', 'fr', 'da'];
const keys = Object.keys(translationsEn) as TextKey[];

const Day = () => <Text style={{ padding: 14 }}>{formatDateBill('2025-05-01', 'dddd D MMMM')}</Text>;

/** The texts of one language beside the English ones, to read them as a customer would. */
function Texts() {
  const { t, i18n } = useTranslation();
  return (
    <View>
      <View style={{ flexDirection: 'row' }}>
        {languages.map((code) => (
          <Pressable
            key={code}
            accessibilityRole="button"
            onPress={() => changeLanguage(code)}
            style={{ padding: 14 }}
          >
            <Text style={{ fontWeight: i18n.language === code ? '700' : '400' }}>{code}</Text>
          </Pressable>
        ))}
        <Day key={i18n.language} />
      </View>
      {keys.map((key) => (
        <View key={key} style={{ borderTopWidth: 1, borderColor: '#eee', paddingVertical: 4 }}>
          <Text style={{ fontSize: 11, color: '#667085' }}>{translationsEn[key]}</Text>
          <Text>{t(key)}</Text>
        </View>
      ))}
    </View>
  );
}

showGallery('Texts', [['', Texts]]);
