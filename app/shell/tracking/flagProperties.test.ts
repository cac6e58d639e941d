import { getMergeFFs } from './flagProperties';

test('applies the overrides to the fetched values', () => {
  const fetched = { slot: { variation: 'off' }, other: { variation: 'off' }, bare: 'text' };
  const overrides = { slot: true, other: { variation: 'on' }, bare: false, missing: true };
  expect(getMergeFFs(fetched, overrides)).toEqual({
    slot: { variation: 'off', enabled: true },
    other: { variation: 'on' },
    bare: { enabled: false },
    missing: { enabled: true },
  });
});
