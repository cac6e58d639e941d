/** A promotion that the consumer has been given. */
export interface AssignedPromotion {
  title?: string;
  description?: string;
  promoType?: string;
  promoDiscount?: string;
}
