import { RangeSlider } from '@react-native-assets/slider';
import { useState } from 'react';
import { View } from 'react-native';

import { t } from '#/core/i18n/I18n';
import { formatNumberAsMoney } from '#/core/i18n/money';
import { LMListSeparator } from '#/core/sharedComponents/rows/LMListSeparator';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppSelector } from '#/core/state/hooks';
import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';
import { getCountryCode } from '#/features/account/consumer/selectors';
import type { PriceRange } from './localFilters';

interface Props {
  sliderValues: PriceRange;
  maxPrice: number;
  onPriceRangeChange: (range: PriceRange) => void;
  onValuesChangeStart: () => void;
  onValuesChangeFinish: () => void;
}

const HANDLE_SIZE = 16;

const SliderHandle = () => (
  <View style={[s.bg_black, s.br3, { width: HANDLE_SIZE, height: HANDLE_SIZE }]} />
);

export const Price = ({
  sliderValues,
  maxPrice,
  onPriceRangeChange,
  onValuesChangeStart,
  onValuesChangeFinish,
}: Props) => {
  const country = useAppSelector(getCountryCode);
  const [width, setWidth] = useState(0);
  const [from, to] = sliderValues.map(value => formatNumberAsMoney(value, country) ?? '');
  // The thumbs keep a tenth of the width apart; the slider wants that as a price.
  const gap = width > 0 ? Math.ceil((Math.ceil(width / 10) / (width - HANDLE_SIZE)) * maxPrice) : 1;

  return (
    <View onLayout={event => setWidth(event.nativeEvent.layout.width)}>
      <LMText accessibilityRole="header" style={s.f5} testID="priceFilterTitle">
        <LMText I18nId="categories.filters.priceFilterTitle" style={s.b} />
        {`${from}${t('categories.filters.to')}${to}`}
      </LMText>
      <RangeSlider
        range={sliderValues}
        minimumValue={0}
        maximumValue={maxPrice}
        minimumRange={gap}
        step={1}
        // Outwards, so that the thumb that wasn't moved still includes its product.
        onValueChange={([low, high]) => onPriceRangeChange([Math.floor(low), Math.ceil(high)])}
        onSlidingStart={onValuesChangeStart}
        onSlidingComplete={onValuesChangeFinish}
        trackHeight={4}
        inboundColor={palette.black}
        outboundColor={palette.gray80}
        CustomThumb={SliderHandle}
        style={[s.mv2, { height: 44, marginHorizontal: HANDLE_SIZE / 2 }]}
        testID="priceSlider"
      />
      <LMListSeparator style={s.mh0} />
    </View>
  );
};
