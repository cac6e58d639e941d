import { NavigationService } from '#/core/navigation/NavigationService';

/** After a shipment was added, wherever its form was opened from. */
export const returnToShipmentList = () =>
  NavigationService.navigate('shipmentTrackingScreen', {
    referrer: 'shipmentTrackingDetailScreen',
  });
