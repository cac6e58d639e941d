import { View } from 'react-native';

import { s } from '#/core/styles/tachyons';
import { LegalPage } from '#/features/account/legal/components/LegalPage';
import { CONTINENT, EVERYWHERE, onePageFor } from '#/features/account/legal/countryPages';
import { getLegalURL, type LegalTable } from '#/features/account/legal/getLegalURL';

const HELP_CENTRES: LegalTable = {
  ...onePageFor(EVERYWHERE, ['lumoraHelp', '/']),
  ...onePageFor(['GB'], ['varnelUKHelp', '/']),
  ...onePageFor(CONTINENT, ['varnelHelp', '/']),
};

/** As a `modal` it covers its parent. */
export const PaymentReschedulingHelp = ({ modal = false }: { modal?: boolean }) => (
  <View style={modal ? s.absolute_fill : s.flx_i}>
    <LegalPage
      nameId="orders.paymentRescheduleContainer.faq"
      getUrl={country => getLegalURL(country, undefined, HELP_CENTRES)}
    />
  </View>
);
