import type { ViewStyle } from 'react-native';

import { sizes } from '#/core/styles/tachyons';

/** Where the title and the texts of a screen with a header begin. */
export const pageMargins: ViewStyle = { paddingTop: 0, paddingHorizontal: sizes.ph3 };
