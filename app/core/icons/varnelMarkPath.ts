/** The mark of the second brand, three filled shapes in a field of 214 by 200. */
export const VARNEL_MARK_PATH =
  'M8 18H64L124 184H68ZM150 18H206L151 172L123 94ZM85 38a22 22 0 1 0 44 0a22 22 0 1 0 -44 0Z';
