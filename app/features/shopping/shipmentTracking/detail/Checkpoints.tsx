import { useEffect, useState } from 'react';
import { View } from 'react-native';

import type { Shipment, ShipmentEvent } from '#/core/requests/kestro/calls/shipmentSchemas';
import { mobileApiProxyClient } from '#/core/requests/kestro/clients/mobileApiProxyClient';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { ContainerLoader } from '#/core/sharedComponents/containers/ContainerLoader';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';
import { useVisit } from '../useVisit';
import { CheckpointRow } from './CheckpointRow';
import { logShipmentDetailEvent } from './logShipmentDetailEvent';

const SHOWN_AT_FIRST = 3;

/** The courier's scans of a parcel, newest first. */
export const Checkpoints = ({ shipment }: { shipment: Shipment }) => {
  const visit = useVisit();
  const [checkpoints, setCheckpoints] = useState<ShipmentEvent[]>();
  const [selectedIndex, setSelectedIndex] = useState(0);
  const [showsAll, setShowsAll] = useState(false);

  // Again when the shipment has been loaded anew.
  useEffect(() => {
    const { shipmentTrackingUuid } = shipment;
    mobileApiProxyClient
      .getShipmentTrackingEvents({ shipmentTrackingUuid })
      .then(({ data }) => setCheckpoints(data.payload?.events ?? []))
      .catch(() => {
        visit.tellFailure('shipmentTracking.details.errorFetchEvents');
        setCheckpoints(shown => shown ?? []);
      });
  }, [shipment, visit]);

  if (!checkpoints) return <ContainerLoader />;
  if (checkpoints.length === 0) {
    return <LMText I18nId="shipmentTracking.details.noHistory" style={[s.f6, s.gray40, s.mt2]} />;
  }

  const shown = showsAll ? checkpoints : checkpoints.slice(0, SHOWN_AT_FIRST);
  const showMore = () => {
    logShipmentDetailEvent('Show More Clicked', shipment);
    setShowsAll(true);
  };
  return (
    <>
      {shown.map((checkpoint, index) => (
        <CheckpointRow
          checkpoint={checkpoint}
          isSelected={index === selectedIndex}
          key={checkpoint.shipmentTrackingEventUuid}
          onPress={() => setSelectedIndex(index)}
        />
      ))}
      {shown.length < checkpoints.length ? (
        <View style={[s.aic, s.mt2]}>
          <LMButton
            I18nId="shipmentTracking.details.showMore"
            onPress={showMore}
            semiRounded
            small
            type="transparent-dark"
          />
        </View>
      ) : null}
    </>
  );
};
