import { lazyScreen } from '#/core/navigation/lazyScreen';

export const getTabs = lazyScreen(() => import('./AppBottomTabs').then(file => file.AppBottomTabs));
