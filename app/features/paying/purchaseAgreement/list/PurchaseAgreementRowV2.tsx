import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { dateFormatter } from '#/core/i18n/dateFormatter';
import { ShopLogoIcon } from '#/core/icons/ShopLogoIcon';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';
import { getDefaultMerchantName } from '#/features/paying/orders/list/rows/merchantName';
import { MerchantRow, MerchantTile } from '#/features/paying/orders/list/rows/MerchantRow';
import type { PurchaseAgreementRecord } from '../types';

interface Props {
  purchaseAgreement: PurchaseAgreementRecord;
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

export const PurchaseAgreementRowV2 = ({
  purchaseAgreement: { merchant, createdAt },
  ...rest
}: Props) => (
  <MerchantRow
    {...rest}
    logo={
      <MerchantTile>
        <ShopLogoIcon />
      </MerchantTile>
    }
    name={merchant?.companyName ?? getDefaultMerchantName()}
    detail={
      <LMText numberOfLines={1} style={[s.f7, s.lh_f8, s.gray40]}>
        {dateFormatter.formatAsOrderDate(createdAt)}
      </LMText>
    }
  />
);
