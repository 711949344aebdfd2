import { Text } from 'react-native';
import { TextStyles } from '@/theme/designTokens';
import { styles } from '@/theme/sharedStyles';
import { useTheme } from '@/theme/ThemeProvider';
import { useReskinStyle } from '@/theme/useReskinStyle';
import { showGallery } from './gallery';

function SwitchedText() {
  const reskin = useReskinStyle();
  return (
    <>
      <Text style={[styles.name, reskin('font', { text: 'H3', color: 'text-highlight' })]}>
        Willkommen zurück, Emma
      </Text>
      <Text style={[styles.planStyle, reskin('font', styles.reskinDescWeak)]}>
        Your plan renews on 12 March: 18.4 GB left
      </Text>
    </>
  );
}

function TextStyleList() {
  const { text } = useTheme().components;
  return Object.values(TextStyles).map((name) => (
    <Text key={name} style={text[name]}>
      {name}: Größe, 12,99 €
    </Text>
  ));
}

showGallery('Type', [
  ['Texts that follow the switch (?look=refreshed)', SwitchedText],
  ['Text styles', TextStyleList],
]);
