import { render, screen } from '@testing-library/react-native';

import * as platform from '#/core/helpers/platform';
import { BiometricsIcon } from './BiometricsIcon';
import { FACE, FACE_ID, FINGERPRINT, TOUCH_ID } from './biometricsShapes';

jest.mock('#/core/helpers/platform', () => ({ __esModule: true, isAndroid: false }));

const shapes = () =>
  JSON.stringify(screen.toJSON())
    .match(/"d":"[^"]+"/g)
    ?.map(d => d.slice(5, -1));

test.each([
  ['FaceID', false, false, [FACE, FACE_ID]],
  ['Iris', false, true, [FACE]],
  ['Face', true, false, [FACE]],
  ['faceid', false, false, [FINGERPRINT, TOUCH_ID]],
  [undefined, false, false, [FINGERPRINT, TOUCH_ID]],
  [undefined, true, false, [FINGERPRINT]],
])('%p, on Android %p, without text %p', (biometryType, isAndroid, noText, drawn) => {
  jest.replaceProperty(platform, 'isAndroid', isAndroid);
  render(<BiometricsIcon biometryType={biometryType} noText={noText} />);
  expect(shapes()).toEqual(drawn);
});
