import { SpinnerBox } from '@/components/modal/SpinnerBox';
import { COLORS } from '@/theme/palette';

/** Covers the screen while the code of the next one loads. */
export const LoadingFallback = () => <SpinnerBox color={COLORS.tuvoraBlue} />;
