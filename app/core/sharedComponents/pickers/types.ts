import type { ReactNode, Ref } from 'react';
import type { ImageSourcePropType } from 'react-native';

export interface PickerItem<Value = unknown> {
  label: string;
  /** The owner's own. */
  value?: Value;
  /** Tells the selected item, where labels repeat. */
  key?: string | number;
  /** A text is drawn as a text, such as the flag of a country. */
  icon?: string | ImageSourcePropType;
}

/** What a picker asks of the current choice. */
export type SelectedItem = Pick<PickerItem, 'key'> & { label?: string };

/** What both pickers take. */
export interface PickerProps<Item extends PickerItem> {
  /** Draws the field. */
  renderInput: () => ReactNode;
  selectedItem?: SelectedItem | null;
  /** Of the field, for screen readers, unless it is drawn as texts alone. */
  name?: string;
  keyExtractor?: (item: Item, index: number) => string;
  onFocus?: () => void;
  onBlur?: () => void;
  ref?: Ref<PickerHandle>;
}

export interface PickerHandle {
  /** Opens the list. */
  focus: () => void;
}
