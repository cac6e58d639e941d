/*
 * Writes an address as two lines, the street and then the place, where absent parts leave no gap:
 * without a state it reads "Leeds LS1 4AB".
 */
import { unbroken } from '#/core/i18n/unbroken';
import type { OrderRecord } from '../../types';
import { Line } from './Section';

type Address = NonNullable<OrderRecord['shippingAddress']>;

export const AddressLines = ({ line1, suburb, state, postcode }: Address) => (
  <>
    <Line>{line1}</Line>
    <Line>
      {[suburb, state, postcode && unbroken(postcode)]
        .map(part => (part ? `${part} ` : ''))
        .join('')}
    </Line>
  </>
);
