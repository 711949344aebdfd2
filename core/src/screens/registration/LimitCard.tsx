import { StyleSheet } from 'react-native';
import { RATE_LIMIT } from '@/common/constants/fallbackTexts';
import { ClosableMessageCard } from '@/components/cards/ClosableMessageCard';
import { InfoIconSVG } from '@/components/icons/signs';
import { useConfigJs } from '@/content/configJs';
import { COLORS } from '@/theme/palette';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';

interface LimitCardProps {
  /** The failure's code, where analytics is to hear of it. */
  errorType?: string | number | null;
  /** Without it the card has no cross. */
  onClose?(): void;
}

/** Says that the back end was asked too often. */
export function LimitCard({ errorType, onClose }: LimitCardProps) {
  const text = useConfigJs((config) => config.tooManyRequestsErrorMessage);
  // The British card is light, whatever it is given.
  const isLight = useReskinStyle()(ReskinTypes.isGBReskinEnabled);
  return (
    <ClosableMessageCard
      messageText={text || RATE_LIMIT}
      errorType={errorType}
      renderIcon={<InfoIconSVG width={17} height={17} stroke={isLight ? undefined : COLORS.tuvoraWhite} />}
      showClose={Boolean(onClose)}
      onPressClose={onClose}
      style={styles.card}
    />
  );
}

const styles = StyleSheet.create({
  card: { paddingHorizontal: 16, paddingVertical: 14, backgroundColor: COLORS.tuvoraErrorRed },
});
