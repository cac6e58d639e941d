import { View } from 'react-native';

import { CategoryHeader } from '#/core/sharedComponents/rows/CategoryHeader';
import { LineSeparator } from '#/core/sharedComponents/rows/LineSeparator';
import { LMBullet } from '#/core/sharedComponents/rows/LMBullet';
import { LMCardInfo } from '#/core/sharedComponents/rows/LMCardInfo';
import { LMDivider } from '#/core/sharedComponents/rows/LMDivider';
import { LMDottedLine } from '#/core/sharedComponents/rows/LMDottedLine';
import { LMGradientSeparator } from '#/core/sharedComponents/rows/LMGradientSeparator';
import { LMGradientWhite } from '#/core/sharedComponents/rows/LMGradientWhite';
import { LMLegalFooter } from '#/core/sharedComponents/rows/LMLegalFooter';
import { LMListSeparator } from '#/core/sharedComponents/rows/LMListSeparator';
import { LMOrderedList } from '#/core/sharedComponents/rows/LMOrderedList';
import { LMProfileRow } from '#/core/sharedComponents/rows/LMProfileRow';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';
import { Show } from '../Show';
import { inNavigation } from './inNavigation';

const Footer = inNavigation(() => <LMLegalFooter style={s.jcc} />, 40);

export const Topic = () => (
  <View>
    <Show name="Section titles" style={{ gap: 8 }}>
      <CategoryHeader categoryName="Trending" />
      <CategoryHeader
        freezeCategoryHeaderTextSize
        categoryName="Home and garden for the long weekend"
      />
    </Show>
    <Show name="Lines" style={{ gap: 12 }}>
      <LineSeparator />
      <LMListSeparator />
      <LMListSeparator text="or" />
      <LMDottedLine />
      <LMGradientSeparator />
      <LMDivider />
      <LMGradientWhite noGradient={false} style={{ height: 40 }} />
    </Show>
    <Show name="Bullets" style={s.flx_row}>
      <LMBullet />
      <LMBullet disabled />
      <LMBullet theme="dark" />
      <LMBullet disabled theme="dark" />
    </Show>
    <Show name="Settings rows" style={{ gap: 8 }}>
      <LMProfileRow title="Email" subtitle="a.very.long.address@mail.example.com" />
      <LMProfileRow disabled title="Date of birth" subtitle="12 March 1990" />
    </Show>
    <Show name="Numbered list">
      <LMOrderedList>
        <LMText>Open the app in the store.</LMText>
        <LMText>Tap your card, and hold the phone near the reader until you hear a sound.</LMText>
      </LMOrderedList>
    </Show>
    <Show name="Card, legal footer">
      <LMCardInfo card={{ brand: 'VISA', truncatedNumber: '4242', preferred: true }} />
      <Footer />
    </Show>
  </View>
);
