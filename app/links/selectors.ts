/*
 * Reads from links.consumerIs whether the consumer is inside or leaving; at most one holds at a
 * time.
 */
import type { RootState } from '../state/types';

export const getIsConsumerIn = (state: RootState) => state.links.consumerIs === 'inside';
export const getIsConsumerLeaving = (state: RootState) => state.links.consumerIs === 'leaving';
