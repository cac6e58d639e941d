/** The only way to the bottom-sheet package, which comes with the first sheet that is drawn. */
export {
  default as BottomSheet,
  BottomSheetBackdrop,
  BottomSheetFlatList,
  BottomSheetScrollView,
  BottomSheetView,
} from '@gorhom/bottom-sheet';
export { SheetPill } from './SheetPill';
