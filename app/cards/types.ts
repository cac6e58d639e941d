export interface CardConfigurationEntry {
  /** Scheme key, such as "VISA". */
  name: string;
  /** Card numbers of the scheme match it. */
  regex: string;
  supported: boolean;
}

export interface CardsSliceState {
  configuration: CardConfigurationEntry[];
}
