import { View } from 'react-native';

import { withProfiler } from '#/core/analytics/withProfiler';
import { getIsProductsDynamicRenderEnabled } from '#/core/featureFlags/selectors';
import { t } from '#/core/i18n/I18n';
import type { ScreenProps } from '#/core/navigation/lazyScreen';
import { useGoBack } from '#/core/sharedComponents/containers/useGoBack';
import { LMTitleText } from '#/core/sharedComponents/text/LMTitleText';
import { useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { handleOfferPress } from '#/features/shopping/offers/handleOfferPress';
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
  const store = useAppSelector(getStoreByStoreId(selectedStore.id));
  const isInStore = context === 'in-store';
  const hasOwnHeader = useAppSelector(getIsProductsDynamicRenderEnabled) && isInStore;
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
