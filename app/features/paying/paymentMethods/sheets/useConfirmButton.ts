import { useAppSelector, useAppStore } from '#/core/state/hooks';
import { getIsPosting } from '#/features/paying/cards/selectors';
import type { SheetProps } from './MethodSheet';

/** A press counts neither while a request runs nor on a sheet that is on its way out. */
export const useConfirmButton = (navigation: SheetProps['navigation'], confirm: () => void) => {
  const store = useAppStore();
  return {
    loading: useAppSelector(getIsPosting),
    onPress: () => {
      if (navigation.isFocused() && !getIsPosting(store.getState())) confirm();
    },
  };
};
