import type { RootState } from '../../shell/types';

export const getCurrentSnackBar = (state: RootState) => state.snackBar.currentSnackBar;
