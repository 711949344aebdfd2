import { type ComponentType, lazy, Suspense, useEffect, useState } from 'react';
import { loadCode } from '@/common/device/loadCode';
import { LoadingFallback } from '@/components/layout/LoadingFallback';
import { PageGuard } from './PageGuard';

/** Most screens are here before anybody could see that they are loading. */
const UNTIL_NOTICED = 250;

function Loading() {
  const [isNoticed, setNoticed] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setNoticed(true), UNTIL_NOTICED);
    return () => clearTimeout(timer);
  }, []);
  return isNoticed ? <LoadingFallback /> : null;
}

interface DeferredScreenProps<Props> {
  pick(): ComponentType<Props>;
  props: Props;
}

function DeferredScreen<Props extends object>({ pick, props }: DeferredScreenProps<Props>) {
  const [Screen] = useState(pick);
  return (
    <PageGuard>
      <Suspense fallback={<Loading />}>
        <Screen {...props} />
      </Suspense>
    </PageGuard>
  );
}

/** A screen whose code loads when it is first opened. From then on, and after `preload`, it shows at once. */
export function deferred<Props extends object>(load: () => Promise<ComponentType<Props>>) {
  let loaded: ComponentType<Props> | undefined;
  const preload = async () => {
    loaded = await loadCode(load);
    return loaded;
  };
  const Late = lazy(async () => ({ default: await preload() })) as unknown as ComponentType<Props>;
  const pick = () => loaded ?? Late;
  return Object.assign((props: Props) => <DeferredScreen pick={pick} props={props} />, { preload });
}
