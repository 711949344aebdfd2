import { Component, type ReactNode, Suspense } from 'react';
import { crashReports } from '@/platform/vendors/crashReports';

interface GuardProps {
  /** What the crash report calls it: "content block". */
  what: string;
  children: ReactNode;
}

/** A piece of a page that its data break is missing, as is one whose code is still on its way. The rest stays. */
export class Guard extends Component<GuardProps, { isBroken: boolean }> {
  override state = { isBroken: false };

  static getDerivedStateFromError = () => ({ isBroken: true });

  override componentDidCatch(error: unknown) {
    crashReports.recordError(error, this.props.what);
  }

  override render() {
    return this.state.isBroken ? null : <Suspense>{this.props.children}</Suspense>;
  }
}
