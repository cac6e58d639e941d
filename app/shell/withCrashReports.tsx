import { Component, type ComponentType } from 'react';

import { captureException } from '#/platform/measuring/crashReporting';

/** Reports what keeps the whole app from being drawn: React tells the platform's handler of errors nothing of it. */
export const withCrashReports = <Props extends object>(Root: ComponentType<Props>) =>
  class extends Component<Props> {
    override componentDidCatch(error: unknown) {
      captureException(error);
      // The app ends all the same.
      throw error;
    }

    override render() {
      return <Root {...this.props} />;
    }
  };
