export const PurchaseAgreementStatus = {
  ACTIVE: 'ACTIVE',
  COMPLETED: 'COMPLETED',
  CANCELLED: 'CANCELLED',
  EXPIRED: 'EXPIRED',
} as const;
export type PurchaseAgreementStatus = keyof typeof PurchaseAgreementStatus;

export type PurchaseAgreementType = 'BILLING' | 'PURCHASE';

export type OrderChannel = 'ONLINE';
