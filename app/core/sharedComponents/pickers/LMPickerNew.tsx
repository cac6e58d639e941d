import { type ReactNode, use, useImperativeHandle } from 'react';
import { Dimensions, Image, ScrollView, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';
import { LMText } from '../text/LMText';
import { isItemSelected } from './isItemSelected';
import { PickerCloseButton } from './PickerCloseButton';
import { PickerField } from './PickerField';
import { PickerOverlay } from './PickerOverlay';
import { PickerRow } from './PickerRow';
import { RadioMark } from './RadioMark';
import type { PickerItem, PickerProps } from './types';
import { usePickerList } from './usePickerList';

const WINDOW_HEIGHT = Dimensions.get('window').height;
const ROW_HEIGHT = 64;

interface Props<Item extends PickerItem> extends PickerProps<Item> {
  items: readonly Item[];
  /** Above the field. */
  inputContainerTitle?: ReactNode;
  /** Called before the list begins to close. */
  onItemSelected: (item: Item, index: number) => void;
  containerTitle?: string;
}

/** A field that opens a framed list of choices from the bottom of the screen. */
export const LMPickerNew = <Item extends PickerItem>({
  items,
  renderInput,
  inputContainerTitle,
  selectedItem,
  name,
  onItemSelected,
  containerTitle,
  keyExtractor = ({ label }) => label,
  onFocus,
  onBlur,
  ref,
}: Props<Item>) => {
  const { isShown, isOpen, slide, open, close } = usePickerList({ onFocus, onBlur });
  const bottom = use(SafeAreaInsetsContext)?.bottom;
  useImperativeHandle(ref, () => ({ focus: open }));
  if (items.length < 2) return renderInput();

  const choose = (item: Item, index: number) => {
    if (!isOpen.current) return;
    onItemSelected(item, index);
    close();
  };
  return (
    <>
      <PickerField name={name} choice={selectedItem?.label} onPress={open}>
        {inputContainerTitle}
        {renderInput()}
      </PickerField>
      <PickerOverlay
        isShown={isShown}
        slide={slide}
        slideDistance={ROW_HEIGHT * items.length + 100}
        onClose={close}
      >
        <View style={frame}>
          <View
            style={[s.flx_row, s.aic, s.jcsb, s.bg_white, { minHeight: containerTitle ? 64 : 32 }]}
          >
            {containerTitle ? (
              <>
                <LMText style={[s.flx_i, s.b, s.ml3, s.mr2, { fontSize: 16 }]}>
                  {containerTitle}
                </LMText>
                <PickerCloseButton onPress={close} />
              </>
            ) : null}
          </View>
          <ScrollView
            style={[s.bg_white, { maxHeight: 0.8 * WINDOW_HEIGHT }]}
            contentContainerStyle={{ paddingBottom: bottom }}
          >
            <View style={list}>
              {items.map((item, index) => {
                const isSelected = isItemSelected(item, selectedItem);
                return (
                  <PickerRow
                    key={keyExtractor(item, index)}
                    label={item.label}
                    isSelected={isSelected}
                    onPress={() => choose(item, index)}
                    style={[s.ph3, index < items.length - 1 && s.bb]}
                  >
                    <RadioMark checked selected={isSelected} />
                    {item.icon && typeof item.icon !== 'string' ? (
                      <Image
                        source={item.icon}
                        resizeMode="contain"
                        style={[s.ml2, { width: 24, height: 24 }]}
                      />
                    ) : null}
                    <LMText style={[s.flx_i, s.tl, s.offBlack, s.pv3, s.ml2, { fontSize: 16 }]}>
                      {item.label}
                    </LMText>
                  </PickerRow>
                );
              })}
            </View>
          </ScrollView>
        </View>
      </PickerOverlay>
    </>
  );
};

const frame = {
  overflow: 'hidden',
  borderWidth: 9,
  borderColor: palette.white,
  backgroundColor: palette.white,
  borderTopLeftRadius: 20,
  borderTopRightRadius: 20,
  borderBottomLeftRadius: 12,
  borderBottomRightRadius: 12,
} as const;
const list = {
  marginHorizontal: 16,
  borderWidth: 1,
  borderColor: palette.gray80,
  borderRadius: 12,
};
