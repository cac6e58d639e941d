import { useLayoutEffect, useState } from 'react';
import { FlatList, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { NavigationService } from '#/core/navigation/NavigationService';
import { LMBlueLink } from '#/core/sharedComponents/buttons/LMBlueLink';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { LMDefaultErrorCard } from '#/core/sharedComponents/containers/LMDefaultErrorCard';
import { LMLoadingContainer } from '#/core/sharedComponents/containers/LMLoadingContainer';
import { LMSeparator } from '#/core/sharedComponents/text/LMSeparator';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { LMTitleText } from '#/core/sharedComponents/text/LMTitleText';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { useRequestStatus } from '#/core/state/requestStatus/useRequestStatus';
import { s, sizes } from '#/core/styles/tachyons';
import {
  FETCH_CONSUMER_DELIVERY_ADDRESSES,
  fetchConsumerDeliveryAddresses,
} from '#/features/account/consumer/actions';
import { getConsumerDeliveryAddresses, getIsFetching } from '#/features/account/consumer/selectors';
import { DeliveryAddressRow } from './DeliveryAddressRow';

const Separator = () => <LMSeparator />;

export const UpdateDeliveryAddressContainer = () => {
  const dispatch = useAppDispatch();
  const addresses = useAppSelector(getConsumerDeliveryAddresses);
  const isFetching = useAppSelector(getIsFetching);
  const hasFailed = useRequestStatus(FETCH_CONSUMER_DELIVERY_ADDRESSES)?.hasFailed;
  const { bottom } = useSafeAreaInsets();
  const [isEditing, setIsEditing] = useState(false);

  // The profile details load the list, but a link comes here without them.
  const [mayBeUnloaded] = useState(addresses.length === 0);
  useLayoutEffect(() => {
    if (mayBeUnloaded) dispatch(fetchConsumerDeliveryAddresses());
  }, [dispatch, mayBeUnloaded]);

  return (
    <View style={[s.flx_i, { paddingBottom: sizes.pb3 + bottom }]}>
      <View style={[s.flx_row, s.aic, s.jcsb, s.mh3]}>
        <LMTitleText
          I18nId="consumer.deliveryAddress.mainPage.header"
          style={[s.mr2, { maxWidth: '80%', flexShrink: 1 }]}
        />
        <LMBlueLink
          accessibilityRole="button"
          I18nId={
            isEditing
              ? 'consumer.deliveryAddress.mainPage.cta.done'
              : 'consumer.deliveryAddress.mainPage.cta.edit'
          }
          onPress={() => setIsEditing(!isEditing)}
        />
      </View>
      <LMText
        I18nId="consumer.deliveryAddress.mainPage.subheader"
        style={[s.f5, s.mh3, s.mt3, s.mb2]}
      />
      <LMLoadingContainer isLoading={isFetching} style={s.pa0}>
        <FlatList
          data={addresses}
          extraData={isEditing}
          keyExtractor={({ id }) => String(id)}
          renderItem={({ item }) => <DeliveryAddressRow address={item} isEditing={isEditing} />}
          ItemSeparatorComponent={Separator}
          ListEmptyComponent={
            hasFailed ? (
              <LMDefaultErrorCard onPress={() => dispatch(fetchConsumerDeliveryAddresses())} />
            ) : null
          }
          contentContainerStyle={s.ph3}
        />
      </LMLoadingContainer>
      <LMButton
        semiRounded
        I18nId="consumer.deliveryAddress.mainPage.cta.add"
        onPress={() => NavigationService.navigate('addDeliveryAddress')}
        style={[s.mh3, s.mt3]}
      />
    </View>
  );
};
