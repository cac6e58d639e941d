import { use, useImperativeHandle } from 'react';
import { Dimensions, Image, ScrollView, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { s } from '#/core/styles/tachyons';
import { LMText } from '../text/LMText';
import { LMTitleText } from '../text/LMTitleText';
import { isItemSelected } from './isItemSelected';
import { PickerCloseButton } from './PickerCloseButton';
import { PickerField } from './PickerField';
import { PickerOverlay } from './PickerOverlay';
import { PickerRow } from './PickerRow';
import { RadioMark } from './RadioMark';
import type { PickerItem, PickerProps } from './types';
import { usePickerList } from './usePickerList';

const WINDOW_HEIGHT = Dimensions.get('window').height;

interface Props<Item extends PickerItem> extends PickerProps<Item> {
  items?: readonly Item[];
  /** Called once the list has gone. */
  onItemSelected: (item: Item, index: number) => void;
  title?: string;
  testID?: string;
}

const Icon = ({ icon }: { icon: PickerItem['icon'] }) => {
  if (!icon) return null;
  if (typeof icon === 'string') return <LMText style={[s.f4, s.mr2]}>{icon}</LMText>;
  return <Image source={icon} resizeMode="contain" style={[s.mr2, { width: 24, height: 24 }]} />;
};

/** A field that opens a list of choices from the bottom of the screen. */
export const LMPicker = <Item extends PickerItem>({
  items = [],
  renderInput,
  selectedItem,
  name,
  onItemSelected,
  title,
  keyExtractor = ({ label }) => label,
  onFocus,
  onBlur,
  testID,
  ref,
}: Props<Item>) => {
  const { isShown, slide, open, close, closeThen } = usePickerList({ onFocus, onBlur });
  const bottom = use(SafeAreaInsetsContext)?.bottom;
  useImperativeHandle(ref, () => ({ focus: open }));
  if (items.length < 2) return renderInput();
  return (
    <>
      <PickerField name={name} choice={selectedItem?.label} onPress={open} testID={testID}>
        {renderInput()}
      </PickerField>
      <PickerOverlay
        isShown={isShown}
        slide={slide}
        slideDistance={WINDOW_HEIGHT / 2}
        onClose={close}
      >
        {title ? (
          <View style={[s.flx_row, s.aic, s.jcsb, s.bg_white, s.pv3, header]}>
            <LMTitleText style={[s.f3, s.flx_i, s.ml3, s.mr2]}>{title}</LMTitleText>
            <PickerCloseButton onPress={close} />
          </View>
        ) : null}
        <ScrollView
          style={[s.bg_white, { maxHeight: 0.4 * WINDOW_HEIGHT }]}
          contentContainerStyle={{ paddingBottom: bottom }}
          testID="stateScroll"
        >
          {items.map((item, index) => {
            const isSelected = isItemSelected(item, selectedItem);
            return (
              <PickerRow
                key={keyExtractor(item, index)}
                label={item.label}
                isSelected={isSelected}
                onPress={() => closeThen(() => onItemSelected(item, index))}
                style={[s.mh3, s.bb]}
                testID={`Picker_item_${index}`}
              >
                <Icon icon={item.icon} />
                <LMText style={[s.flx_i, s.offBlack, s.pv3, s.pr2]}>{item.label}</LMText>
                <RadioMark selected={isSelected} />
              </PickerRow>
            );
          })}
        </ScrollView>
      </PickerOverlay>
    </>
  );
};

const header = { borderTopLeftRadius: 20, borderTopRightRadius: 20 };
