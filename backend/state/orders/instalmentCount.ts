import type { Consumer } from '../consumers';

const PAY_IN_THREE = ['FR', 'IT', 'ES'];

/** In how many parts, a fortnight apart, a purchase is paid. */
export const instalmentCountOf = ({ countryCode }: Pick<Consumer, 'countryCode'>) =>
  PAY_IN_THREE.includes(countryCode) ? 3 : 4;
