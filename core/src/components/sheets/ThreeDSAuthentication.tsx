import { useTranslation } from 'react-i18next';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { SheetManager, type SheetProps } from 'react-native-actions-sheet';
import { ThreeDSAuth } from '@/common/constants/sheetsAndEvents';
import { Browser } from '@/components/browser/Browser';
import { TOUCH_SIZE, Touchable } from '@/components/buttons/Touchable';
import { iconMapping } from '@/components/icons/iconMapping';
import { TEST_IDS } from '@/components/testIds';
import { ActionSheetFrame } from './ActionSheetFrame';

const close = (redirectResult?: string) => SheetManager.hide(ThreeDSAuth, { payload: redirectResult });

/** A bank's check of a card, without leaving the screen. It closes with the result that the bank sends back. */
export function ThreeDSAuthentication({ payload = '' }: SheetProps<typeof ThreeDSAuth>) {
  const { t } = useTranslation();
  const { height } = useWindowDimensions();
  return (
    <ActionSheetFrame
      name={t('confirmation')}
      // A finger that draws the page must not draw the sheet.
      gestureEnabled={false}
      headerAlwaysVisible
      containerStyle={styles.sheet}
    >
      <View style={{ height: height * 0.85 - HANDLE }}>
        <Touchable
          aria-label={t('close')}
          testID={TEST_IDS.ICON_CROSS_GRAY}
          onPress={() => close()}
          style={styles.cross}
        >
          {iconMapping.iconCrossGray}
        </Touchable>
        <Browser
          webURL={payload}
          isPaymentView
          scrollEnable
          onReturn={(back) => close(back.redirectResult)}
        />
      </View>
    </ActionSheetFrame>
  );
}

/** The room of the frame's grab line. */
const HANDLE = 29;

const styles = StyleSheet.create({
  sheet: { borderTopLeftRadius: 20, borderTopRightRadius: 20 },
  cross: {
    alignSelf: 'flex-end',
    width: TOUCH_SIZE,
    height: TOUCH_SIZE,
    marginRight: 10,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
