import { type ComponentType, useEffect, useEffectEvent, useState } from 'react';
import { loadCode } from '@/common/device/loadCode';
import { usePatience } from '@/common/hooks/usePatience';
import { LoadingFallback } from '@/components/layout/LoadingFallback';
import { afterPress } from '@/platform/screen/afterPress';
import { PageGuard } from './PageGuard';

/** Most screens are here before anybody could see that they are loading. */
const UNTIL_NOTICED = 250;

function Loading() {
  return usePatience(true, UNTIL_NOTICED) ? null : <LoadingFallback />;
}

interface DeferredScreenProps<Props> {
  loaded: ComponentType<Props> | undefined;
  load(): Promise<ComponentType<Props>>;
  onAbandoned?(props: Props): void;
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
  return Screen ? <Screen {...props} /> : <Loading />;
}

/**
 * A screen whose code loads when it is first opened. From then on, and after `preload`, it shows at once.
 * `onAbandoned` is called when it is left before its code has come.
 */
export function deferred<Props extends object>(
  load: () => Promise<ComponentType<Props>>,
  onAbandoned?: (props: Props) => void,
) {
  let loaded: ComponentType<Props> | undefined;
  const preload = async () => {
    loaded ??= await loadCode(load);
    return loaded;
  };
  return Object.assign(
    (props: Props) => (
      <PageGuard>
        <DeferredScreen loaded={loaded} load={preload} onAbandoned={onAbandoned} props={props} />
      </PageGuard>
    ),
    { preload },
  );
}
