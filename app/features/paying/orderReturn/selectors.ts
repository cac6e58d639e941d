import type { RootState } from '#/core/state/types';

export const getUpdatedScheduleDueDate = (state: RootState) =>
  state.orderReturn.updatedScheduleDueDate;
export const getReturnNotifyNoUpdatePushDateReason = (state: RootState) =>
  state.orderReturn.returnNotifyNoUpdatePushDateReason;
export const getOrderReturnError = (state: RootState) => state.orderReturn.error;
export const getOrderReturnErrorCode = (state: RootState) => state.orderReturn.errorCode;
export const getOrderReturnErrorMessage = (state: RootState) => state.orderReturn.errorMessage;
export const getOrderReturnFinalised = (state: RootState) => state.orderReturn.finalised;
