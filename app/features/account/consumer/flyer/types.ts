import type { HeldError } from '../types';

export interface FlyerDetails {
  memberId: string;
  surname: string;
}

export interface FlyerState extends Partial<HeldError> {
  isPosting: boolean;
  memberId?: string | null;
  surname?: string | null;
  linkedAt?: string | null;
}

export interface LinkedAccountsState {
  qantasFrequentFlyer: FlyerState;
}
