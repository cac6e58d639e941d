import { Component, type ErrorInfo, type ReactNode } from 'react';

import { recordFatalError } from '#/core/errors/recordFatalError';
import { LMFatalError } from './LMFatalError';

interface Props {
  children?: ReactNode;
  /** Drawn after a failure. An empty one lets the failing section disappear. */
  fallback?: ReactNode;
}

interface State {
  fatalError: boolean;
}

/** What was thrown may be no object, or one that can't be written to. */
const describe = (thrown: unknown, componentInfo: ErrorInfo) => {
  const error =
    typeof thrown === 'object' && thrown && Object.isExtensible(thrown)
      ? thrown
      : new Error(thrown instanceof Error ? thrown.message : String(thrown));
  return Object.assign(error, { componentInfo });
};

/** Keeps a failure while drawing from taking down what stands around it. */
export class LMErrorBoundary extends Component<Props, State> {
  override state: State = { fatalError: false };

  static getDerivedStateFromError(): State {
    return { fatalError: true };
  }

  override componentDidCatch(thrown: unknown, componentInfo: ErrorInfo) {
    recordFatalError(describe(thrown, componentInfo));
  }

  override render() {
    const { children, fallback } = this.props;
    if (!this.state.fatalError) return children;
    return fallback === undefined ? <LMFatalError /> : fallback;
  }
}
