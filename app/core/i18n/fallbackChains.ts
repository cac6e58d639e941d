/** The tables that are searched for a text, by locale. A locale without a row has its own table alone. */
export const FALLBACK_CHAINS: Readonly<Record<string, string[]>> = {
  'en-AU': ['en-AU', 'en'],
  'en-CA': ['en-CA', 'en'],
  'en-GB': ['en-GB', 'en'],
  'en-NZ': ['en-NZ', 'en'],
  'en-US': ['en-US', 'en'],
  'es-ES': ['es-ES', 'es', 'en-GB', 'en'],
  'fr-CA': ['fr-CA', 'en-CA', 'en'],
  'fr-FR': ['fr-FR', 'fr', 'en-GB', 'en'],
  'it-IT': ['it-IT', 'it', 'en-GB', 'en'],
};
