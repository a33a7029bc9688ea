import { Component, type ReactNode } from 'react';
import { errorReporting } from '@/platform/errorReporting';

interface ErrorBoundaryProps {
  children: ReactNode;
  /** Takes the place of what could not be drawn. */
  fallback?: ReactNode;
  onError?: () => void;
  /** A new one has what failed drawn again. */
  retryKey?: unknown;
}

/** A fault in what it draws is reported, and the rest of the app stays. */
export class ErrorBoundary extends Component<ErrorBoundaryProps> {
  state = { hasFailed: false };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  componentDidUpdate({ retryKey }: ErrorBoundaryProps) {
    if (this.state.hasFailed && retryKey !== this.props.retryKey)
      this.setState({ hasFailed: false });
  }

  componentDidCatch(error: unknown) {
    errorReporting.captureException(error);
    this.props.onError?.();
  }

  render() {
    return this.state.hasFailed ? this.props.fallback : this.props.children;
  }
}
