import type { RootState } from '#/core/state/types';

export const getIsConsumerIn = (state: RootState) => state.links.consumerIs === 'inside';
export const getIsConsumerOutside = (state: RootState) => state.links.consumerIs === 'outside';
export const getIsConsumerLeaving = (state: RootState) => state.links.consumerIs === 'leaving';
