import type { ViewStyle } from 'react-native';

import { palette } from '#/core/styles/palette';
import { sizes } from '#/core/styles/tachyons';

/** Where a cell stands in the box of the form. */
export enum FieldPosition {
  Top,
  Middle,
  BottomLeft,
  BottomRight,
}

const radius = sizes.br4;

const CORNERS: Record<FieldPosition, ViewStyle> = {
  [FieldPosition.Top]: { borderTopLeftRadius: radius, borderTopRightRadius: radius },
  [FieldPosition.Middle]: {},
  [FieldPosition.BottomLeft]: { borderBottomLeftRadius: radius },
  [FieldPosition.BottomRight]: { borderBottomRightRadius: radius },
};

/** Two cells share one line. */
const SHARED_EDGES: Record<FieldPosition, ViewStyle> = {
  [FieldPosition.Top]: { borderBottomWidth: 0 },
  [FieldPosition.Middle]: { borderBottomWidth: 0 },
  [FieldPosition.BottomLeft]: { borderRightWidth: 0 },
  [FieldPosition.BottomRight]: {},
};

export const getFieldBorderStyle = (
  position: FieldPosition,
  isHighlighted: boolean,
): ViewStyle => ({
  borderWidth: 1,
  borderColor: isHighlighted ? palette.black : palette.gray,
  ...CORNERS[position],
  ...(isHighlighted ? {} : SHARED_EDGES[position]),
});
