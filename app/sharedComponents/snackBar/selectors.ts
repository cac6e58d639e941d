import type { RootState } from '../../state/types';

export const getCurrentSnackBar = (state: RootState) => state.snackBar.currentSnackBar;
