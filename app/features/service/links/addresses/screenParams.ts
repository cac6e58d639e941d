import type { LinkParams } from '../types';

const ADDRESS = /https?:\/\/[^/]*/gi;

/** Addresses written into one another are no text that anybody means: nothing is left of them. */
const withoutAddresses = (text: string) => {
  const rest = text.replaceAll(ADDRESS, '');
  return rest.search(ADDRESS) < 0 ? rest : '';
};

/**
 * What a screen gets out of a link: no foreign address, not even an escaped one. Nor `params`: a navigator takes it for
 * the record of its inner screen, and fails at a text.
 */
export const toScreenParams = (params: LinkParams): LinkParams =>
  Object.fromEntries(
    Object.entries(params)
      .filter(([key]) => key !== 'params')
      .map(([key, value]) => [key, value && withoutAddresses(value)]),
  );
