import { useEffect, useState } from 'react';
import { Animated, Easing, View } from 'react-native';

import { ChevronIconThin } from '#/core/icons/ChevronIconThin';
import { LMPicker } from '#/core/sharedComponents/pickers/LMPicker';
import { LMSeparator } from '#/core/sharedComponents/text/LMSeparator';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { palette } from '#/core/styles/palette';
import { s, sizes } from '#/core/styles/tachyons';

export interface Choice<Value> {
  label: string;
  value: Value;
  key: number;
}

interface Props<Value> {
  items: Choice<Value>[];
  selected?: Choice<Value>;
  placeholder: string;
  onSelected: (item: Choice<Value>) => void;
}

const DURATION = 400;
const RISE = sizes.f0;

/** A question in large letters, which makes room for its answer. */
export const AnimatedPicker = <Value,>({
  items,
  selected,
  placeholder,
  onSelected,
}: Props<Value>) => {
  const isAnswered = !!selected;
  const [progress] = useState(() => new Animated.Value(Number(isAnswered)));
  useEffect(() => {
    const move = Animated.timing(progress, {
      toValue: Number(isAnswered),
      duration: DURATION,
      easing: Easing.inOut(Easing.ease),
      useNativeDriver: false,
    });
    move.start();
    return () => move.stop();
  }, [isAnswered, progress]);
  const between = (...outputRange: number[] | string[]) =>
    progress.interpolate({ inputRange: [0, 1], outputRange });

  const renderInput = () => (
    <View style={[s.flx_row, s.aife, s.pt3, s.pb2]}>
      <View style={[s.flx_i, s.mr2]}>
        <Animated.Text
          style={[
            s.ff_regular,
            {
              color: between(palette.black, palette.gray40),
              fontSize: between(sizes.f3, sizes.f6),
              marginTop: between(RISE, 0),
            },
          ]}
        >
          {placeholder}
        </Animated.Text>
        {selected ? (
          <Animated.View style={{ opacity: progress, marginTop: between(-RISE, 0) }}>
            <LMText style={[s.f4, s.mt2]}>{selected.label}</LMText>
          </Animated.View>
        ) : null}
      </View>
      <ChevronIconThin direction="down" size={16} style={s.mb1} />
    </View>
  );

  return (
    <View>
      <LMPicker
        items={items}
        title={placeholder}
        selectedItem={selected}
        keyExtractor={({ key }) => String(key)}
        onItemSelected={item => onSelected(item)}
        renderInput={renderInput}
      />
      <LMSeparator />
    </View>
  );
};
