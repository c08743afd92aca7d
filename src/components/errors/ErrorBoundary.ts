import { Component, type ReactNode } from 'react';
import { CrashLog } from '@/core/crash/CrashLog';

interface ErrorBoundaryProps {
  children: ReactNode;
  /** Stands in for what could not be drawn; without it there is nothing. */
  fallback?(tryAgain: () => void): ReactNode;
  onError?(): void;
}

/** Keeps an error in one part of the screen from taking the whole app down. */
export class ErrorBoundary extends Component<ErrorBoundaryProps, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  override componentDidCatch(error: Error) {
    void CrashLog.recordError('A part of the screen could not be drawn', error);
    this.props.onError?.();
  }

  override render() {
    if (!this.state.hasFailed) return this.props.children;
    return this.props.fallback?.(() => this.setState({ hasFailed: false }));
  }
}
