import { act, renderHook } from '@testing-library/react-native';

import type { SheetHandle } from './sheetHandle';
import { useSheetRoute } from './useSheetRoute';

let beforeRemove: () => void;
const mockNavigation = {
  isFocused: jest.fn(() => true),
  dispatch: jest.fn(),
  goBack: jest.fn(() => beforeRemove()),
  setOptions: jest.fn(),
  addListener: (_event: string, listener: () => void) => {
    beforeRemove = listener;
    return () => {};
  },
};
jest.mock('@react-navigation/native', () => ({
  CommonActions: { goBack: () => ({ type: 'GO_BACK' }) },
  useNavigation: () => mockNavigation,
}));

const start = () => {
  const onClose = jest.fn();
  const { result } = renderHook(() => useSheetRoute(undefined, onClose));
  const forceClose = jest.fn();
  result.current.sheetRef.current = { forceClose } as unknown as SheetHandle;
  return { onClose, forceClose, close: () => act(() => result.current.handleClose()) };
};

it('goes back once after the sheet has closed', () => {
  const { onClose, forceClose, close } = start();
  close();
  close();
  expect(mockNavigation.goBack).toHaveBeenCalledTimes(1);
  expect(mockNavigation.setOptions).toHaveBeenCalledWith({ animation: 'none' });
  expect(onClose).toHaveBeenCalledTimes(1);
  expect(forceClose).not.toHaveBeenCalled();
});

it('closes the sheet of a route that goes by itself, and tells so once', async () => {
  const { onClose, forceClose, close } = start();
  await act(async () => beforeRemove());
  expect(forceClose).toHaveBeenCalledTimes(1);
  expect(onClose).toHaveBeenCalledTimes(1);
  close();
  expect(mockNavigation.goBack).not.toHaveBeenCalled();
  expect(onClose).toHaveBeenCalledTimes(1);
});

it('takes along no screen that has come over the closing sheet', () => {
  const { close } = start();
  mockNavigation.isFocused.mockReturnValueOnce(false);
  close();
  expect(mockNavigation.goBack).not.toHaveBeenCalled();
  const [getAction] = mockNavigation.dispatch.mock.calls[0];
  expect(getAction({ key: 'stack' })).toEqual({ type: 'GO_BACK', target: 'stack' });
});
