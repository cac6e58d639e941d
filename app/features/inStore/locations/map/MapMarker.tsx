import isEqual from 'fast-deep-equal';
import { memo, useState } from 'react';

import { isIOS } from '#/core/helpers/platform';
import { t } from '#/core/i18n/I18n';
import { Marker } from '#/platform/views/map';
import type { Point } from '../types';
import { ClusterMarker, DefaultMarker, SelectedMarker } from './markers';

interface Props {
  /** What a press hands back: the location's id, or the cluster's. */
  id: string | number;
  onPress: (id: string | number) => void;
  selected: boolean;
  coordinate: Point;
  storeName: string;
  isCluster: boolean;
  clusterPointCount: number;
}

const MIDDLE = { x: 0.5, y: 0.5 };
const TIP = { x: 0.5, y: 1 };
const ABOVE_ALL = 999;

export const MapMarker = memo(function MapMarker({
  id,
  onPress,
  selected,
  coordinate,
  storeName,
  isCluster,
  clusterPointCount: count,
}: Props) {
  // The map keeps a picture of the marker, and takes a new one only while it tracks changes.
  const look = isCluster ? `cluster of ${count}` : String(selected);
  const [loadedLook, setLoadedLook] = useState<string>();
  const onLoad = () => setLoadedLook(look);

  const drawing = () => {
    if (isCluster) return <ClusterMarker key={look} count={count} onLoad={onLoad} />;
    if (selected) return <SelectedMarker onLoad={onLoad} storeName={storeName} />;
    return <DefaultMarker onLoad={onLoad} />;
  };

  return (
    <Marker
      accessibilityLabel={isCluster ? t('locations.map.cluster', { number: count }) : storeName}
      anchor={isCluster || isIOS ? MIDDLE : TIP}
      coordinate={coordinate}
      onPress={() => onPress(id)}
      testID={isCluster ? 'mapCluster' : `mapPin${selected ? 'Selected' : ''}`}
      tracksViewChanges={loadedLook !== look}
      zIndex={selected ? ABOVE_ALL : undefined}
    >
      {drawing()}
    </Marker>
  );
}, isEqual);
