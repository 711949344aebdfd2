import { Component, type ReactNode } from 'react';
import { crashReports } from '@/platform/crashReports';

/** A block that its content breaks is missing; the others stay. */
export class BlockGuard extends Component<{ children: ReactNode }, { isBroken: boolean }> {
  override state = { isBroken: false };

  static getDerivedStateFromError = () => ({ isBroken: true });

  override componentDidCatch(error: unknown) {
    crashReports.recordError(error, 'content block');
  }

  override render() {
    return this.state.isBroken ? null : this.props.children;
  }
}
