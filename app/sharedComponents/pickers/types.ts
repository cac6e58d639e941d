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

export interface PickerHandle {
  /** Opens the list. */
  focus: () => void;
}
