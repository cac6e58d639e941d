import { createCluster, getOnScreenMarkers, getZoomLevel } from './clustering';

test.each([
  [21.36, 4],
  [0.33, 10],
  [0.0414, 13],
  [360, 0],
  [-300, 3],
])('a view of %s degrees is at level %s', (longitudeDelta, level) => {
  expect(getZoomLevel({ longitudeDelta })).toBe(level);
});

test('markers reach one and a half spans, and a location without a place has none', () => {
  const index = createCluster([
    { location: { id: 'just beyond the edge', latitude: 10, longitude: 20.14 } },
    { location: { id: 'too far east', latitude: 10, longitude: 20.16 } },
    { location: { id: 'too far north', latitude: 10.31, longitude: 20 } },
    { location: { id: 'nowhere' } },
  ]);
  const region = { latitude: 10, longitude: 20, latitudeDelta: 0.2, longitudeDelta: 0.1 };
  expect(getOnScreenMarkers(index, region)).toMatchObject([
    { properties: { store: { location: { id: 'just beyond the edge' } } } },
  ]);
  expect(getOnScreenMarkers(index)).toEqual([]);
});
