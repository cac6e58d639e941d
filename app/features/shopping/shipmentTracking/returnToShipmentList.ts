import { NavigationService } from '#/core/navigation/NavigationService';

/** Past the form that added the shipment. */
export const returnToShipmentList = () =>
  NavigationService.navigate('shipmentTrackingScreen', {
    referrer: 'shipmentTrackingDetailScreen',
  });
