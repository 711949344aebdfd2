import { useTranslation } from 'react-i18next';
import type { StyleProp, ViewStyle } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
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
    <Touchable
      aria-label={[t('moreInformation'), about].filter(Boolean).join(': ')}
      testID={testID}
      onPress={onPress}
      style={style}
    >
      <InfoIconSVG
        {...size}
        stroke={reskin(ReskinTypes.color, {
          color: SemanticColors.iconLink,
          old: Theme.primaryColors.tuvoraBlue,
        })}
      />
    </Touchable>
  );
}
