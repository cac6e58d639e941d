import type { ViewStyle } from 'react-native';

import { t } from '#/core/i18n/I18n';
import { useAppSelector } from '#/core/state/hooks';
import { getIsGuest } from '#/features/service/device/selectors';
import { getStorefrontEntryFlag } from '../selectors';
import { StorefrontEntryCarousel } from './StorefrontEntryCarousel';

const section: ViewStyle = { marginTop: 24, marginBottom: 16 };

export const StorefrontEntryContainer = () => {
  const isGuest = useAppSelector(getIsGuest);
  const flag = useAppSelector(getStorefrontEntryFlag);
  return isGuest ? null : (
    <StorefrontEntryCarousel
      title={flag?.title ?? t('storefronts.entryPoint.title')}
      subTitle={flag?.subTitle ?? t('storefronts.entryPoint.subTitle')}
      style={section}
    />
  );
};
