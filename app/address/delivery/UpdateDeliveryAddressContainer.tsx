/*
 * Lists the consumer's delivery addresses, with a link that switches the rows in and out of
 * editing and a button that opens the screen for a new one. The addresses and the loading flag
 * come from the store, while the editing flag is local and goes down to the rows. When the list is
 * empty at mount, the screen asks for it itself.
 */
import { useLayoutEffect, useState } from 'react';
import { FlatList, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { fetchConsumerDeliveryAddresses } from '../../consumer/actions';
import { getConsumerDeliveryAddresses, getIsFetching } from '../../consumer/selectors';
import { NavigationService } from '../../navigation/NavigationService';
import { LMBlueLink } from '../../sharedComponents/buttons/LMBlueLink';
import { LMButton } from '../../sharedComponents/buttons/LMButton';
import { LMLoadingContainer } from '../../sharedComponents/containers/LMLoadingContainer';
import { LMSeparator } from '../../sharedComponents/text/LMSeparator';
import { LMText } from '../../sharedComponents/text/LMText';
import { LMTitleText } from '../../sharedComponents/text/LMTitleText';
import { useAppDispatch, useAppSelector } from '../../state/hooks';
import { s, sizes } from '../../styles/tachyons';
import { DeliveryAddressRow } from './DeliveryAddressRow';

/**
 * Kept outside the component so that its identity stays the same. Written inline, it would be a
 * new component type on each render and React would remount the separators.
 */
const Separator = () => <LMSeparator />;

export const UpdateDeliveryAddressContainer = () => {
  const dispatch = useAppDispatch();
  const addresses = useAppSelector(getConsumerDeliveryAddresses);
  const isFetching = useAppSelector(getIsFetching);
  // Added to the bottom padding, so the add button stays clear of the system's bottom area.
  const { bottom } = useSafeAreaInsets();
  // Goes to FlatList as extraData as well, because the addresses stay the same array when this
  // flips.
  const [isEditing, setIsEditing] = useState(false);

  // The profile details load the list, but a link comes here without them.
  const [mayBeUnloaded] = useState(addresses.length === 0);
  // A layout effect runs before the screen is painted, so the request goes out before an empty
  // list can show. The flag is fixed at mount: a list that becomes empty later isn't fetched again
  // from here.
  useLayoutEffect(() => {
    if (mayBeUnloaded) dispatch(fetchConsumerDeliveryAddresses());
  }, [dispatch, mayBeUnloaded]);

  return (
    <View style={[s.flx_i, s.pt4, { paddingBottom: sizes.pb3 + bottom }]}>
      <View style={[s.flx_row, s.aic, s.jcsb, s.mh4]}>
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
        style={[s.f5, s.mh4, s.mt3, s.mb2]}
      />
      <LMLoadingContainer isLoading={isFetching} style={s.pa0}>
        <FlatList
          data={addresses}
          extraData={isEditing}
          keyExtractor={({ id }) => String(id)}
          renderItem={({ item }) => <DeliveryAddressRow address={item} isEditing={isEditing} />}
          ItemSeparatorComponent={Separator}
          contentContainerStyle={s.ph4}
        />
      </LMLoadingContainer>
      <LMButton
        semiRounded
        I18nId="consumer.deliveryAddress.mainPage.cta.add"
        onPress={() => NavigationService.navigate('addDeliveryAddress')}
        style={[s.mh4, s.mt3]}
      />
    </View>
  );
};
