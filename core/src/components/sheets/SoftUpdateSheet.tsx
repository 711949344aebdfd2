import { StyleSheet, Text, View } from 'react-native';
import type { SheetProps } from 'react-native-actions-sheet';
import {
  FALLBACK_SKIP_CTA_TITLE,
  FALLBACK_UPDATE_CTA_TITLE,
  FALLBACK_UPDATE_DESCRIPTION,
  FALLBACK_UPDATE_TITLE,
} from '@/common/constants/fallbackTexts';
import type { SoftUpdateActionSheet } from '@/common/constants/sheetsAndEvents';
import { FontFamily } from '@/common/enums/display';
import { openStorePage } from '@/common/remote/updatePrompt';
import { FontsManager } from '@/common/screen/fonts';
import { scale } from '@/common/screen/scale';
import { Button } from '@/components/buttons/Button';
import { WhiteIcon } from '@/components/cards/WhiteIcon';
import { UpdateIcon } from '@/components/icons/signs';
import { ImageSvgUri } from '@/components/images/ImageSvgUri';
import { SemanticColors, TextStyles } from '@/theme/designTokens';
import { Theme } from '@/theme/palette';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';
import { ActionSheetFrame } from './ActionSheetFrame';

export interface SoftUpdatePayload {
  /** `softUpdate` of the configuration's `appUpdateAlerts`. */
  aemData?: {
    /** A picture's path on the content host; `true` shows the app's own. */
    icon?: string | boolean;
    title?: string;
    description?: string;
    ctaTitle?: string;
    skipCtaTitle?: string;
  };
  /** The sheet stays until this hides it. */
  onSkipPress?(): void;
  /** Called before the sheet closes, however it does. */
  onCloseSheet?(): void;
}

const pictureSize = { width: scale(300), height: scale(180) };

/** Offers a new version of the app. */
export function SoftUpdateSheet({ payload }: SheetProps<typeof SoftUpdateActionSheet>) {
  const reskin = useReskinStyle();
  const { aemData = {}, onSkipPress, onCloseSheet } = payload ?? {};
  return (
    <ActionSheetFrame
      name={aemData.title || FALLBACK_UPDATE_TITLE}
      isModal={false}
      overlayColor="#888888"
      defaultOverlayOpacity={1}
      closeOnTouchBackdrop={false}
      onBeforeClose={() => onCloseSheet?.()}
    >
      <View style={styles.content}>
        {typeof aemData.icon === 'string' && aemData.icon ? (
          <ImageSvgUri
            iconUri={aemData.icon}
            imageStyle={[pictureSize, styles.picture]}
            svgStyle={pictureSize}
          />
        ) : aemData.icon ? (
          <WhiteIcon isOnWhite>
            <UpdateIcon />
          </WhiteIcon>
        ) : null}
        <Text
          role="heading"
          style={[
            styles.title,
            reskin(ReskinTypes.font, { text: TextStyles.h3, color: SemanticColors.textHighlight }),
          ]}
        >
          {aemData.title || FALLBACK_UPDATE_TITLE}
        </Text>
        <Text
          style={[
            styles.description,
            reskin(ReskinTypes.font, {
              text: TextStyles.defaultBodyBase,
              color: SemanticColors.textStrong,
            }),
          ]}
        >
          {aemData.description || FALLBACK_UPDATE_DESCRIPTION}
        </Text>
        <Button onPress={openStorePage} style={styles.button}>
          {aemData.ctaTitle || FALLBACK_UPDATE_CTA_TITLE}
        </Button>
        <Button
          outline
          onPress={onSkipPress}
          style={styles.button}
          reskinViewStyle={{ borderWidth: 0 }}
          textStyle={{ color: Theme.primaryColors.tuvoraChambray }}
          reskinTextStyle={reskin(ReskinTypes.font, {
            text: TextStyles.buttonBrandCta,
            color: SemanticColors.buttonOutlineSecondaryBorder,
          })}
        >
          {aemData.skipCtaTitle || FALLBACK_SKIP_CTA_TITLE}
        </Button>
      </View>
    </ActionSheetFrame>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: 12, paddingTop: 8, paddingBottom: 16 },
  title: {
    fontFamily: FontsManager('600', FontFamily.Chiswick),
    fontSize: 26,
    lineHeight: 39,
    textAlign: 'center',
    color: Theme.primaryColors.tuvoraChambray,
  },
  description: {
    fontFamily: FontsManager('400', FontFamily.Chiswick),
    fontSize: 14,
    lineHeight: 21,
    marginBottom: 8,
    textAlign: 'center',
    color: Theme.primaryColors.darkChambray,
  },
  picture: { borderRadius: 16 },
  button: { alignSelf: 'stretch' },
});
