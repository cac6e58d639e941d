import { getLineHeightForFont as lineOf, sizes } from '#/core/styles/tachyons';

const BUTTON_HEIGHT = 50;

/** Of the pay-in-four sheet. Its events take half the window at most, and scroll beyond that. */
export const getSheetHeight = (status: string, eventCount: number, windowHeight: number) => {
  const statusLines = status.split('\n').length;
  const words = lineOf('f4') + (statusLines + 1) * lineOf('f5');
  const spaces = 8 * sizes.pa3 + 2 * sizes.pa2;
  const event = lineOf('f6') + lineOf('f7') + sizes.pa2 + sizes.pa3;
  return BUTTON_HEIGHT + words + spaces + Math.min(eventCount * event, windowHeight / 2);
};
