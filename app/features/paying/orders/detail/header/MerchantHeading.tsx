import { type ReactNode, useEffect, useState } from 'react';

import { MoneyLogo } from '#/core/icons/MoneyLogo';
import { ShopLogoIcon } from '#/core/icons/ShopLogoIcon';
import { LMStoreLogo } from '#/core/sharedComponents/logos/LMStoreLogo';
import { useAppDispatch } from '#/core/state/hooks';
import { s, sizes } from '#/core/styles/tachyons';
import { resetSelectedStoreData } from '../../actions';
import { OrderChannel } from '../../orderEnums';
import { HeadingRow } from './HeadingRow';
import { PreorderLabel } from './PreorderLabel';
import type { HeaderProps } from './types';

type Props = Pick<HeaderProps, 'merchantInfo' | 'orderChannel' | 'isPreorder'>;

const Logo = ({ merchantInfo, orderChannel }: Props) => {
  const [hasFailed, setHasFailed] = useState(false);
  if (merchantInfo?.logoUrl && !hasFailed) {
    return (
      <LMStoreLogo
        imageUri={merchantInfo.logoUrl}
        storeName={merchantInfo.name ?? ''}
        size={sizes.h3}
        containerStyle={s.pa2}
        onError={() => setHasFailed(true)}
      />
    );
  }
  if (orderChannel === OrderChannel.MONEY) return <MoneyLogo size={sizes.h3} />;
  return <ShopLogoIcon size={0.55 * sizes.h3} />;
};

/** Who the order was bought from. The children stand under the name. */
export const MerchantHeading = ({ children, ...props }: Props & { children: ReactNode }) => {
  const { merchantInfo, isPreorder } = props;
  const dispatch = useAppDispatch();
  useEffect(() => {
    dispatch(resetSelectedStoreData());
  }, [dispatch, merchantInfo]);

  return (
    <HeadingRow
      logo={<Logo {...props} />}
      name={merchantInfo?.name}
      label={isPreorder ? <PreorderLabel /> : null}
    >
      {children}
    </HeadingRow>
  );
};
