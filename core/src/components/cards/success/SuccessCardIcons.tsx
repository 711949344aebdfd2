/*
 * Picks the icons at the head of the result card from independent flags and stacks them in a fixed
 * order. The flags don't exclude each other: the tick shows unless it is hidden, so a caller who
 * wants only a warning sign sets hideIcon too. Colours and the choice of ground come from the look
 * that the card has worked out, which keeps the icons in step with the texts.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { PAYMENT_UNSUCCESSFUL } from '@/common/constants/orderResults';
import { testIDForContainer } from '@/common/screen/testIds';
import {
  CloseSvg,
  CrossCircleSvg,
  InfoAlertTriangle,
  ProgressPopupIcon,
  SuccessCircleSVG,
  UpdateIcon,
} from '@/components/icons/signs';
import { ImageSvgUri } from '@/components/images/ImageSvgUri';
import { TEST_IDS } from '@/components/testIds';
import { Theme } from '@/theme/palette';
import { WhiteIcon } from '../WhiteIcon';
import type { useSuccessCardLook } from './successCardLook';
import { styles } from './successCardStyles';

/**
 * The inputs that decide on icons. Some are read by the card as well: the order ID also brings the
 * retry button, and changeEmailSuccess also opens a note below the buttons.
 */
export interface SuccessCardIconInputs {
  /** An order number, or the name of a result that is shown in its own way. */
  orderId?: string;
  /**
   * Hides just the main icon, that is the tick, the caller's icon or the cross of a failed
   * payment. Icons asked for by other flags remain.
   */
  hideIcon?: boolean;
  /** In place of the tick. A failed payment keeps its cross. */
  icon?: ReactNode;
  /**
   * Adds the crossed circle on a failure ground. The tick above it stays unless hideIcon is set.
   */
  failureIcon?: boolean;
  alertIcon?: boolean;
  progressIcon?: boolean;
  /**
   * Shows one of two icons by the length of hardUpdateIcon: two characters or more are taken as a
   * picture's address, while an empty, missing or one-character string gives the clock.
   */
  hardUpdate?: boolean;
  /** A picture of the content, in place of the clock. */
  hardUpdateIcon?: string;
  /**
   * Adds a tick of 50 points, larger than the main one of 30. When fmvnoOrderConfirmation is set
   * too, there is still just one.
   */
  changeEmailSuccess?: boolean;
  fmvnoOrderConfirmation?: boolean;
}

/**
 * Given to both the image and the SVG style, so the picture has the same size whichever way it is
 * drawn.
 */
const pictureSize = { width: 80, height: 80 };

/** Every icon that the card's inputs ask for, one below the other. */
export function SuccessCardIcons({
  orderId,
  hideIcon,
  icon,
  failureIcon,
  alertIcon,
  progressIcon,
  hardUpdate,
  hardUpdateIcon = '',
  changeEmailSuccess,
  fmvnoOrderConfirmation,
  biometricIcon,
  look,
}: SuccessCardIconInputs & { biometricIcon?: ReactNode; look: ReturnType<typeof useSuccessCardLook> }) {
  // Order here is order on screen: update, main icon, large tick, failure, biometric, alert,
  // progress.
  return (
    <>
      {hardUpdate && hardUpdateIcon.length > 1 && (
        <View style={styles.icon}>
          <ImageSvgUri iconUri={hardUpdateIcon} imageStyle={pictureSize} svgStyle={pictureSize} />
        </View>
      )}
      {hardUpdate && hardUpdateIcon.length <= 1 && (
        <WhiteIcon isOnWhite={look.isWhite}>
          <UpdateIcon />
        </WhiteIcon>
      )}
      {!hideIcon && (
        <View
          {...testIDForContainer(`${TEST_IDS.SUCCESSCARD_LABEL_TITLE}Icon`)}
          importantForAccessibility="no"
          style={styles.icon}
        >
          {orderId === PAYMENT_UNSUCCESSFUL ? (
            <CloseSvg width={15} height={15} color={look.failedIcon} />
          ) : (
            icon || <SuccessCircleSVG width={30} height={30} color={look.statusIcon} />
          )}
        </View>
      )}
      {(changeEmailSuccess || fmvnoOrderConfirmation) && (
        <View style={styles.icon}>
          <SuccessCircleSVG width={50} height={50} color={look.statusIcon} />
        </View>
      )}
      {failureIcon && (
        <WhiteIcon isOnWhite={look.isWhite} ground="failure">
          <CrossCircleSvg />
        </WhiteIcon>
      )}
      {biometricIcon}
      {alertIcon && (
        <WhiteIcon isOnWhite={look.isWhite} ground="failure">
          <InfoAlertTriangle color={Theme.monochromeColors.white} />
        </WhiteIcon>
      )}
      {progressIcon && (
        <WhiteIcon isOnWhite={look.isWhite}>
          <ProgressPopupIcon />
        </WhiteIcon>
      )}
    </>
  );
}
