import { Text } from 'react-native';
import { PostpaidSimStatus } from '@/common/enums/users';
import { testIDForText } from '@/common/screen/testIds';
import type { Dynamic } from '@/common/types/dynamic';
import { TEST_IDS } from '@/components/testIds';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';
import { simLooks, simStyles as styles } from './simStyles';

interface PostpaidTextProps {
  /** {`activeLabel`, `inactiveLabel`, `dunningLabel`, `blockedLabel`}. */
  aemContent?: Dynamic;
  /** One of `PostpaidSimStatus`. */
  status?: string;
  isSimBlocked?: boolean;
}

/** How the contract of a number stands. An open bill matters more than the block that it leads to. */
export function PostpaidTextComponent({ aemContent, status, isSimBlocked }: PostpaidTextProps) {
  const reskin = useReskinStyle();
  const isActive = status === PostpaidSimStatus.ACTIVE && !isSimBlocked;
  const label =
    status === PostpaidSimStatus.DUNNING
      ? aemContent?.dunningLabel
      : isSimBlocked
        ? aemContent?.blockedLabel
        : isActive
          ? aemContent?.activeLabel
          : aemContent?.inactiveLabel;
  return (
    <Text
      {...testIDForText(TEST_IDS.SIMDATA_LABEL_SIMSTATUS)}
      style={[
        styles.status,
        isActive ? styles.good : styles.bad,
        reskin(ReskinTypes.font, isActive ? simLooks.good : simLooks.bad),
      ]}
    >
      {label}
    </Text>
  );
}
