import { type ComponentType, useEffect, useState } from 'react';

import { startTransaction } from '#/platform/measuring/crashReporting';

/** Reports how long a screen takes from its first drawing until it stands. */
export const withProfiler = <Props extends object>(Screen: ComponentType<Props>, name: string) =>
  function Profiled(props: Props) {
    const [mounting] = useState(() => startTransaction({ name, op: 'ui.react.mount', data: {} }));
    useEffect(() => {
      mounting.finish();
    }, [mounting]);
    return <Screen {...props} />;
  };
