import type { LinkParams } from '../types';

/** In any letter case, and also an address that only appears once another, written into it, is gone. */
const withoutAddresses = (text: string): string => {
  const rest = text.replaceAll(/https?:\/\/[^/]*/gi, '');
  return rest === text ? text : withoutAddresses(rest);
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
