/*
 * Pairs each shipment tracking route with its preset: slide, or lockedModal for the detail.
 */
import { lockedModal, slide } from '../navigation/presets';
import { unbuilt } from '../navigation/route';

export const shipmentTrackingRoutes = {
  shipmentTrackingScreen: unbuilt(slide),
  shipmentTrackingDetailScreen: unbuilt(lockedModal),
  shipmentTrackingFormScreen: unbuilt(slide),
};
