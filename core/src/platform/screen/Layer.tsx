import { type ReactNode, useEffect, useEffectEvent, useRef } from 'react';
import { AccessibilityInfo, Modal, Platform, StyleSheet, View, type ViewInstance } from 'react-native';
import { Entrance } from './Entrance';
import { SecondPressArea } from './SecondPress';
import { afterRemoval, useStage } from './useStage';

export interface LayerProps {
  /** What a screen reader calls it. */
  name: string;
  visible?: boolean;
  children?: ReactNode;
  /** How it comes. It goes at once. */
  animationType?: 'fade' | 'slide';
  /** It gives way to something more urgent, and comes back after that. */
  isHeldBack?: boolean;
  /** A screen reader's gesture for "leave this". */
  onClose?(): void;
  /** The back button of a phone, or Escape. */
  onBack?(): void;
  /** `visible` is off, and the system has taken the layer away. */
  onGone?(): void;
}

/**
 * A clear window over the whole screen. It takes the focus and gives it back; what lies behind it is out of reach for
 * fingers, keyboard and screen reader. It comes once those before it have gone.
 */
export function Layer({ visible = true, isHeldBack = false, onGone, ...props }: LayerProps): ReactNode {
  const isWanted = visible && !isHeldBack;
  const [stage, setStage] = useStage(isWanted);
  useEffect(() => {
    if (!isWanted && stage === 'up') setStage('down');
    if (!visible && stage === 'away') onGone?.();
  }, [visible, isWanted, stage]);
  if (stage === 'away') return null;
  return (
    <SystemLayer
      {...props}
      visible={stage === 'up'}
      onGone={() => setStage('away')}
      // Still wanted, it comes anew.
      onRefused={() => setStage('down')}
    />
  );
}

/**
 * An iPhone shows no layer beside another one, and doesn't say so: two pop-ups that came by themselves, or one of the
 * page before. Those that it hasn't shown are asked for again when another has gone.
 */
const unseen = new Set<() => void>();
const askAgain = () => {
  for (const ask of unseen) ask();
};

type SystemLayerProps = Omit<LayerProps, 'isHeldBack'> & {
  visible: boolean;
  onGone(): void;
  onRefused(): void;
};

function SystemLayer({
  name,
  visible,
  children,
  animationType,
  onClose,
  onBack,
  onGone,
  onRefused,
}: SystemLayerProps) {
  const panel = useRef<ViewInstance>(null);
  const isPresented = useRef(false);

  const comeAnew = useEffectEvent(onRefused);
  useEffect(() => {
    if (!visible || Platform.OS !== 'ios') return;
    const ask = () => {
      if (!isPresented.current) comeAnew();
    };
    unseen.add(ask);
    return () => void unseen.delete(ask);
  }, [visible]);
  useEffect(
    () => () => {
      if (isPresented.current) afterRemoval(askAgain);
    },
    [],
  );

  // Only an iPhone needs time for that, and says when it is done. It says nothing of a layer that it never showed.
  useEffect(() => {
    if (!visible && !(Platform.OS === 'ios' && isPresented.current)) onGone();
  }, [visible]);

  return (
    <Modal
      visible={visible}
      // Never animated by the system: an iPhone shows no other layer meanwhile, and says nothing of it.
      animationType="none"
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      onRequestClose={() => onBack?.()}
      onShow={() => {
        isPresented.current = true;
        if (panel.current) AccessibilityInfo.sendAccessibilityEvent(panel.current, 'focus');
      }}
      onDismiss={() => {
        isPresented.current = false;
        onGone();
        askAgain();
      }}
    >
      <View
        ref={panel}
        role="dialog"
        aria-modal
        aria-label={name}
        onAccessibilityEscape={() => onClose?.()}
        style={styles.panel}
      >
        <SecondPressArea>
          {animationType ? <Entrance kind={animationType}>{children}</Entrance> : children}
        </SecondPressArea>
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({ panel: { flex: 1 } });
