import { type ReactNode, type RefObject, useEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';
import ActionSheet, {
  type ActionSheetProps,
  type ActionSheetRef,
  SheetManager,
  useProviderContext,
  useSheetIDContext,
} from 'react-native-actions-sheet';
import { type LayerName, ScreenLayer } from '@/components/modal/ScreenLayer';
import { WayOut } from '@/components/modal/WayOut';
import { GestureRoot } from '@/platform/screen/GestureRoot';
import { isMotionReduced } from '@/platform/screen/reducedMotion';
import { notePressBeside } from '@/platform/screen/SecondPress';
import { COLORS } from '@/theme/palette';
import { FocusHold } from './FocusHold';

interface ActionSheetFrameProps extends ActionSheetProps {
  name: LayerName;
  children: ReactNode;
}

/** A sheet from below that a finger can draw down. The library's own layer can't be named, so it stands in ours. */
export function ActionSheetFrame({ name, isModal = true, children, ...inputs }: ActionSheetFrameProps) {
  const handle = useRef<ActionSheetRef>(null);
  const hide = () => handle.current?.hide();
  const sheet = (
    <ActionSheet
      ref={handle}
      isModal={false}
      animated={!isMotionReduced()}
      gestureEnabled
      backdropProps={backdropProps}
      onTouchBackdrop={notePressBeside}
      indicatorStyle={styles.handle}
      containerStyle={styles.sheet}
      {...inputs}
    >
      {isModal ? (
        <>
          {children}
          <WayOut onPress={hide} style={styles.wayOut} />
        </>
      ) : (
        <FocusHold name={name} onEscape={hide}>
          {children}
        </FocusHold>
      )}
    </ActionSheet>
  );
  return isModal ? (
    <ScreenLayer name={name} onClose={hide} onBack={hide}>
      <GestureRoot style={styles.whole}>
        {sheet}
        <Opening sheet={handle} />
      </GestureRoot>
    </ScreenLayer>
  ) : (
    sheet
  );
}

/** The library tells a sheet only once to open, which is before a layer that had to wait is there. */
function Opening({ sheet }: { sheet: RefObject<ActionSheetRef | null> }) {
  const id = useSheetIDContext();
  const context = useProviderContext();
  useEffect(() => {
    if (id) SheetManager.add(id, context);
    sheet.current?.show();
  }, []);
  return null;
}

/** A way out for fingers; keys and screen readers have others. */
const backdropProps = { accessible: false, focusable: false, tabIndex: -1 } as const;

const styles = StyleSheet.create({
  sheet: { borderTopLeftRadius: 20, borderTopRightRadius: 20, paddingHorizontal: 20 },
  whole: { flex: 1 },
  wayOut: { zIndex: -1 },
  handle: {
    width: '20%',
    height: 5,
    borderRadius: 3,
    marginVertical: 12,
    backgroundColor: COLORS.tuvoraGrey3,
  },
});
