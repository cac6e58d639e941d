export interface ValidationResult {
  isValid: boolean;
  /** The rule in words. It may come with a valid value too, and is shown only for an invalid one. */
  description?: string;
}
