export type AuView = 'success' | 'failed' | 'hardId' | 'edit' | 'creditHeader' | 'review';

export interface ViewFacts {
  isVerified: boolean;
  isFailed: boolean;
  /** The back-end grants another check of the profile. */
  hasSoftChance: boolean;
  isCreditHeaderDue: boolean;
  mayEdit: boolean;
  /** The profile was checked in this workflow, and rejected. */
  softComplete: boolean;
  /** A flow or the consumer has chosen the documents. */
  toHard: boolean;
  wantsToEdit: boolean;
}

export const chooseView = (facts: ViewFacts): AuView => {
  if (facts.isVerified) return 'success';
  if (facts.isFailed) return 'failed';
  if (!facts.hasSoftChance || facts.toHard) return 'hardId';
  if (facts.wantsToEdit || !facts.softComplete) return facts.mayEdit ? 'edit' : 'hardId';
  if (facts.isCreditHeaderDue) return 'creditHeader';
  return facts.mayEdit ? 'review' : 'hardId';
};
