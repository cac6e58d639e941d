import type { ComponentProps } from 'react';
import { useWindowDimensions, type ViewStyle } from 'react-native';

import { LMPinCodeEntries } from '#/core/sharedComponents/codes/LMPinCodeEntries';
import { palette } from '#/core/styles/palette';
import { sizes } from '#/core/styles/tachyons';

/** The room of a row that is not the cells'. */
const GAPS = 42;

const errorCell: ViewStyle = { borderWidth: 1, borderColor: palette.error };

/** A row of digits across the page. Without a height its cells are square. */
export const CodeCells = (props: ComponentProps<typeof LMPinCodeEntries>) => {
  const { codeLength, errorMessage } = props;
  const cellWidth = (useWindowDimensions().width - 2 * sizes.ph3 - GAPS) / codeLength;
  return (
    <LMPinCodeEntries
      animated={false}
      autoFocus
      cellHeight={cellWidth}
      cellSpacing={Math.floor(GAPS / (codeLength - 1))}
      cellStyleError={errorCell}
      cellWidth={cellWidth}
      isCodeValid={!errorMessage}
      keyboardType="number-pad"
      restrictToNumbers
      {...props}
    />
  );
};
