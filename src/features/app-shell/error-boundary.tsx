/*
 * Catches errors thrown while the components below it are drawn, logs them and shows a
 * replacement. React first derives the error state, then reports the error with its component
 * stack.
 */
import { Component, type ErrorInfo, type ReactNode } from 'react';
import { logger } from '@/core/http';
import { ErrorPage } from './error-page';

interface Props {
  children: ReactNode;
  fallback?: ReactNode;
  onError?: (error: Error, info: ErrorInfo) => void;
}

interface State {
  hasError: boolean;
  error: Error | null;
}

const NO_ERROR: State = { hasError: false, error: null };

/** Shows a page with a way back in place of everything below it that failed to draw. */
export class ErrorBoundary extends Component<Props, State> {
  state = NO_ERROR;

  static getDerivedStateFromError(error: Error): State {
    return { hasError: true, error };
  }

  componentDidCatch(error: Error, info: ErrorInfo) {
    logger.error('ErrorBoundary caught an error', {
      error: error.message,
      stack: error.stack,
      componentStack: info.componentStack,
    });
    this.props.onError?.(error, info);
  }

  render() {
    if (!this.state.hasError) return this.props.children;
    // Reloading only clears the state, so the children are mounted afresh; if they throw again,
    // this page returns. A fallback from the caller gets no such reset.
    return this.props.fallback ?? <ErrorPage onReload={() => this.setState(NO_ERROR)} />;
  }
}
