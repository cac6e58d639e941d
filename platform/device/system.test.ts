test.each([
  ['iPad13,4', true],
  ['iPhone17,1', false],
])('knows an iPad by its model: %s', (model, isIPad) => {
  jest.resetModules();
  jest.doMock('react-native-device-info', () => ({ getDeviceId: () => model }));
  const system = jest.requireActual<typeof import('./system')>('./system.ts');
  expect(system.isIPad).toBe(isIPad);
});
