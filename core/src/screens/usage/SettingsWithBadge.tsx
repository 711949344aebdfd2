import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { scale } from '@/common/screen/scale';
import { Touchable } from '@/components/buttons/Touchable';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';
import { looks, styles } from './usageStyles';

interface SettingsWithBadgeProps {
  settingsIcon?: ReactNode;
  onPressSettingsIcon?(): void;
  /** What the settings are at, where that matters. */
  badge?: string;
  iconContainerStyle?: StyleProp<ViewStyle>;
  badgeContainerStyle?: StyleProp<ViewStyle>;
  /** Where it stands. */
  style?: StyleProp<ViewStyle>;
}

/** The way to the settings of the usage history. */
export function SettingsWithBadge({
  settingsIcon,
  onPressSettingsIcon,
  badge,
  iconContainerStyle,
  badgeContainerStyle,
  style,
}: SettingsWithBadgeProps) {
  const { t } = useTranslation();
  const reskin = useReskinStyle();
  return (
    <Touchable
      aria-label={[t('usageHistorySettings'), badge].filter(Boolean).join(', ')}
      disabled={!onPressSettingsIcon}
      onPress={onPressSettingsIcon}
      style={[styles.settings, style, iconContainerStyle]}
    >
      {settingsIcon}
      {badge ? (
        <View style={[styles.badge, badgeContainerStyle, reskin(ReskinTypes.bg, looks.badge)]}>
          <Text
            style={[styles.badgeText, { fontSize: scale(10) }, reskin(ReskinTypes.font, looks.badgeText)]}
          >
            {badge}
          </Text>
        </View>
      ) : null}
    </Touchable>
  );
}
