import { NavigationContainerRefContext } from '@react-navigation/native';
import { use, useEffect, useState } from 'react';

import { exitApp } from './exitApp';

/** False at a screen's first drawing, when the navigators still tell of the state before it. */
export const useCanGoBack = () => {
  const container = use(NavigationContainerRefContext);
  const [canGoBack, setCanGoBack] = useState(false);

  useEffect(() => {
    const update = () => setCanGoBack(!exitApp(container?.getRootState()));
    update();
    return container?.addListener('state', update);
  }, [container]);

  return canGoBack;
};
