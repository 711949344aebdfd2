import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useFollowedState } from '@/common/hooks/useFollowedState';
import { testIDForTouchables } from '@/common/screen/testIds';
import { Touchable } from '@/components/buttons/Touchable';
import { Icon } from '@/components/icons/Icon';
import { SuccessTick } from '@/components/icons/signs';
import { SemanticColors } from '@/theme/designTokens';
import { COLORS, useTuvoraTheme } from '@/theme/palette';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';

export interface TVToggleSwitchProps {
  /** What the caller wants shown. The switch takes it over whenever it changes. */
  defaultOn?: boolean | null;
  /** Called at every press, with the opposite of what was shown. */
  onChangeState(isOn: boolean): void;
  /** A press changes nothing by itself: the caller answers by `defaultOn`. */
  overrideToggleFlag?: boolean;
  /** A press can turn the switch on, not off. */
  blockToggle?: boolean;
  disabled?: boolean;
  disabledOn?: boolean;
  /** Added to the least height. */
  size?: number;
  color?: string;
  /** Of the thumb, when on. */
  switchColor?: string;
  borderColor?: string;
  offBorderColor?: string;
  borderWidth?: number;
  containerStyle?: StyleProp<ViewStyle>;
  /** What a screen reader calls it. */
  label?: string;
  accessibilityID?: string;
}

const leastHeight = 20;

/** The app's on/off switch. */
export function TVToggleSwitch({
  defaultOn,
  onChangeState,
  overrideToggleFlag = false,
  blockToggle = false,
  disabled = false,
  disabledOn = false,
  size = 0,
  color = COLORS.tuvoraFuschia,
  switchColor,
  borderColor,
  offBorderColor,
  borderWidth = 0,
  containerStyle,
  accessibilityID = '',
  label = accessibilityID,
}: TVToggleSwitchProps) {
  const reskin = useReskinStyle();
  const { primaryColors, monochromeColors } = useTuvoraTheme();
  const [isOn, setOn] = useFollowedState(defaultOn ?? undefined, { ignoresAbsent: true });

  const press = () => {
    if (!overrideToggleFlag) setOn(blockToggle || defaultOn ? true : !isOn);
    onChangeState(!isOn);
  };

  const height = leastHeight + size;
  const width = 2 * height;
  const link = reskin(ReskinTypes.color, { color: SemanticColors.iconLink });
  const pale = reskin(ReskinTypes.color, { color: SemanticColors.bgOnNeutralDisabled });
  const thumb = reskin(ReskinTypes.color, { color: SemanticColors.iconOnBg });
  const thumbColor = isOn && switchColor ? switchColor : monochromeColors.grey3;
  const ownTrack = isOn ? color : monochromeColors.grey4;
  const disabledTrack = disabledOn ? primaryColors.lightChambray : monochromeColors.grey4;

  return (
    <Touchable
      {...testIDForTouchables(accessibilityID)}
      role="switch"
      aria-checked={isOn ?? false}
      aria-label={label}
      disabled={disabled}
      onPress={press}
      style={[
        {
          width,
          height,
          borderRadius: height / 2,
          borderWidth,
          borderColor: isOn && borderColor ? link || borderColor : offBorderColor || monochromeColors.grey4,
          backgroundColor: disabled ? disabledTrack : ownTrack,
        },
        containerStyle,
        reskin(ReskinTypes.bg, {
          color: isOn ? SemanticColors.iconLink : SemanticColors.bgOnNeutralDisabled,
        }),
        disabled && reskin(ReskinTypes.disabled),
      ]}
    >
      <View
        style={[
          styles.thumb,
          {
            width: height - 7,
            height: height - 7,
            alignSelf: isOn ? 'flex-end' : 'flex-start',
            backgroundColor: thumb ?? thumbColor,
          },
        ]}
      >
        {isOn ? (
          <SuccessTick height={height / 3.5} width={height / 2} strokeWidth={4} color={link} />
        ) : (
          <Icon
            name="cross"
            height={height / 2.2}
            width={height / 2}
            strokeWidth={3}
            color={pale ?? monochromeColors.grey1}
          />
        )}
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  thumb: { margin: 3.5, borderRadius: 999, alignItems: 'center', justifyContent: 'center' },
});
