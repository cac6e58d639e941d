/*
 * Wraps the shared picker in a field with a floating label. The parent owns the selection: a pick
 * goes out through `onSelected` and comes back as `selected`, which moves the label and fills in
 * the text.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing, View } from 'react-native';

import { isWeb } from '#/core/helpers/platform';
import { ChevronIconThinDown } from '#/core/icons/ChevronIconThinDown';
import { LMPicker } from '#/core/sharedComponents/pickers/LMPicker';
import { LMSeparator } from '#/core/sharedComponents/text/LMSeparator';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';
import { fontSizes } from '#/core/styles/typeScale';

interface Props<Item> {
  items: readonly Item[];
  selected?: Item;
  labelOf: (item: Item) => string;
  placeholder: string;
  onSelected: (item: Item) => void;
}

/**
 * The native driver has no web counterpart, so there the animation runs in JavaScript.
 */
const GLIDE = { duration: 400, easing: Easing.inOut(Easing.ease), useNativeDriver: !isWeb };

/** A picker whose placeholder glides up once something is chosen. It opens only with two items or more. */
export const RefundsPickerField = <Item extends { id: number | string }>({
  items,
  selected,
  labelOf,
  placeholder,
  onSelected,
}: Props<Item>) => {
  // Negative moves up. The outer view's top padding is the same `fontSizes.f1`, so the raised
  // label lands in space kept for it. Change both together.
  const offset = selected ? -fontSizes.f1 : 0;
  // One animated value lasts for the life of the field. It starts at the current offset, so a
  // field that mounts with a selection shows its label already raised.
  const [translateY] = useState(() => new Animated.Value(offset));
  // Runs when the offset flips. Swapping one chosen item for another leaves the offset as it was,
  // so nothing moves.
  useEffect(
    () => Animated.timing(translateY, { ...GLIDE, toValue: offset }).start(),
    [translateY, offset],
  );

  // Builds new wrapper objects at each render, so wrappers can't be compared by identity; the
  // item's id is the stable key.
  const toPickerItem = (value: Item) => ({ label: labelOf(value), value, key: value.id });

  // The label is positioned absolutely and takes up no height. The text after it, either the
  // chosen item or a transparent copy of the placeholder, gives the row its height.
  const renderInput = () => (
    <View style={[s.flx_row, s.aic, s.pv2]}>
      <View style={[s.flx_i, s.mr2]}>
        <Animated.View style={[s.absolute, s.left_0, s.right_0, { transform: [{ translateY }] }]}>
          <LMText
            numberOfLines={selected ? 1 : undefined}
            style={[selected ? s.f7 : s.f5, s.gray60]}
          >
            {placeholder}
          </LMText>
        </Animated.View>
        {/* Unseen, the placeholder keeps room for its own lines. */}
        <LMText aria-hidden={!selected} style={[s.f5, selected ? s.b : { opacity: 0 }]}>
          {selected ? labelOf(selected) : placeholder}
        </LMText>
      </View>
      {items.length > 1 ? <ChevronIconThinDown size={16} color={palette.black} /> : null}
    </View>
  );

  return (
    <View style={[s.mt3, { paddingTop: fontSizes.f1 }]}>
      <LMPicker
        testID="refundsPicker"
        title={placeholder}
        items={items.map(toPickerItem)}
        selectedItem={selected && toPickerItem(selected)}
        keyExtractor={({ key }) => String(key)}
        onItemSelected={({ value }) => onSelected(value)}
        renderInput={renderInput}
      />
      <LMSeparator />
    </View>
  );
};
