import { Fragment, type ReactNode, useEffect, useEffectEvent, useId, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import {
  type DimensionValue,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewInstance,
  type ViewStyle,
} from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { MoreIconSvg } from '@/components/icons/controls';
import { Modal } from '@/components/modal/Modal';
import { useAfterClosing } from '@/components/modal/useAfterClosing';
import { TEST_IDS } from '@/components/testIds';
import { Body } from '@/components/text/Body';
import type { Tone } from '@/components/text/tones';
import { SemanticColors } from '@/theme/designTokens';
import { COLORS } from '@/theme/palette';
import { ReskinTypes } from '@/theme/reskinTypes';
import { useReskinStyle } from '@/theme/useReskinStyle';

interface RowMenuEntry {
  label?: string;
  /** Runs when the menu has gone, so it may open a pop-up or a page. */
  onPress?(): void;
  /** Behind the label. */
  icon?: ReactNode;
  tone?: Tone;
  testID?: string;
}

interface RowMenuProps {
  /** Those that are false are left out; a line parts the others. */
  entries: (RowMenuEntry | false | undefined)[];
  /** What the row shows, so that a screen reader can tell its menu from the next. */
  subject?: string;
  /** In place of the three dots in the highlight colour. */
  icon?: ReactNode;
  /** Opens by itself after so many milliseconds, unless another row's menu is open by then. */
  opensAfter?: number | false;
  /** The least width of the box; a long label widens it. */
  width?: DimensionValue;
  /** Of the trigger. */
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

const ENTRY_HEIGHT = 48;
const EDGE = 16;

/** An iPhone shows one layer at a time. */
const openMenus = new Set<string>();

/** Three dots in a row or a card, and the small menu that opens at them. */
export function RowMenu({
  entries,
  subject,
  icon,
  opensAfter,
  width = '40%',
  style,
  testID = TEST_IDS.MORE_OPTION_ICON,
}: RowMenuProps) {
  const { t } = useTranslation();
  const reskin = useReskinStyle();
  const window = useWindowDimensions();
  const id = useId();
  const trigger = useRef<ViewInstance>(null);
  const [isOpen, setOpen] = useState(false);
  const [anchor, setAnchor] = useState({ top: 0, bottom: 0, right: window.width });
  const { afterClosing, onDismiss } = useAfterClosing();
  const shown = entries.filter((entry) => !!entry);
  const name = subject ? `${t('moreOptions')}: ${subject}` : t('moreOptions');

  const open = () => {
    trigger.current?.measureInWindow((x, y, across, down) =>
      setAnchor({ top: y, bottom: y + down, right: x + across }),
    );
    openMenus.add(id);
    setOpen(true);
  };
  const close = () => setOpen(false);

  useEffect(() => {
    if (isOpen) return () => void openMenus.delete(id);
  }, [isOpen]);

  const openByItself = useEffectEvent(() => openMenus.size === 0 && open());
  useEffect(() => {
    if (!opensAfter) return;
    const timer = setTimeout(openByItself, opensAfter);
    return () => clearTimeout(timer);
  }, [opensAfter]);

  const fitsBelow = anchor.bottom + shown.length * ENTRY_HEIGHT + 3 * EDGE < window.height;
  const place = {
    right: Math.max(window.width - anchor.right, EDGE),
    ...(fitsBelow ? { top: anchor.bottom + 4 } : { bottom: window.height - anchor.top + 4 }),
  };

  return (
    <>
      <Touchable
        ref={trigger}
        aria-label={name}
        aria-expanded={isOpen}
        testID={testID}
        onPress={open}
        style={style}
      >
        {icon ?? <MoreIconSvg color={reskin(ReskinTypes.color, { color: SemanticColors.iconHighlight })} />}
      </Touchable>
      <Modal
        name={name}
        isVisible={isOpen}
        onClose={close}
        onDismiss={onDismiss}
        animationIn="fadeIn"
        animationOut="fadeOut"
        animationInTiming={120}
        animationOutTiming={80}
        backdropOpacity={0.15}
        style={styles.screen}
      >
        <View style={[styles.box, place, { minWidth: width, maxWidth: window.width - place.right - EDGE }]}>
          {shown.map((entry, index) => (
            <Fragment key={entry.label ?? index}>
              {index > 0 && <View style={styles.separator} />}
              <Touchable
                testID={entry.testID}
                onPress={() => {
                  afterClosing(() => entry.onPress?.());
                  close();
                }}
                style={styles.entry}
              >
                <Body tone={entry.tone} style={styles.label}>
                  {entry.label}
                </Body>
                {entry.icon}
              </Touchable>
            </Fragment>
          ))}
        </View>
      </Modal>
    </>
  );
}

const styles = StyleSheet.create({
  screen: { margin: 0 },
  box: {
    position: 'absolute',
    borderRadius: 12,
    backgroundColor: COLORS.tuvoraWhite,
    boxShadow: '0 4px 16px rgba(0, 0, 0, 0.2)',
  },
  entry: {
    minHeight: ENTRY_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 16,
    paddingHorizontal: 16,
    paddingVertical: 8,
  },
  label: { flexShrink: 1 },
  separator: { height: 1, backgroundColor: COLORS.lightGrey1 },
});
