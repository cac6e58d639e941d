import { renderHook } from '@testing-library/react-native';
import { createRef } from 'react';

import { type SheetHandle, useSheetHandle } from './sheetHandle';

test.each<[string, (sheet: SheetHandle) => void, number]>([
  ['nothing', () => {}, -1],
  ['to open', sheet => sheet.expand(), 1],
  ['for one height', sheet => sheet.snapToIndex(0), 0],
  [
    'to open and to close again',
    sheet => {
      sheet.expand();
      sheet.close();
    },
    -1,
  ],
])('a sheet that was asked %s before its package came starts so', (_, ask, index) => {
  const ref = createRef<SheetHandle>();
  const { result } = renderHook(() =>
    useSheetHandle(ref, { index: -1, snapPoints: ['30%', '80%'] }),
  );
  ask(ref.current!);
  expect(result.current.getStartIndex()).toBe(index);
});
