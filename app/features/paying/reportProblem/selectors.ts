import type { RootState } from '#/core/state/types';

export const getReason = (state: RootState) => state.reportProblem.reason;
export const getReasonDetail = (state: RootState) => state.reportProblem.reasonDetail;
export const getAmount = (state: RootState) => state.reportProblem.amount;
export const getExpectedDate = (state: RootState) => state.reportProblem.expectedDate;
export const getSubject = (state: RootState) => state.reportProblem.subject;
export const getImageFileList = (state: RootState) => state.reportProblem.photos;
