import { type ReactNode, useEffect, useState } from 'react';
import { View, type ViewStyle } from 'react-native';

import { MoneyLogo } from '../../../icons/MoneyLogo';
import { ShopLogoIcon } from '../../../icons/ShopLogoIcon';
import { StoreLogo } from '../../../sharedComponents/logos/StoreLogo';
import { LMText } from '../../../sharedComponents/text/LMText';
import { useAppDispatch } from '../../../state/hooks';
import { s, sizes } from '../../../styles/tachyons';
import { resetSelectedStoreData } from '../../actions';
import { OrderChannel } from '../../orderEnums';
import { PreorderLabel } from './PreorderLabel';
import type { HeaderProps } from './types';

type Props = Pick<HeaderProps, 'merchantInfo' | 'orderChannel' | 'isPreorder'>;

const tile: ViewStyle = { width: sizes.h3, height: sizes.h3, borderRadius: sizes.f7 };

const Logo = ({ merchantInfo, orderChannel }: Props) => {
  const [hasFailed, setHasFailed] = useState(false);
  if (merchantInfo?.logoUrl && !hasFailed) {
    // Untinted, as in the lists: a logo with a background of its own would become a black square.
    return (
      <StoreLogo
        imageUri={merchantInfo.logoUrl}
        storeName={merchantInfo.name ?? ''}
        size={sizes.h3}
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
    <View style={[s.flx_row, s.aic]}>
      <View aria-hidden style={[s.aic, s.jcc, s.bg_gray96, s.of_hidden, tile]}>
        <Logo {...props} />
      </View>
      <View style={[s.flx_i, s.ml3]}>
        {merchantInfo?.name ? (
          <LMText accessibilityRole="header" style={[s.f3, s.b, s.tl]}>
            {merchantInfo.name} {isPreorder ? <PreorderLabel /> : null}
          </LMText>
        ) : null}
        {children}
      </View>
    </View>
  );
};
