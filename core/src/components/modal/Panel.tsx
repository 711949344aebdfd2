import { type ReactNode, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { TOUCH_SIZE, Touchable } from '@/components/buttons/Touchable';
import { iconMapping } from '@/components/icons/iconMapping';
import { Heading } from '@/components/text/Heading';
import { Theme } from '@/theme/palette';
import type { LayerName } from './ScreenLayer';

/** What `Sheet` and `Dialog` take. */
export interface PopUpProps {
  isVisible: boolean;
  /** Heads the pop-up and names it for screen readers. */
  title: LayerName;
  /** The cross, a press beside the pop-up, the back button: turn `isVisible` off. */
  onClose(): void;
  /** `isVisible` went off and the pop-up has gone: the place for whatever follows a closing. */
  onDismiss?(): void;
  /** One below the other, with a gap. They scroll where they are too long. */
  children?: ReactNode;
  /** They stay in sight below the content; the main one comes first. */
  buttons?: ReactNode;
  /** The content is a list or a web page, which scrolls by itself. */
  scrollsItself?: boolean;
  /** A press beside the pop-up does nothing: for a form, whose entries would be lost. */
  ignoresBackdrop?: boolean;
  testID?: string;
  titleTestID?: string;
  closeTestID?: string;
}

interface PanelProps extends PopUpProps {
  icon?: ReactNode;
  isCentred?: boolean;
  style: StyleProp<ViewStyle>;
}

/** Between a pop-up's edge and its content. */
export const PANEL_PADDING = 20;

/** The inside of `Sheet` and `Dialog`: title, cross, content and buttons. */
export function Panel({
  title,
  onClose,
  children,
  buttons,
  scrollsItself,
  icon,
  isCentred,
  style,
  testID,
  titleTestID,
  closeTestID,
}: PanelProps) {
  const { t } = useTranslation();
  const [room, setRoom] = useState(0);
  const [contentHeight, setContentHeight] = useState(0);
  const isLong = room > 0 && contentHeight > room + 1;

  return (
    <View testID={testID} style={[styles.panel, style]}>
      <View style={[styles.head, isCentred && styles.centredHead]}>
        {icon}
        {title ? (
          <Heading level={2} testID={titleTestID} style={isCentred && styles.centred}>
            {title}
          </Heading>
        ) : null}
      </View>
      <Touchable aria-label={t('close')} onPress={() => onClose()} testID={closeTestID} style={styles.cross}>
        {iconMapping.iconCrossGray}
      </Touchable>
      {!children ? null : scrollsItself ? (
        <View style={[styles.body, styles.content]}>{children}</View>
      ) : (
        <ScrollView
          style={styles.body}
          contentContainerStyle={styles.content}
          keyboardShouldPersistTaps="handled"
          bounces={false}
          // A keyboard scrolls what has the focus.
          tabIndex={isLong ? 0 : undefined}
          onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.height)}
          onContentSizeChange={(_, height) => setContentHeight(height)}
        >
          {children}
        </ScrollView>
      )}
      {buttons ? <View style={[styles.buttons, isLong && styles.belowLongContent]}>{buttons}</View> : null}
    </View>
  );
}

const { white, grey3 } = Theme.monochromeColors;
const CROSS_INSET = 10;
const BESIDE_CROSS = TOUCH_SIZE + CROSS_INSET;

const styles = StyleSheet.create({
  panel: { flexShrink: 1, overflow: 'hidden', paddingBottom: PANEL_PADDING, backgroundColor: white },
  head: {
    minHeight: BESIDE_CROSS,
    gap: 12,
    paddingTop: PANEL_PADDING,
    paddingBottom: 8,
    paddingLeft: PANEL_PADDING,
    paddingRight: BESIDE_CROSS,
  },
  centredHead: { alignItems: 'center', paddingLeft: BESIDE_CROSS },
  centred: { textAlign: 'center' },
  cross: {
    position: 'absolute',
    top: CROSS_INSET,
    right: CROSS_INSET,
    width: TOUCH_SIZE,
    height: TOUCH_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
  },
  body: { flexGrow: 0, flexShrink: 1 },
  content: { gap: 12, paddingHorizontal: PANEL_PADDING, paddingVertical: 4 },
  buttons: { gap: 12, paddingHorizontal: PANEL_PADDING, paddingTop: 16 },
  belowLongContent: { borderTopWidth: StyleSheet.hairlineWidth, borderColor: grey3 },
});
