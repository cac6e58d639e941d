import type { ComponentType } from 'react';

import { useAppSelector } from '#/core/state/hooks';
import type { RootState } from '#/core/state/types';
import type { TabContentProps } from './withTabBarDisplay';

/** A guest is shown what the tab would offer, and the way to log in. */
export const withGuestView =
  (
    Content: ComponentType<TabContentProps>,
    GuestView: ComponentType,
    isGuest: (state: RootState) => boolean,
  ): ComponentType<TabContentProps> =>
  props =>
    useAppSelector(isGuest) ? <GuestView /> : <Content {...props} />;
