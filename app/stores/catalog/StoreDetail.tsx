/*
 * Shows a single store through the catalog that otherwise takes a list. The caller gives only an
 * ID; the store itself is read from the state and wrapped in a list of one. The context decides
 * the catalog's type and, together with a feature flag, whether a back button and title are drawn
 * above it. Both back buttons share one way of leaving.
 */
import { View } from 'react-native';

import { withProfiler } from '../../analytics/withProfiler';
import { getIsProductsDynamicRenderEnabled } from '../../featureFlags/selectors';
import { t } from '../../i18n/I18n';
import type { ScreenProps } from '../../navigation/lazyScreen';
import { handleOfferPress } from '../../offers/handleOfferPress';
import { useGoBack } from '../../sharedComponents/containers/useGoBack';
import { LMTitleText } from '../../sharedComponents/text/LMTitleText';
import { useAppSelector } from '../../state/hooks';
import { s } from '../../styles/tachyons';
import { getStoreByStoreId } from '../selectors';
import { CatalogBackButton } from './CatalogBackButton';
import { StoreCatalog } from './StoreCatalog';

interface Props extends Pick<ScreenProps, 'navigation'> {
  selectedStore: { id: string };
  context?: string;
  backAction?: (navigation: ScreenProps['navigation']) => void;
}

/** The one store that was picked among the search's suggestions. */
export const StoreDetail = withProfiler(function StoreDetail({
  selectedStore,
  context,
  backAction,
  navigation,
}: Props) {
  const goBack = useGoBack();
  // A store the state does not hold gives undefined here, and the catalog then gets an empty list.
  const store = useAppSelector(getStoreByStoreId(selectedStore.id));
  const isInStore = context === 'in-store';
  // The hook stands before the && so that it runs on every render; the other way round it would be
  // skipped outside 'in-store'.
  const hasOwnHeader = useAppSelector(getIsProductsDynamicRenderEnabled) && isInStore;
  // A caller's backAction replaces the usual going back altogether and is handed the navigation to
  // do it with.
  const leave = backAction ? () => backAction(navigation) : goBack;

  return (
    <View style={[s.flx_i, s.bg_white]}>
      {hasOwnHeader ? (
        <>
          <CatalogBackButton text={t('stores.detail.back')} onPress={leave} />
          <LMTitleText style={[s.f2, s.mh3, s.mb2]}>{t('stores.detail.title')}</LMTitleText>
        </>
      ) : null}
      <StoreCatalog
        stores={store ? [store] : []}
        backTitle={t('stores.detail.back')}
        titleText={t('stores.detail.title')}
        backAction={leave}
        context={context}
        type={isInStore ? 'in-store' : 'default'}
        onOfferPress={handleOfferPress}
      />
    </View>
  );
}, 'StoreDetail');
