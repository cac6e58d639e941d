import Supercluster, { type PointFeature } from 'supercluster';

import { hasCoordinates } from '../hasCoordinates';
import type { LocationStore, MapRegion } from '../types';

type StoreProperties = { store: LocationStore };

type ClusterIndex = Supercluster<StoreProperties>;
export type MapFeature = ReturnType<ClusterIndex['getClusters']>[number];

/** View spans from the centre within which markers are drawn. */
const MARGIN_FACTOR = 1.5;
/** Stands for the negative span of a view across the date line. */
const WRAPPED_LONGITUDE_DELTA = 40;

const getSuperClusterMarkers = (
  storeLocations: readonly LocationStore[],
): PointFeature<StoreProperties>[] =>
  storeLocations.flatMap(store =>
    hasCoordinates(store.location)
      ? {
          type: 'Feature',
          geometry: {
            type: 'Point',
            coordinates: [store.location.longitude, store.location.latitude],
          },
          properties: { store },
        }
      : [],
  );

const updateCluster = (index: ClusterIndex, storeLocations: readonly LocationStore[]) =>
  index.load(getSuperClusterMarkers(storeLocations));

/** The zoom level counts the view as one tile of 512, so this radius is about a marker's width. */
export const createCluster = (storeLocations: readonly LocationStore[]) =>
  updateCluster(new Supercluster({ radius: 64, maxZoom: 16 }), storeLocations);

export const getZoomLevel = ({ longitudeDelta }: Pick<MapRegion, 'longitudeDelta'>) =>
  Math.round(Math.log2(360 / (longitudeDelta < 0 ? WRAPPED_LONGITUDE_DELTA : longitudeDelta)));

export const getOnScreenMarkers = (index: ClusterIndex, region?: MapRegion): MapFeature[] => {
  if (!region) return [];
  const { latitude, longitude } = region;
  const across = MARGIN_FACTOR * Math.abs(region.longitudeDelta);
  const down = MARGIN_FACTOR * Math.abs(region.latitudeDelta);
  return index.getClusters(
    [longitude - across, latitude - down, longitude + across, latitude + down],
    getZoomLevel(region),
  );
};
