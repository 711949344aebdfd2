import { View, type ViewProps } from 'react-native';
import { testIDForContainer } from '@/common/screen/testIds';
import { TEST_IDS } from '@/components/testIds';

interface BoxProps extends ViewProps {
  id?: string;
}

/** A box of a row. Tests find it; a screen reader passes through to what it holds. */
export const Box = ({ id = TEST_IDS.CONTAINER, ...props }: BoxProps) => (
  <View {...testIDForContainer(id)} importantForAccessibility="no" {...props} />
);
