/** One locale's texts. A text id is the path of keys from the top, joined by ".". */
export interface LocaleTable {
  readonly [key: string]: string | LocaleTable;
}
