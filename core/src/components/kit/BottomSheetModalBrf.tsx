import { type ReactNode, useEffect, useRef, useState } from 'react';
import { Animated, PanResponder, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CLICK_EVENTS } from '@/common/enums/analytics';
import { testIDForText } from '@/common/screen/testIds';
import { HTMLTextComponent, type HTMLTextComponentProps } from '@/components/html/HTMLTextComponent';
import { Modal } from '@/components/modal/Modal';
import { TEST_IDS } from '@/components/testIds';
import { ignoreNextClick } from '@/platform/screen/mouseDrag';
import { useTheme } from '@/theme/ThemeProvider';
import { Button, type ButtonProps } from './Button';
import { DynamicSvg, type SvgSource } from './DynamicSvg';
import { Text } from './Text';

export interface BottomSheetModalBrfProps {
  isVisible?: boolean;
  /** Called once for each showing, however it ends: also when the caller itself has hidden the sheet. */
  onClose?: () => void;
  /** The sheet has gone: the place for whatever follows a closing. */
  onDismiss?(): void;
  title?: string;
  /** A text, or pieces of text in its style. */
  description?: ReactNode;
  /** The description is a text with HTML. */
  isHtmlDescription?: boolean;
  htmlDescriptionProps?: Partial<HTMLTextComponentProps>;
  icon?: SvgSource;
  buttons?: { primaryCta?: ButtonProps; secondaryCta?: ButtonProps };
  /** The sheet can be drawn down with a finger. */
  enablePanDownToClose?: boolean;
}

/** How far, or how fast in points a millisecond, a sheet has to go down to close. */
const closing = { distance: 90, speed: 0.6 };

/** Follows a finger downwards. Let go near its place, it goes back there. */
function useDrawDown(isVisible: boolean | undefined, onDrawnDown: () => void) {
  const [way] = useState(() => new Animated.Value(0));
  // The responder is made once, so it only counts; the latest handler is called from here.
  const [pulls, setPulls] = useState(0);
  useEffect(() => {
    if (pulls > 0) onDrawnDown();
  }, [pulls]);
  useEffect(() => {
    if (isVisible) way.setValue(0);
  }, [isVisible]);

  const [{ panHandlers }] = useState(() => {
    const goBack = (delay = 0) =>
      Animated.spring(way, { toValue: 0, delay, bounciness: 0, useNativeDriver: false }).start();
    return PanResponder.create({
      onMoveShouldSetPanResponder: (_, { dx, dy }) => dy > 6 && dy > Math.abs(dx),
      onPanResponderGrant: ignoreNextClick,
      onPanResponderMove: (_, { dy }) => way.setValue(Math.max(0, dy)),
      onPanResponderRelease: (_, { dy, vy }) => {
        const isClosed = dy > closing.distance || vy > closing.speed;
        if (isClosed) setPulls((count) => count + 1);
        // A caller that keeps its sheet open gets it back.
        goBack(isClosed ? 400 : 0);
      },
      onPanResponderTerminate: () => goBack(),
    });
  });
  return { way, panHandlers };
}

/** Asks or tells something in a sheet from below. */
export function BottomSheetModalBrf({
  isVisible,
  onClose,
  onDismiss,
  title,
  description,
  isHtmlDescription,
  htmlDescriptionProps,
  icon,
  buttons,
  enablePanDownToClose = true,
}: BottomSheetModalBrfProps) {
  const { components, colors } = useTheme();
  const { bottomSheet: looks } = components;
  const { bottom } = useSafeAreaInsets();
  const isReported = useRef(false);
  useEffect(() => {
    if (isVisible) isReported.current = false;
  }, [isVisible]);

  const close = () => {
    if (isReported.current) return;
    isReported.current = true;
    onClose?.();
  };
  const { way, panHandlers } = useDrawDown(isVisible, close);
  const [room, setRoom] = useState(0);
  const [contentHeight, setContentHeight] = useState(0);
  const descriptionId = testIDForText(TEST_IDS.CONFIRM_CANCEL_POPUP_LABEL_DESC);
  const { primaryCta, secondaryCta } = buttons ?? {};

  return (
    <Modal
      name={title}
      isVisible={isVisible}
      onClose={close}
      onDismiss={() => {
        close();
        onDismiss?.();
      }}
      style={styles.atBottom}
    >
      <Animated.View
        {...(enablePanDownToClose && panHandlers)}
        style={[looks.container, styles.sheet, { transform: [{ translateY: way }] }]}
      >
        <View style={[looks.handleContainerStyle, styles.handle]}>
          {enablePanDownToClose && <View style={looks.handleIndicator} />}
        </View>
        <ScrollView
          style={styles.scroll}
          // A finger on a sheet that shows all of itself moves the sheet.
          scrollEnabled={contentHeight > room + 1}
          onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.height)}
          onContentSizeChange={(_, height) => setContentHeight(height)}
          bounces={false}
          contentContainerStyle={[
            looks.content,
            { paddingBottom: Math.max(bottom, looks.content.paddingBottom) },
          ]}
        >
          {icon && (
            <View style={looks.iconContainer}>
              <DynamicSvg
                source={icon}
                width={looks.icon.width}
                height={looks.icon.height}
                color={colors.semantic.icons['icon-highlight']}
              />
            </View>
          )}
          {title ? (
            <Text
              role="heading"
              {...testIDForText(TEST_IDS.CONFIRM_CANCEL_POPUP_LABEL_TITLE)}
              style={looks.title}
            >
              {title}
            </Text>
          ) : null}
          {description && isHtmlDescription ? (
            <HTMLTextComponent
              text={String(description)}
              tagsStyles={looks.descriptionTagsStyles}
              baseStyle={looks.description}
              isReskinDisabled
              isFlush
              accessibilityID={TEST_IDS.CONFIRM_CANCEL_POPUP_LABEL_DESC}
              {...htmlDescriptionProps}
            />
          ) : description ? (
            <Text {...descriptionId} style={looks.description}>
              {description}
            </Text>
          ) : null}
          {(primaryCta || secondaryCta) && (
            <View style={looks.buttonsContainer}>
              {primaryCta && (
                <Button
                  accessibilityID={TEST_IDS.CONFIRM_CANCELPP_BUTTON_CONFIRM}
                  clickEvent={CLICK_EVENTS.CONFIRM_CANCEL_POPUP_MODAL}
                  {...(looks.decorateButtonProps(primaryCta) as ButtonProps)}
                />
              )}
              {secondaryCta && (
                <Button
                  accessibilityID={TEST_IDS.CONFIRM_CANCELPP_BUTTON_CANCEL}
                  clickEvent={CLICK_EVENTS.CANCEL_CONFIRM_CANCEL_POPUP_MODAL}
                  {...(looks.decorateButtonProps(secondaryCta) as ButtonProps)}
                />
              )}
            </View>
          )}
        </ScrollView>
      </Animated.View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  atBottom: { margin: 0, justifyContent: 'flex-end' },
  sheet: { maxHeight: '90%', overflow: 'hidden', borderColor: 'transparent' },
  handle: { alignItems: 'center' },
  scroll: { flexGrow: 0, flexShrink: 1 },
});
