export type OfferAttributes = Record<string, string>;

export interface OffersViewProps {
  placeholderName: string;
}
