import { openURL } from '#/platform/system/linking';
import { openMapsApp } from './openMapsApp';

jest.mock('#/platform/system/linking', () => ({ openURL: jest.fn(async () => {}) }));

test('a label stays a label, and a point without both coordinates opens nothing', () => {
  openMapsApp(0, 2.35, 'Nowhere');
  openMapsApp(48.85, undefined, 'Nowhere');
  openMapsApp(48.85, 2.35, 'Fern & Thread');
  expect(jest.mocked(openURL).mock.calls).toEqual([
    [expect.stringMatching(/^(maps|geo):0,0\?q=[^&]*Fern%20%26%20Thread/)],
  ]);
});
