import { memo } from 'react';
import { TouchableOpacity, View } from 'react-native';

import { t } from '#/core/i18n/I18n';
import { RadioMark } from '#/core/sharedComponents/pickers/RadioMark';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppDispatch } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import {
  deleteConsumerDeliveryAddress,
  updateConsumerDeliveryPreferred,
} from '#/features/account/consumer/actions';
import type { DeliveryAddress } from '#/features/account/consumer/types';
import { joinAddress } from '../addressText';

interface Props {
  address: DeliveryAddress;
  isEditing: boolean;
}

const Line = ({ children }: { children?: string | null }) => (
  <LMText numberOfLines={1} style={s.f6}>
    {children || ' '}
  </LMText>
);

export const DeliveryAddressRow = memo(function DeliveryAddressRow({ address, isEditing }: Props) {
  const dispatch = useAppDispatch();
  const { id, name, address1, address2, suburb, state, postcode, phoneNumber, preferred } = address;
  const canBeDeleted = isEditing && !preferred;
  const deleteLabel = t('consumer.deliveryAddress.mainPage.cta.delete');
  return (
    <View style={[s.flx_row, s.aic]}>
      <TouchableOpacity
        accessibilityRole="radio"
        aria-checked={preferred}
        onPress={() => dispatch(updateConsumerDeliveryPreferred(id))}
        style={[s.flx_i, s.flx_row, s.aic, s.pv3]}
      >
        <View style={[s.flx_i, s.mr3]}>
          <LMText semibold numberOfLines={1} style={s.f5}>
            {name}
          </LMText>
          <Line>{address1}</Line>
          {address2 ? <Line>{address2}</Line> : null}
          <Line>{joinAddress({ suburb, state, postcode })}</Line>
          <Line>{phoneNumber}</Line>
          <LMText style={[s.f7, s.gray40]}>
            {preferred ? t('consumer.deliveryAddress.mainPage.preferredLabel') : ' '}
          </LMText>
        </View>
        {canBeDeleted ? null : <RadioMark selected={preferred} />}
      </TouchableOpacity>
      {canBeDeleted ? (
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel={`${deleteLabel}: ${address1 ?? name}`}
          onPress={() => dispatch(deleteConsumerDeliveryAddress(id))}
          style={[s.bg_error, s.br3, s.pa3]}
        >
          <LMText style={[s.f6, s.b, s.white]}>{deleteLabel}</LMText>
        </TouchableOpacity>
      ) : null}
    </View>
  );
});
