import { Keyboard } from 'react-native';

import type { PageRef } from '../types';

/** A field of the page keeps the keyboard up for as long as it has the focus. */
export const dismissKeyboard = (view: PageRef) => {
  view.current?.injectJavaScript('if (document.activeElement) document.activeElement.blur();');
  Keyboard.dismiss();
};
