import type { StyleProp, ViewStyle } from 'react-native';
import { CLICK_EVENTS } from '@/common/enums/analytics';
import type { Dynamic } from '@/common/types/dynamic';
import { Button } from '@/components/buttons/Button';
import { HTMLTextComponent } from '@/components/html/HTMLTextComponent';
import { TEST_IDS } from '@/components/testIds';
import type { Navigation } from '@/navigation/moveTo';
import { offerStyles as styles } from '../offers/offerStyles';
import { PopupFrame } from './PopupFrame';

export interface InfoPopupCardProps {
  /** An offer, its `planInfo`, or a block of the content; the first texts found are shown. */
  ModalData: Dynamic;
  closeLabel?: string;
  navigation?: Navigation;
  onPressClose?(): void;
  bannerText?: string | null;
  style?: StyleProp<ViewStyle>;
}

/** The card's title, which also names the pop-up around it. */
export const infoTitleOf = (texts: Dynamic): string | undefined =>
  texts?.infoPopupHeading || texts?.benefitsLabel || texts?.heading;

/** Explains something. A link in the text closes it and leads on. */
export function InfoPopupCard({
  ModalData: texts,
  closeLabel,
  navigation,
  onPressClose,
  bannerText,
  style,
}: InfoPopupCardProps) {
  const label = texts.infoPopupCloseLabel || closeLabel || texts.closeLabel;
  return (
    <PopupFrame title={infoTitleOf(texts)} bannerText={bannerText} onPressClose={onPressClose} style={style}>
      <HTMLTextComponent
        isFlush
        text={texts.infoPopupContent || texts.benefits || texts.content}
        baseStyle={styles.html}
        navigation={navigation}
        onAnchorPress={onPressClose}
      />
      {label ? (
        <Button
          outline
          capitalize
          accessibilityID={TEST_IDS.POPUPCARD_BUTTON_BUY}
          clickEvent={CLICK_EVENTS.POPUPCARD_CLOSE}
          onPress={onPressClose}
        >
          {label}
        </Button>
      ) : null}
    </PopupFrame>
  );
}
