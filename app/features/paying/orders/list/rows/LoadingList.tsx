import { Fragment } from 'react';
import { View } from 'react-native';

import { LineSeparator } from '#/core/sharedComponents/rows/LineSeparator';
import { LMHorizontalLoader } from '#/core/sharedComponents/text/LMHorizontalLoader';
import { s } from '#/core/styles/tachyons';

const ROWS = [0, 1, 2, 3, 4];

const LoadingRow = () => (
  <View style={[s.flx_row, s.pa3]}>
    <LMHorizontalLoader width={38} height={48} />
    <View style={[s.flx_i, s.ml3]}>
      <LMHorizontalLoader width={92} height={48} />
    </View>
    <LMHorizontalLoader width={54} height={48} />
  </View>
);

/** `list` tells the placeholders of different lists apart. */
export const LoadingList = ({ list }: { list: string }) => (
  <View aria-busy style={[s.mh3, s.mv2, s.ba, s.b__gray80, s.br3]} testID={`loading-${list}`}>
    {ROWS.map(row => (
      <Fragment key={row}>
        {row > 0 ? <LineSeparator /> : null}
        <LoadingRow />
      </Fragment>
    ))}
  </View>
);
