import { View } from 'react-native';

import { LMHorizontalLoader } from '#/core/sharedComponents/text/LMHorizontalLoader';
import { getLineHeightForFont, s } from '#/core/styles/tachyons';

const TITLE = ['100%', '50%'] as const;
const PARAGRAPH = ['100%', '100%', '50%'] as const;

const Lines = ({ widths, height }: { widths: readonly `${number}%`[]; height: number }) => (
  <View style={s.mb3}>
    {widths.map((width, index) => (
      <LMHorizontalLoader key={index} width={width} height={height} style={s.mb1} />
    ))}
  </View>
);

export const BenefitDetailLoading = () => (
  <View aria-busy style={[s.flx_i, s.jcsb, s.mh3]}>
    <View>
      <Lines widths={TITLE} height={getLineHeightForFont('f1')} />
      <Lines widths={PARAGRAPH} height={getLineHeightForFont('f5')} />
      <Lines widths={PARAGRAPH} height={getLineHeightForFont('f5')} />
    </View>
    <LMHorizontalLoader width="100%" height={48} style={s.mb3} />
  </View>
);
