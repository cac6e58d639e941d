import { isWeb } from '#/core/helpers/platform';

/**
 * For the buttons inside a field. In the browser, pressing one would take the focus from the field, and with it a
 * button that only shows while the field has the focus.
 */
export const keepFocus: object = isWeb
  ? { onMouseDown: (event: { preventDefault(): void }) => event.preventDefault() }
  : {};
