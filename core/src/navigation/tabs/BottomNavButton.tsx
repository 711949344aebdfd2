import type { ReactElement } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { Config } from '@/common/config/config';
import { FontFamily } from '@/common/enums/display';
import { isIOS } from '@/common/screen/platform';
import { Touchable } from '@/components/buttons/Touchable';
import { CachedSvgUri } from '@/components/images/CachedSvgUri';
import { isSvgPath } from '@/components/images/ImageSvgUri';
import { TEST_IDS } from '@/components/testIds';
import { SemanticColors, TextStyles } from '@/theme/designTokens';
import { Theme } from '@/theme/palette';
import { useReskinStyle } from '@/theme/useReskinStyle';

const { grey3 } = Theme.monochromeColors;

interface BottomNavButtonProps {
  text?: string;
  /** What a screen reader says where there is no text. */
  name: string;
  /** A path of the content, or a drawing of the app. */
  icon?: string | ReactElement;
  /** The round button in the middle. */
  fab?: boolean;
  iconTintColor?: string;
  textColor: string;
  isSelected: boolean;
  /** Customers who owe a bill stay where they can pay it. */
  isDisabled: boolean;
  onPress(): void;
}

function TabIcon({ icon, color }: { icon?: string | ReactElement; color?: string }) {
  if (typeof icon !== 'string') return icon ?? null;
  const uri = `${Config.aemUrl}${icon}`;
  return isSvgPath(icon) ? (
    <CachedSvgUri uri={uri} color={color} width={22} height={22} />
  ) : (
    <Image source={{ uri }} tintColor={color} resizeMode="contain" style={styles.picture} alt="" />
  );
}

/** One tab of the bar. */
export function BottomNavButton({
  text,
  name,
  icon,
  fab,
  iconTintColor,
  textColor,
  isSelected,
  isDisabled,
  onPress,
}: BottomNavButtonProps) {
  const reskin = useReskinStyle();
  // The content's way to leave a tab out.
  if (text === 'quick') return null;
  return (
    <Touchable
      role="tab"
      aria-selected={isSelected}
      aria-label={name}
      testID={`${TEST_IDS.NAVIGATION_BUTTON}${text ?? ''}`}
      disabled={isDisabled}
      onPress={onPress}
      style={styles.button}
    >
      {fab ? (
        <View
          style={[
            styles.fab,
            reskin('bg', { color: SemanticColors.buttonPrimaryBg }),
            isDisabled && styles.disabledFab,
          ]}
        >
          <TabIcon icon={icon} />
        </View>
      ) : (
        <TabIcon icon={icon} color={isDisabled ? grey3 : iconTintColor} />
      )}
      <Text
        numberOfLines={1}
        adjustsFontSizeToFit
        testID={TEST_IDS.BOTTOM_NAVBUTTON_TEXT_MENU}
        style={[
          styles.label,
          reskin('font', { text: TextStyles.smallBody }),
          styles.tight,
          { color: isDisabled ? grey3 : textColor },
        ]}
      >
        {text}
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'flex-end',
    paddingTop: 14,
    paddingBottom: isIOS() ? 20 : 15,
    marginTop: isIOS() ? 0 : 15,
  },
  picture: { width: 22, height: 22 },
  fab: {
    width: 45,
    height: 45,
    borderRadius: 25,
    marginBottom: 12,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Theme.secondaryColors.fuschia,
  },
  // Keeps long names apart on a narrow phone.
  tight: { letterSpacing: -0.25 },
  disabledFab: { backgroundColor: grey3 },
  label: {
    marginTop: '6%',
    // A browser cuts off what the last letter has beyond its width. On a narrow phone no name gets shorter for that.
    paddingHorizontal: 1,
    maxWidth: '104%',
    fontSize: 11,
    fontFamily: FontFamily.Roboto,
    fontWeight: '500',
    textAlign: 'center',
  },
});
