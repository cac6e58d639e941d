import { useEffect, useState } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { TabView } from 'react-native-tab-view';

import { amplitudeClient } from '#/core/analytics/facade';
import { useEffectEvent } from '#/core/helpers/useEffectEvent';
import { t } from '#/core/i18n/I18n';
import { LMTabSelector } from '#/core/sharedComponents/progress/LMTabSelector';
import { LMTitleText } from '#/core/sharedComponents/text/LMTitleText';
import { useAppDispatch } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { fetchFavoritesRequest } from '../actions';
import { FAVORITES_CATEGORY_NAME } from '../constants';
import { FavoriteProductWishlists } from '../wishlists/FavoriteProductWishlists';
import { FavoriteStores } from './FavoriteStores';
import { useFavoriteStores } from './useFavoriteStores';
import { useLinkedOffer } from './useLinkedOffer';

interface Props {
  /** Where the screen was opened from. */
  context?: string;
  tab?: string;
  offerId?: string;
}

const indexOf = (tab?: string) => (tab === 'stores' ? 1 : 0);

export const FavoritesScreen = ({ context = 'unknown', tab, offerId }: Props) => {
  const dispatch = useAppDispatch();
  const { width } = useWindowDimensions();
  const stores = useFavoriteStores();
  const [maxHeight, setMaxHeight] = useState<number>();
  useLinkedOffer(offerId);

  // A link may name another tab while the screen is open.
  const [chosen, setChosen] = useState({ tab, index: indexOf(tab) });
  const index = chosen.tab === tab ? chosen.index : indexOf(tab);

  const logView = useEffectEvent(() =>
    amplitudeClient.logEventWithProps('ShopDirectory - Category List - View', {
      categoryName: FAVORITES_CATEGORY_NAME,
      context,
    }),
  );
  useEffect(() => {
    logView();
    // The shop's feed keeps records of its own, and the log-in's call may have failed.
    dispatch(fetchFavoritesRequest());
    return () => void dispatch(fetchFavoritesRequest());
  }, [dispatch]);

  const routes = [
    { key: 'products', title: t('favorites.products') },
    { key: 'stores', title: t('favorites.stores') },
  ];
  return (
    <View
      onLayout={({ nativeEvent: { layout } }) =>
        setMaxHeight(first => first ?? (layout.height || undefined))
      }
      style={[s.flx_i, s.bg_white, { maxHeight }]}
    >
      <LMTitleText style={[s.ph3, s.pv2]}>{t('favorites.title')}</LMTitleText>
      <TabView
        initialLayout={{ width }}
        navigationState={{ index, routes }}
        onIndexChange={next => setChosen({ tab, index: next })}
        renderTabBar={props => (
          <View style={[s.mh3, s.mb2]}>
            <LMTabSelector {...props} tabs={routes} />
          </View>
        )}
        renderScene={({ route }) =>
          route.key === 'stores' ? (
            <FavoriteStores stores={stores} />
          ) : (
            <FavoriteProductWishlists displayCreateButton style={s.ph3} />
          )
        }
      />
    </View>
  );
};
