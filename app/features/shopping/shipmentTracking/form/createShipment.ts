import { isRefusal } from '#/core/errors/isRefusal';
import { mobileApiProxyClient } from '#/core/requests/kestro/clients/mobileApiProxyClient';
import { withLegacyErrors } from '#/core/requests/kestro/withLegacyErrors';

type NewShipment = Parameters<typeof mobileApiProxyClient.createShipment>[0];

const findId = async (trackingNumber: string) => {
  const { data } = await mobileApiProxyClient.getShipments();
  const made = data.payload?.shipments.find(each => each.trackingNumber === trackingNumber);
  return made?.shipmentTrackingUuid;
};

/** Gives the new shipment's id, also where it was made and only the answer got lost. */
export const createShipment = async (shipment: NewShipment) => {
  try {
    const { data } = await withLegacyErrors(mobileApiProxyClient.createShipment(shipment));
    return data.shipmentTrackingUuid;
  } catch (error) {
    const id = isRefusal(error) ? undefined : await findId(shipment.trackingNumber);
    if (!id) throw error;
    return id;
  }
};
