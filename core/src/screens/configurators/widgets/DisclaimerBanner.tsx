import { StyleSheet, View } from 'react-native';
import { HTMLTextComponent } from '@/components/html/HTMLTextComponent';
import { InfoIconSVG } from '@/components/icons/signs';
import { Body } from '@/components/text/Body';
import { SemanticColors } from '@/theme/designTokens';
import { Theme } from '@/theme/palette';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';

interface DisclaimerBannerProps {
  title?: string;
  /** HTML. */
  subTitle?: string;
  /* In the classic look. */
  borderColor?: string;
  infoColor?: string;
}

/** Tells a prepaid customer what becomes of their SIM and credit under a contract. */
export function DisclaimerBanner({
  title = 'No worries!',
  subTitle = 'You can switch to Sim Only with your current simcard. Your current Prepaid credit will automatically be transferred to your Sim Only subscription as extra allowance!',
  borderColor = Theme.primaryColors.tuvoraBlue,
  infoColor = Theme.primaryColors.tuvoraBlue,
}: DisclaimerBannerProps) {
  const brand = useReskinStyle()(ReskinTypes.color, { color: SemanticColors.bgBrand });
  return (
    <View style={[styles.frame, { borderColor: brand ?? borderColor }]}>
      <InfoIconSVG width={22} height={22} stroke={brand ?? infoColor} />
      <View style={styles.texts}>
        <Body bold tone="strong">
          {title}
        </Body>
        <HTMLTextComponent isFlush text={subTitle} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { flexDirection: 'row', gap: 12, padding: 12, borderWidth: 1, borderRadius: 8 },
  texts: { flex: 1, gap: 4 },
});
