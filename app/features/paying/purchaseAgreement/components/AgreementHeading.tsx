import { useFocusEffect } from '@react-navigation/native';
import { type ReactNode, useCallback, useLayoutEffect } from 'react';

import { ShopLogoIcon } from '#/core/icons/ShopLogoIcon';
import { LMStoreLogo } from '#/core/sharedComponents/logos/LMStoreLogo';
import { LMHorizontalLoader } from '#/core/sharedComponents/text/LMHorizontalLoader';
import { useAppDispatch, useAppSelector, useAppStore } from '#/core/state/hooks';
import { s, sizes } from '#/core/styles/tachyons';
import {
  getStoreByMerchantIdAction,
  resetSelectedStoreData,
} from '#/features/paying/orders/actions';
import { HeadingRow } from '#/features/paying/orders/detail/header/HeadingRow';
import { getIsFetchingLogo, getMerchantLogo } from '#/features/paying/orders/selectors';

interface Props {
  merchantId?: string | number;
  merchantName?: string;
}

const Logo = ({ merchantName }: Props) => {
  const isFetchingLogo = useAppSelector(getIsFetchingLogo);
  const logo = useAppSelector(getMerchantLogo);
  if (isFetchingLogo) return <LMHorizontalLoader width={sizes.h3} height={sizes.h3} />;
  if (!logo) return <ShopLogoIcon size={0.55 * sizes.h3} />;
  return (
    <LMStoreLogo
      key={logo}
      imageUri={logo}
      storeName={merchantName}
      size={sizes.h3}
      containerStyle={s.pa2}
    />
  );
};

/** Who an agreement is with. Agreements carry no logo: it is looked up in the shop directory. */
export const AgreementHeading = ({
  merchantId,
  merchantName,
  children,
}: Props & { children: ReactNode }) => {
  const dispatch = useAppDispatch();
  const store = useAppStore();

  useLayoutEffect(() => {
    dispatch(resetSelectedStoreData());
  }, [dispatch, merchantId]);

  // An order that is opened from here resets the store too.
  useFocusEffect(
    useCallback(() => {
      if (merchantId && !getMerchantLogo(store.getState())) {
        dispatch(getStoreByMerchantIdAction(merchantId));
      }
    }, [dispatch, store, merchantId]),
  );

  return (
    <HeadingRow logo={<Logo merchantName={merchantName} />} name={merchantName}>
      {children}
    </HeadingRow>
  );
};
