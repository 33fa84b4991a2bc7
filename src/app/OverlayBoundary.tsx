import { Component, type ReactNode } from 'react';
import { uptime } from '@/platform/uptime';
import { reportError } from '@/platform/vendors/errorReports';

interface Props {
  /** Clears the failed overlay's content from the store. */
  close: () => void;
  children: ReactNode;
}

/** Keeps an overlay that fails even when it is closed from remounting in a tight loop. */
const REMOUNT_INTERVAL_MS = 1000;

/** Closes and reports an overlay that throws while rendering, so that the app keeps running. */
export class OverlayBoundary extends Component<Props, { failed: boolean }> {
  override state = { failed: false };
  private remountedAt = -Infinity;
  private timer?: ReturnType<typeof setTimeout>;

  static getDerivedStateFromError = () => ({ failed: true });

  override componentDidCatch(error: unknown) {
    void reportError(error);
    this.props.close();
    this.timer = setTimeout(this.remount, Math.max(0, this.remountedAt + REMOUNT_INTERVAL_MS - uptime()));
  }

  override componentWillUnmount() {
    clearTimeout(this.timer);
  }

  private remount = () => {
    this.remountedAt = uptime();
    this.setState({ failed: false });
  };

  override render() {
    return this.state.failed ? null : this.props.children;
  }
}
