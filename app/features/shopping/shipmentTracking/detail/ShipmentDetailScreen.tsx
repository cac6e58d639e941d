import { useEffect, useRef } from 'react';
import { ScrollView } from 'react-native';

import type { ScreenProps } from '#/core/navigation/lazyScreen';
import { optionsButton } from '#/core/navigation/optionsButton';
import { mobileApiProxyClient } from '#/core/requests/kestro/clients/mobileApiProxyClient';
import { useActOnce } from '#/core/sharedComponents/buttons/useActOnce';
import { LMDefaultErrorCard } from '#/core/sharedComponents/containers/LMDefaultErrorCard';
import { LMLoadingContainer } from '#/core/sharedComponents/containers/LMLoadingContainer';
import { useGoBack } from '#/core/sharedComponents/containers/useGoBack';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';
import { ShipmentPage } from '../components/ShipmentPage';
import type { ShipmentSheetHandle } from '../components/ShipmentSheet';
import { ShipmentTrackingIntroSheet } from '../components/ShipmentTrackingIntroSheet';
import { ShipmentTrackingRow } from '../components/ShipmentTrackingRow';
import { returnToShipmentList } from '../returnToShipmentList';
import { useVisit } from '../useVisit';
import { Checkpoints } from './Checkpoints';
import { logShipmentDetailEvent } from './logShipmentDetailEvent';
import { ShipmentTrackingMapExpanded } from './ShipmentTrackingMapExpanded';
import { ShipmentTrackingMenu } from './ShipmentTrackingMenu';
import { useShipment } from './useShipment';

interface Props {
  shipmentTrackingUuid: string;
  referrer?: string;
  route?: ScreenProps['route'];
}

const overTheMap = { marginTop: -24, borderTopLeftRadius: 16, borderTopRightRadius: 16 };

const MenuButton = ({ onPress }: { onPress: () => void }) =>
  optionsButton(onPress, 'shipmentMenuButton')();

const ShipmentDetail = ({ shipmentTrackingUuid, referrer, route }: Props) => {
  const visit = useVisit();
  const goBack = useGoBack();
  const menu = useRef<ShipmentSheetHandle>(null);
  const { shipment, preference, retry } = useShipment(shipmentTrackingUuid, route?.params);

  useEffect(() => {
    if (shipment) logShipmentDetailEvent('Shipping Details Viewed', shipment);
  }, [shipment]);

  const isDeleted = useRef(false);
  const [onDeletePress] = useActOnce(async () => {
    try {
      if (!isDeleted.current) await mobileApiProxyClient.deleteShipment({ shipmentTrackingUuid });
      isDeleted.current = true;
      if (visit.lasts()) goBack();
    } catch {
      visit.tellFailure('shipmentTracking.menu.errorDelete');
    }
  });

  const page = {
    titleId: 'shipmentTracking.details.title',
    onBackPress: referrer === 'shipmentTrackingFormScreen' ? returnToShipmentList : goBack,
  };
  if (!shipment) {
    // With its back arrow: this screen can't be swiped away, and the shipment may never come.
    return (
      <ShipmentPage {...page}>
        {retry ? <LMDefaultErrorCard onPress={retry} /> : <LMLoadingContainer isLoading />}
      </ShipmentPage>
    );
  }
  return (
    <ShipmentPage
      {...page}
      headerRight={<MenuButton onPress={() => menu.current?.expand()} />}
      sheets={
        <>
          <ShipmentTrackingMenu
            onClosePress={() => menu.current?.close()}
            onDeletePress={onDeletePress}
            ref={menu}
            shipmentPreference={preference}
          />
          <ShipmentTrackingIntroSheet />
        </>
      }
    >
      <ShipmentTrackingRow hasTrackingNumber interactionDisabled shipment={shipment} />
      <ShipmentTrackingMapExpanded
        shipmentLatitude={shipment.latitude}
        shipmentLongitude={shipment.longitude}
      />
      <ScrollView contentContainerStyle={s.pa3} style={[s.flx_i, s.bg_white, overTheMap]}>
        <LMText
          accessibilityRole="header"
          I18nId="shipmentTracking.details.courierInformation"
          interpolationValues={{ courier: shipment.courier.toUpperCase() }}
          style={[s.f5, s.b, s.mv2]}
        />
        <Checkpoints shipment={shipment} />
      </ScrollView>
    </ShipmentPage>
  );
};

/** A link may bring another shipment to the open screen: nothing of the last one may stay. */
export const ShipmentDetailScreen = (props: Props) => (
  <ShipmentDetail key={props.shipmentTrackingUuid} {...props} />
);
