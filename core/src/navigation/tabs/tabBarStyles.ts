import { StyleSheet } from 'react-native';
import { isIOS } from '@/common/screen/platform';
import { device } from '@/platform/device/device';
import { SemanticColors } from '@/theme/designTokens';
import { COLORS } from '@/theme/palette';
import type { ReskinSpec } from '@/theme/reskinTypes';

const reskinInactiveIcon: ReskinSpec = { color: SemanticColors.iconDisabled };

export const styles = {
  ...StyleSheet.create({
    container: {
      flex: -1,
      backgroundColor: COLORS.tuvoraWhite,
      boxShadow: '0 -1px 8px rgba(20, 23, 31, 0.1)',
    },
    /** The row of buttons. Without a notch it reaches below its frame. */
    safeArea: {
      height: isIOS() ? 80 : 64,
      paddingBottom: isIOS() ? 10 : 0,
      marginBottom: device.hasNotch ? 0 : -10,
      flexDirection: 'row',
      alignItems: 'flex-end',
      justifyContent: 'center',
      backgroundColor: COLORS.tuvoraWhite,
    },
    queuePopupHeaderStyle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  }),
  reskinInactiveIcon,
};
