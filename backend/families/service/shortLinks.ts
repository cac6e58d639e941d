/*
 * Resolves a short code to a full link by looking its path up in a fixed table; an unknown code is
 * answered as not found.
 */
import type { FastifyInstance } from 'fastify';

import { notFound } from '../../errors';

/**
 * Paths start with a slash because they are joined directly to the host. Codes are matched
 * exactly, capitals included: `voJS` is found, `vojs` is not.
 */
const PATHS = new Map([
  ['shop-anz', '/'],
  ['in-store-shop-tab', '/?inStore=true'],
  ['shop-anz-2', '/en-NZ'],
  ['hcr6', '/en-NZ/categories/men'],
  ['voJS', '/fr-CA/categories/hommes'],
  ['vMur', '/en-NZ/payment-schedule'],
  ['KNWg', '/en-NZ/order/263608759'],
  ['ayAF', '/en-NZ/account'],
  ['card-au', '/en-AU/card'],
  ['loyalty-v2-au', '/en-AU/loyalty-opt-in'],
  ['U87j', '/en-AU/refunds-orphan'],
  ['loyalty-offers-anz', '/en-AU/loyalty-available-offers'],
  ['promo-wallet', '/en-AU/promo-wallet'],
  ['SGKL', '/en-US/purchase-agreement/285'],
  ['ynaq', '/en-NZ/profile'],
  ['membership-signup', '/en-NZ/membership-signup'],
  ['membership-manage', '/en-NZ/membership-management'],
]);

/** The dynamic-link service: where its short links lead. */
export const shortLinks = async (server: FastifyInstance) => {
  server.get<{ Params: { code: string } }>('/short-links/:code', async ({ params: { code } }) => {
    const path = PATHS.get(code);
    if (!path) throw notFound('link');
    return { link: `https://lumora.example${path}` };
  });
};
