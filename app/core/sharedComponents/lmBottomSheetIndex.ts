/** The catalogue of the kit's sheets. */
export { LMBottomSheetBackHeader } from './sheets/LMBottomSheetBackHeader';
export { LMBottomSheetBackdrop } from './sheets/LMBottomSheetBackdrop';
export { LMBottomSheetDynamic } from './sheets/LMBottomSheetDynamic';
export { LMBottomSheetFlatList } from './sheets/LMBottomSheetFlatList';
export { LMBottomSheetHeader } from './sheets/LMBottomSheetHeader';
export { LMBottomSheetLogoHeader } from './sheets/LMBottomSheetLogoHeader';
export { LMBottomSheetScrollView } from './sheets/LMBottomSheetScrollView';
export { LMBottomSheetTitleHeader } from './sheets/LMBottomSheetTitleHeader';
export { LMBottomSheetV2 } from './sheets/LMBottomSheetV2';
export { LMBottomSheetView } from './sheets/LMBottomSheetView';
export { bottomSheetBgStyle } from './sheets/bottomSheetBgStyle';
