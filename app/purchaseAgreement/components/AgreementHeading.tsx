import { useFocusEffect } from '@react-navigation/native';
import { type ReactNode, useCallback, useLayoutEffect } from 'react';

import { ShopLogoIcon } from '../../icons/ShopLogoIcon';
import { getStoreByMerchantIdAction, resetSelectedStoreData } from '../../orders/actions';
import { HeadingRow } from '../../orders/detail/header/HeadingRow';
import { getIsFetchingLogo, getMerchantLogo } from '../../orders/selectors';
import { LMStoreLogo } from '../../sharedComponents/logos/LMStoreLogo';
import { LMHorizontalLoader } from '../../sharedComponents/text/LMHorizontalLoader';
import { useAppDispatch, useAppSelector, useAppStore } from '../../state/hooks';
import { s, sizes } from '../../styles/tachyons';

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
