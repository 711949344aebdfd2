import { StyleSheet, View } from 'react-native';
import { formatSecondsTimer } from '@/common/dates/durations';
import { useCountdown } from '@/common/hooks/useCountdown';
import { TextLink } from '@/components/buttons/TextLink';
import { TOUCH_SIZE } from '@/components/buttons/Touchable';
import { Body } from '@/components/text/Body';

interface ResendRowProps {
  /** From when on another code can be asked for. */
  resendAt?: number;
  /** Stands before the time that is left. */
  waitingLabel: string;
  formatTime?(seconds: number): string;
  label: string;
  onPress(): void;
  testID: string;
  timeTestID?: string;
}

/** 90 → "01:30", 600 → "010:00". */
const behindZero = (seconds: number) => `0${formatSecondsTimer(seconds)}`;

/** Under a code field: the time until another code can be asked for, and then the link that does. */
export function ResendRow({
  resendAt,
  waitingLabel,
  formatTime = behindZero,
  label,
  onPress,
  testID,
  timeTestID,
}: ResendRowProps) {
  const seconds = useCountdown(resendAt);
  return (
    <View style={styles.row}>
      {seconds > 0 ? (
        <Body testID={testID} size="small" tone="muted">
          {waitingLabel}
          <Body testID={timeTestID} size="small" tone="muted" style={styles.time}>
            {` ${formatTime(seconds)}`}
          </Body>
        </Body>
      ) : (
        <TextLink accessibilityID={testID} onPress={onPress}>
          {label}
        </TextLink>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  // Its height is the room for a finger, so it needs no gap below.
  row: { alignItems: 'flex-end', justifyContent: 'center', minHeight: TOUCH_SIZE, marginBottom: -12 },
  time: { fontVariant: ['tabular-nums'] },
});
