import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { dateFormatter } from '../../i18n/dateFormatter';
import { ShopLogoIcon } from '../../icons/ShopLogoIcon';
import { getDefaultMerchantName } from '../../orders/list/rows/merchantName';
import { MerchantRow, MerchantTile } from '../../orders/list/rows/MerchantRow';
import { LMText } from '../../sharedComponents/text/LMText';
import { s } from '../../styles/tachyons';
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
