import type { FastifyInstance } from 'fastify';

import { ApiError, notFound } from '../../errors';
import { addressesOf, type DeliveryAddress } from '../../state/account/addresses';
import type { Consumer } from '../../state/consumers';
import { prefer } from '../../state/paying/wallet';
import { consumerOf } from '../../state/sessions';

const findAddress = (consumer: Consumer, id: string) => {
  const address = addressesOf(consumer).delivery.find(held => held.id === Number(id));
  if (!address) throw notFound('address');
  return address;
};

export const deliveryAddresses = async (server: FastifyInstance) => {
  const url = '/v1/consumers/shipping-addresses';

  server.get(url, async request => addressesOf(consumerOf(request)).delivery);

  server.post<{ Body: Omit<DeliveryAddress, 'id'> }>(url, async request => {
    const { delivery } = addressesOf(consumerOf(request));
    const { name, phoneNumber, address1, preferred } = request.body;
    if (!name || !phoneNumber || !address1) throw new ApiError(422, 'invalid_object');
    const address = { ...request.body, id: Math.max(0, ...delivery.map(({ id }) => id)) + 1 };
    delivery.push(address);
    if (preferred || delivery.length === 1) prefer(delivery, address);
    return address;
  });

  server.put<{ Params: { id: string } }>(`${url}/:id/preferred`, async request => {
    const consumer = consumerOf(request);
    const address = findAddress(consumer, request.params.id);
    prefer(addressesOf(consumer).delivery, address);
    return address;
  });

  server.delete<{ Params: { id: string } }>(`${url}/:id`, async (request, reply) => {
    const consumer = consumerOf(request);
    const address = findAddress(consumer, request.params.id);
    const addresses = addressesOf(consumer);
    addresses.delivery = addresses.delivery.filter(held => held !== address);
    return reply.code(204).send();
  });
};
