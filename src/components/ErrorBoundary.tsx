import { Component, type PropsWithChildren, type ReactNode } from 'react';
import { captureException } from '@/platform/crashReports';

type Props = PropsWithChildren<{
  /** What stands in for the children after a crash; `retry` mounts them anew. */
  fallback: (retry: () => void) => ReactNode;
}>;

/** The last net: a crash while drawing is reported, and takes only what is inside with it. */
export class ErrorBoundary extends Component<Props, { crashed: boolean }> {
  override state = { crashed: false };

  static getDerivedStateFromError = () => ({ crashed: true });

  override componentDidCatch(error: unknown) {
    captureException(error);
  }

  override render() {
    const { fallback, children } = this.props;
    return this.state.crashed ? fallback(() => this.setState({ crashed: false })) : children;
  }
}
