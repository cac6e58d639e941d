import { useRef } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { amplitudeClient } from '#/core/analytics/facade';
import { t } from '#/core/i18n/I18n';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { LMBottomSheetHeader } from '#/core/sharedComponents/sheets/LMBottomSheetHeader';
import { LMBottomSheetV2 } from '#/core/sharedComponents/sheets/LMBottomSheetV2';
import type { SheetHandle } from '#/core/sharedComponents/sheets/sheetHandle';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { LMTitleText } from '#/core/sharedComponents/text/LMTitleText';
import { useAppDispatch } from '#/core/state/hooks';
import { s, sizes } from '#/core/styles/tachyons';
import { updateShowProductsEducationModal } from '../actions';
import { ProductEducationPicture } from './ProductEducationPicture';

const SNAP_POINTS = [465];

export const ProductsEducationModal = () => {
  const dispatch = useAppDispatch();
  const { bottom } = useSafeAreaInsets();
  const sheet = useRef<SheetHandle>(null);
  const close = () => sheet.current?.close();

  const handleClose = () => {
    dispatch(updateShowProductsEducationModal(false));
    amplitudeClient.logEventWithProps('ShopDirectory - Product Browse Modal - View', {});
  };
  return (
    <LMBottomSheetV2
      ref={sheet}
      snapPoints={SNAP_POINTS}
      handleComponent={null}
      onClose={handleClose}
    >
      <LMBottomSheetHeader onClosePress={close} style={s.ph0} />
      <View style={[s.flx_i, { paddingBottom: bottom + sizes.pb3 }]}>
        <View style={s.flx_i}>
          <ProductEducationPicture />
        </View>
        <LMTitleText style={[s.f3, s.lh_f3, s.tc, s.mt3]}>
          {t('products.educationModal.title')}
        </LMTitleText>
        <LMText I18nId="products.educationModal.content" style={[s.tc, s.mt2, s.mb3]} />
        <LMButton type="primary-dark" semiRounded onPress={close} testID="productsEducationButton">
          {t('products.educationModal.buttonText')}
        </LMButton>
      </View>
    </LMBottomSheetV2>
  );
};
