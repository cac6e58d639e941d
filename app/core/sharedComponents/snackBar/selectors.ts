import type { RootState } from '#/core/state/types';

export const getCurrentSnackBar = (state: RootState) => state.snackBar.currentSnackBar;
