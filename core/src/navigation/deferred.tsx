import { type ComponentType, type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { loadCode } from '@/common/device/loadCode';
import { usePatience } from '@/common/hooks/usePatience';
import { HeaderBar } from '@/components/header/HeaderBar';
import { LoadingFallback } from '@/components/layout/LoadingFallback';
import { afterPress } from '@/platform/screen/afterPress';
import { holdWheel } from '@/platform/screen/wheel';
import { PageGuard } from './PageGuard';

/** Most screens are here before anybody could see that they are loading. */
const UNTIL_NOTICED = 250;

function Loading({ top }: { top: ReactNode }) {
  const isNoticed = !usePatience(true, UNTIL_NOTICED);
  return (
    <>
      {top}
      <View ref={holdWheel} style={styles.rest}>
        {isNoticed && <LoadingFallback />}
      </View>
    </>
  );
}

interface DeferredScreenProps<Props> {
  loaded: ComponentType<Props> | undefined;
  load(): Promise<ComponentType<Props>>;
  onAbandoned?(props: Props): void;
  top: ReactNode;
  props: Props;
}

/**
 * React would hold a page that was suspended back for 300 ms, so as not to flicker. This one shows when it is here. In a
 * browser it leaves the press that opens it a frame to show in.
 */
function DeferredScreen<Props extends object>({
  loaded,
  load,
  onAbandoned,
  top,
  props,
}: DeferredScreenProps<Props>) {
  const [Screen, setScreen] = useState(() => (afterPress() ? undefined : loaded));
  const [failure, setFailure] = useState<{ error: unknown }>();
  useEffect(() => {
    if (!Screen)
      Promise.all([load(), afterPress()]).then(
        ([screen]) => setScreen(() => screen),
        (error) => setFailure({ error }),
      );
  }, []);
  const leave = useEffectEvent(() => !Screen && onAbandoned?.(props));
  useEffect(() => () => void leave(), []);
  if (failure) throw failure.error;
  return Screen ? <Screen {...props} /> : <Loading top={top} />;
}

/**
 * A screen whose code loads when it is first opened. From then on, and after `preload`, it shows at once.
 * `onAbandoned` is called when it is left before its code has come. `top` shows until then: where a header is to come,
 * the page would flash white without it.
 */
export function deferred<Props extends object>(
  load: () => Promise<ComponentType<Props>>,
  onAbandoned?: (props: Props) => void,
  top: ReactNode = <HeaderBar />,
) {
  let loaded: ComponentType<Props> | undefined;
  const preload = async () => {
    loaded ??= await loadCode(load);
    return loaded;
  };
  return Object.assign(
    (props: Props) => (
      <PageGuard>
        <DeferredScreen loaded={loaded} load={preload} onAbandoned={onAbandoned} top={top} props={props} />
      </PageGuard>
    ),
    { preload },
  );
}

const styles = StyleSheet.create({ rest: { flex: 1 } });
