import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import { amplitudeClient } from '#/core/analytics/facade';
import { useAppDispatch } from '#/core/state/hooks';
import { setCategoryScreenTab } from '../actions';
import type { CategoryScreenTab } from '../types';

interface Options {
  /** The tab that the screen is opened on. */
  asked?: string;
  hasProducts: boolean;
  slug?: string;
  context?: string;
}

export const useCategoryTab = ({ asked, hasProducts, slug, context }: Options) => {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const [chosen, choose] = useState<CategoryScreenTab>(
    asked === 'products' ? 'products' : 'stores',
  );
  const tab = hasProducts ? chosen : 'stores';

  // The filter sheet reads it, and another category may have been shown meanwhile.
  useEffect(() => {
    if (isFocused) dispatch(setCategoryScreenTab(tab));
  }, [dispatch, isFocused, tab]);

  useEffect(() => {
    if (tab === 'products')
      amplitudeClient.logEventWithProps('ShopDirectory - Product Chip - Pressed', {
        slug,
        context,
      });
  }, [tab, slug, context]);

  return [tab, choose] as const;
};
