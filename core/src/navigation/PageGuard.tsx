import { Component, lazy, type ReactNode, Suspense } from 'react';
import { loadCode } from '@/common/device/loadCode';
import { reportUncaughtError } from './reportUncaughtError';

const BrokenPage = lazy(async () => ({
  default: (await loadCode(() => import('@/components/layout/BrokenPage'))).BrokenPage,
}));

interface PageGuardProps {
  children: ReactNode;
}

/** Keeps a page that fails from taking the whole app down with it. Only a class can. */
export class PageGuard extends Component<PageGuardProps, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  override componentDidCatch(error: unknown) {
    reportUncaughtError(error);
  }

  override render() {
    if (!this.state.hasFailed) return this.props.children;
    return (
      <Suspense fallback={null}>
        <BrokenPage onTryAgain={() => this.setState({ hasFailed: false })} />
      </Suspense>
    );
  }
}
