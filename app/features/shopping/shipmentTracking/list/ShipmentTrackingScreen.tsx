import { useEffect } from 'react';
import { FlatList, RefreshControl, View } from 'react-native';

import { NavigationService } from '#/core/navigation/NavigationService';
import type { Shipment } from '#/core/requests/kestro/calls/shipmentSchemas';
import { ChipTabs } from '#/core/sharedComponents/buttons/ChipTabs';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { LMLoadingContainer } from '#/core/sharedComponents/containers/LMLoadingContainer';
import { useGoBack } from '#/core/sharedComponents/containers/useGoBack';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';
import { ShipmentPage } from '../components/ShipmentPage';
import { ShipmentTrackingIntroSheet } from '../components/ShipmentTrackingIntroSheet';
import { ShipmentTrackingRow } from '../components/ShipmentTrackingRow';
import { DELIVERY_STATUSES, fetchDeliveryStatusWithFallback } from '../deliveryStatus';
import { logShipmentTrackingEvent } from '../logShipmentTrackingEvent';
import { useShipments } from './useShipments';

const VIEWED = 'Track Packages Viewed';

const asTallAsChips = { flexGrow: 0, flexShrink: 0 };

const logList = (name: string, filter: string, shipments: Shipment[]) =>
  logShipmentTrackingEvent(name, {
    filter,
    merchants: shipments.map(({ merchantName }) => merchantName),
    numberOfPackages: shipments.length,
    numberOfIntegratedPackages: shipments.filter(({ orderId }) => orderId).length,
  });

export const ShipmentTrackingScreen = ({ referrer }: { referrer?: string }) => {
  const goBack = useGoBack();
  const { shipments, filters, filter, setFilter, hasLoaded, isRefreshing, refresh } =
    useShipments(referrer);

  useEffect(() => {
    logList(VIEWED, filter, shipments);
  }, [filter, shipments]);

  const onFilterPress = (pressed: string) => {
    if (pressed === filter) return;
    // A new filter counts twice: with the rows that it found on show, then with its own.
    logList(VIEWED, pressed, shipments);
    setFilter(pressed);
  };
  const onTrackPress = () => {
    logList('Add New Package Clicked', filter, shipments);
    NavigationService.navigate('shipmentTrackingFormScreen');
  };

  if (!hasLoaded) {
    return (
      <View style={[s.flx_i, s.bg_white]}>
        <LMLoadingContainer isLoading />
      </View>
    );
  }
  const emptyId =
    filter === DELIVERY_STATUSES.ALL ? 'shipmentTracking.empty' : 'shipmentTracking.emptyFilter';
  return (
    <ShipmentPage
      button={
        <LMButton
          I18nId="shipmentTracking.form.title"
          onPress={onTrackPress}
          semiRounded
          type="primary-dark"
        />
      }
      onBackPress={goBack}
      sheets={<ShipmentTrackingIntroSheet />}
      titleId="shipmentTracking.title"
    >
      <ChipTabs
        chips={filters}
        getText={fetchDeliveryStatusWithFallback}
        onPress={onFilterPress}
        selected={filter}
        style={asTallAsChips}
      />
      <FlatList
        testID="contentScroll"
        contentContainerStyle={{ flexGrow: 1 }}
        data={shipments}
        keyboardShouldPersistTaps="always"
        keyExtractor={shipment => shipment.shipmentTrackingUuid}
        ListEmptyComponent={
          <View style={[s.flx_i, s.jcc, s.pa4]}>
            <LMText I18nId={emptyId} style={[s.f5, s.gray40, s.tc]} />
          </View>
        }
        refreshControl={<RefreshControl onRefresh={refresh} refreshing={isRefreshing} />}
        renderItem={({ item }) => <ShipmentTrackingRow shipment={item} />}
      />
    </ShipmentPage>
  );
};
