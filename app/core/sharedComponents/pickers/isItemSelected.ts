import type { PickerItem, SelectedItem } from './types';

export const isItemSelected = (item: PickerItem, selected?: SelectedItem | null) =>
  item.key ? item.key === selected?.key : Boolean(selected) && item.label === selected?.label;
