import type { ReactNode } from 'react';
import { View } from 'react-native';

import { LMHorizontalLoader } from '#/core/sharedComponents/text/LMHorizontalLoader';
import { s } from '#/core/styles/tachyons';
import { ListHeader, pulledUp } from './ListHeader';
import { Separator } from './Separator';

const ROWS = [0, 1, 2, 3, 4, 5];

const rounded = { borderRadius: 12 };

export const LoadingList = ({ mapBanner }: { mapBanner: ReactNode }) => (
  <View style={pulledUp} testID="storeLocationsLoading">
    <ListHeader mapBanner={mapBanner} />
    {ROWS.map(row => (
      <View key={row} style={s.bg_white}>
        {row > 0 ? <Separator /> : null}
        <View style={[s.flx_row, s.aic, s.pa3]}>
          <LMHorizontalLoader height={64} style={rounded} width={64} />
          <View style={[s.flx_i, s.mh3, { gap: 12 }]}>
            <LMHorizontalLoader height={18} width={127} />
            <LMHorizontalLoader height={30} width="100%" />
          </View>
          <LMHorizontalLoader height={32} style={rounded} width={53} />
        </View>
      </View>
    ))}
  </View>
);
