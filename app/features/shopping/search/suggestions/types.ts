import type { StoreRecord } from '#/features/shopping/stores/types';
import type { SponsoredStoreResult } from '../sponsored/types';
import type { SearchPlace } from '../types';

export interface SectionProps {
  loading: boolean;
  context: SearchPlace;
}

export type StoreEntry = StoreRecord | SponsoredStoreResult;
