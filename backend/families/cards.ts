/*
 * Serves one fixed list of card brands, each with a number pattern and whether it is supported, to
 * a request with a consumer.
 */
import type { FastifyInstance } from 'fastify';

import { consumerOf } from '../state/sessions';

/**
 * The patterns also match a number that is still being typed: "4" alone is already VISA, and so is
 * anything up to 16 digits.
 */
const CONFIGURATION = [
  { name: 'VISA', regex: '^4[0-9]{0,15}$', supported: true },
  { name: 'MASTERCARD', regex: '^(5[1-5]|2[2-7])[0-9]{0,14}$', supported: true },
  { name: 'AMEX', regex: '^3[47][0-9]{0,13}$', supported: true },
  { name: 'DISCOVER', regex: '^6(?:011|5[0-9]{2})[0-9]{0,12}$', supported: false },
];

export const cards = async (server: FastifyInstance) => {
  server.get('/v1/consumers/card-configuration', async request => {
    consumerOf(request);
    return CONFIGURATION;
  });
};
