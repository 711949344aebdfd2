import { View } from 'react-native';
import { Config } from '@/common/config/config';
import { CTAColor } from '@/common/screen/ctaColor';
import { BottomNavButton } from '@/navigation/tabs/BottomNavButton';
import { styles } from '@/navigation/tabs/tabBarStyles';
import { SemanticColors } from '@/theme/designTokens';
import { useReskinStyle } from '@/theme/useReskinStyle';
import { showGallery } from './gallery';

function Bar({ names, isDisabled = false }: { names: string[]; isDisabled?: boolean }) {
  const reskin = useReskinStyle();
  const active = reskin('color', {
    color: SemanticColors.textHighlight,
    old: CTAColor(Config.countryCode).mainColor,
  });
  const inactive = reskin('color', { ...styles.reskinInactiveIcon, old: '#000' });
  return (
    <View style={[styles.container, { marginTop: 24, marginHorizontal: -16 }]}>
      <View style={styles.safeArea}>
        {names.map((name, place) => {
          const isCentre = place === names.length - 3;
          return (
            <BottomNavButton
              key={name}
              text={name}
              name={name}
              icon={`/content/dam/tuvora/icons/${isCentre ? 'shop-white' : 'bill'}.svg`}
              fab={isCentre}
              iconTintColor={place ? inactive : active}
              textColor={place ? '#000' : active}
              isSelected={!place}
              isDisabled={isDisabled}
              onPress={() => undefined}
            />
          );
        })}
      </View>
    </View>
  );
}

showGallery('Tab bar', [
  ['Five tabs', () => <Bar names={['My Tuvora', 'Rewards', 'Shop', 'Help', 'More']} />],
  [
    'Six, with long names',
    () => <Bar names={['Mein Tuvora', 'Rechnungen', 'Belohnungen', 'Shop', 'Hilfe', 'Mehr']} />,
  ],
  [
    'While a bill is overdue',
    () => <Bar isDisabled names={['My Tuvora', 'Bills', 'Shop', 'Help', 'More']} />,
  ],
]);
