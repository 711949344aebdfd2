import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { TextIconButton } from '@/components/buttons/TextIconButton';
import { useTopInset } from '@/components/header/useTopInset';
import { inputIcons } from '@/components/icons/inputIcons';
import { TuvoraLogoSvg } from '@/components/icons/logo';
import { allowSecondPress } from '@/platform/screen/SecondPress';
import { SemanticColors } from '@/theme/designTokens';
import { COLORS } from '@/theme/palette';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';
import { loginScreenStyles as styles } from './loginScreenStyles';

interface BrandHeaderProps {
  /** Without it there is no way back. */
  onBack?(): void;
  backID: string;
}

/** The logo over the forms that sign in and register. */
export function BrandHeader({ onBack, backID }: BrandHeaderProps) {
  const { t } = useTranslation();
  const reskin = useReskinStyle();
  const inset = useTopInset();
  const isRefreshed = reskin(ReskinTypes.isEnabled);
  return (
    <View
      style={[styles.header, { marginTop: inset }, reskin(ReskinTypes.bg, { color: SemanticColors.bgBrand })]}
    >
      {onBack && (
        <TextIconButton
          accessibilityID={backID}
          label={t('back')}
          onPress={() => {
            allowSecondPress();
            onBack();
          }}
          renderLeftIcon={isRefreshed ? inputIcons.backButtonIconWhite : inputIcons.backButtonIconGray}
          style={styles.backButton}
        />
      )}
      <TuvoraLogoSvg color={isRefreshed ? COLORS.tuvoraWhite : undefined} />
    </View>
  );
}
