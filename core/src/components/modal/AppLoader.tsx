import { useConfigJs } from '@/content/configJs';
import { SemanticColors, TextStyles } from '@/theme/designTokens';
import { COLORS } from '@/theme/palette';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';
import { SpinnerBox } from './SpinnerBox';

/** Covers its parent while a request runs; with `isTextVisible` it says what the content has to say meanwhile. */
export function AppLoader({ isTextVisible = false }: { isTextVisible?: boolean }) {
  const reskin = useReskinStyle();
  const text = useConfigJs((config) => config.appLoaderText);
  return (
    <SpinnerBox
      color={reskin(ReskinTypes.color, { color: SemanticColors.bgBrand, old: COLORS.tuvoraBlue })}
      text={(isTextVisible && text) || undefined}
      textStyle={reskin(ReskinTypes.font, {
        text: TextStyles.defaultBodyBase,
        color: SemanticColors.textBody,
      })}
    />
  );
}
