import { lockedModal, slide } from '#/core/navigation/presets';
import { mainRoute } from '#/core/navigation/route';

export const shipmentTrackingRoutes = {
  shipmentTrackingScreen: mainRoute(slide, () =>
    import('./list/ShipmentTrackingScreen').then(file => file.ShipmentTrackingScreen),
  ),
  shipmentTrackingDetailScreen: mainRoute(lockedModal, () =>
    import('./detail/ShipmentDetailScreen').then(file => file.ShipmentDetailScreen),
  ),
  shipmentTrackingFormScreen: mainRoute(slide, () =>
    import('./form/ShipmentTrackingFormScreen').then(file => file.ShipmentTrackingFormScreen),
  ),
};
