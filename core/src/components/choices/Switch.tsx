import { View } from 'react-native';
import { testIDForTouchables } from '@/common/screen/testIds';
import { Touchable } from '@/components/buttons/Touchable';
import { iconMapping } from '@/components/icons/iconMapping';
import { useTheme } from '@/theme/ThemeProvider';

export interface SwitchProps {
  value?: boolean;
  /** The switch stays as it is until the caller passes the new value. */
  onValueChange?(isOn: boolean): void;
  disabled?: boolean;
  variant?: 'primary' | 'secondary';
  /** What a screen reader calls it. */
  label?: string;
  testId?: string;
}

/** The on/off switch of the refreshed look. */
export function Switch({
  value = false,
  onValueChange,
  disabled = false,
  variant = 'primary',
  testId = '',
  label = testId,
}: SwitchProps) {
  const looks = useTheme().components.switch;
  const { trackActive, trackInactive, thumbActive, thumbInactive, thumbIcon } = looks.variantStyles[variant];
  const Mark = value ? iconMapping.iconCheck : iconMapping.iconX;

  return (
    <Touchable
      {...testIDForTouchables(testId)}
      role="switch"
      aria-checked={value}
      aria-label={label}
      disabled={disabled}
      onPress={() => onValueChange?.(!value)}
      style={[looks.container, disabled && looks.disabled]}
    >
      <View style={[looks.track, value ? trackActive : trackInactive]}>
        <View
          style={[
            looks.thumb,
            value ? thumbActive : thumbInactive,
            value ? looks.thumbRight : looks.thumbLeft,
          ]}
        >
          <Mark
            {...looks.thumbIcon}
            color={value && 'tintColor' in thumbIcon ? thumbIcon.tintColor : undefined}
          />
        </View>
      </View>
    </Touchable>
  );
}
