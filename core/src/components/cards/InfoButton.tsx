import { useTranslation } from 'react-i18next';
import { Pressable, type StyleProp, type ViewStyle } from 'react-native';
import { TouchReach } from '@/components/choices/TouchReach';
import { InfoIconSVG } from '@/components/icons/signs';
import { SemanticColors } from '@/theme/designTokens';
import { Theme } from '@/theme/palette';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';

interface InfoButtonProps {
  /** What it tells more about. */
  about?: string;
  onPress(): void;
  testID?: string;
  style?: StyleProp<ViewStyle>;
}

const size = { width: 18, height: 18 };

export function InfoButton({ about, onPress, testID, style }: InfoButtonProps) {
  const { t } = useTranslation();
  const reskin = useReskinStyle();
  return (
    <Pressable
      role="button"
      aria-label={[t('moreInformation'), about].filter(Boolean).join(': ')}
      testID={testID}
      hitSlop={13}
      onPress={onPress}
      style={({ pressed }) => [style, pressed && { opacity: 0.5 }]}
    >
      <TouchReach {...size} />
      <InfoIconSVG
        {...size}
        stroke={reskin(ReskinTypes.color, {
          color: SemanticColors.iconLink,
          old: Theme.primaryColors.tuvoraBlue,
        })}
      />
    </Pressable>
  );
}
