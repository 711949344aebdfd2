import { StyleSheet, Text, View } from 'react-native';
import type { SheetProps } from 'react-native-actions-sheet';
import type { CustomAlertActionSheet } from '@/common/constants/sheetsAndEvents';
import { FontFamily } from '@/common/enums/display';
import { FontsManager } from '@/common/screen/fonts';
import { Button } from '@/components/buttons/Button';
import { TEST_IDS } from '@/components/testIds';
import { SemanticColors, TextStyles } from '@/theme/designTokens';
import { Theme } from '@/theme/palette';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';
import { ActionSheetFrame } from './ActionSheetFrame';

export interface AlertPayload {
  aemData?: {
    title?: string;
    description?: string;
    confirmButtonLabel?: string;
    cancelButtonLabel?: string;
  };
  /* The sheet stays until one of them hides it. */
  onConfirmPress?(): void;
  onCancelPress?(): void;
}

/** Asks to confirm something, in the words of the content. */
export function CustomActionSheet({ payload }: SheetProps<typeof CustomAlertActionSheet>) {
  const reskin = useReskinStyle();
  const { aemData, onConfirmPress, onCancelPress } = payload ?? {};
  return (
    <ActionSheetFrame name={aemData?.title}>
      <View style={styles.content}>
        <Text
          role="heading"
          style={[
            styles.title,
            reskin(ReskinTypes.font, { text: TextStyles.h4, color: SemanticColors.textHighlight }),
          ]}
        >
          {aemData?.title}
        </Text>
        <Text
          style={[
            styles.description,
            reskin(ReskinTypes.font, { text: TextStyles.defaultBodyBase, color: SemanticColors.textStrong }),
          ]}
        >
          {aemData?.description}
        </Text>
        <Button accessibilityID={TEST_IDS.DELETE_ACCOUNT_SHEET_CONFIRM_BUTTON} onPress={onConfirmPress}>
          {aemData?.confirmButtonLabel}
        </Button>
        <Button outline accessibilityID={TEST_IDS.DELETE_ACCOUNT_SHEET_CANCEL_BUTTON} onPress={onCancelPress}>
          {aemData?.cancelButtonLabel}
        </Button>
      </View>
    </ActionSheetFrame>
  );
}

const styles = StyleSheet.create({
  content: { gap: 16, paddingTop: 8, paddingBottom: 24 },
  title: {
    fontFamily: FontsManager('700', FontFamily.Roboto),
    fontSize: 20,
    lineHeight: 26,
    textAlign: 'center',
    color: Theme.primaryColors.tuvoraChambray,
  },
  description: {
    fontSize: 14,
    lineHeight: 20,
    marginBottom: 8,
    textAlign: 'center',
    color: Theme.primaryColors.darkChambray,
  },
});
