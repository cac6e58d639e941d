import { buildServer } from '../server';

const server = buildServer();
const ask = async (path: string) => (await server.inject(`/directory/v1/${path}`)).json();

afterAll(() => server.close());

const around = (latitude: number, longitude: number, radius: number) =>
  `by_user_location[latitude]=${latitude}&by_user_location[longitude]=${longitude}&by_user_location[search_radius]=${radius}`;

test('shops stay where they are, whoever asks', async () => {
  const [near, far] = await Promise.all(
    [48.86, 48.9].map(async latitude => {
      const { data } = await ask(
        `locations?${around(latitude, 2.35, 80)}&by_store[store_id]=20001`,
      );
      return data.find(({ id }: { id: string }) => id.endsWith('1')).attributes;
    }),
  );
  expect(far).toEqual({ ...near, distance_to_user: expect.any(String) });
  expect(far.distance_to_user).not.toBe(near.distance_to_user);
});

test.each([
  ['en-US', 'york', 'New York, NY, United States', /^\d+ .+, New York, NY 10007$/, /^\d+\.\d mi$/],
  ['fr-CA', 'quebec', 'Québec, QC, Canada', /^\d+ [a-z].+, Québec, QC G1R 4S9$/, /^\d+,\d km$/],
  ['en-AU', 'fitz', 'Fitzroy, Melbourne, VIC, Australia', /Melbourne VIC 3000$/, /^\d+\.\d km$/],
  ['it-IT', 'rom', 'Roma, Italia', /^\D+ \d+, 00185 Roma RM$/, /^\d+,\d km$/],
  ['es-ES', 'val', 'València, España', /^\D+, \d+, 46002 València$/, /^\d+,\d km$/],
])('in %s "%s" leads to the shops of %s', async (locale, typed, description, address, distance) => {
  const [place] = await ask(`geocode/autocomplete?input=${typed}&locale=${locale}`);
  expect(place.description).toBe(description);
  const { latitude, longitude } = await ask(`geocode_place_id?place_id=${place.place_id}`);
  const { data } = await ask(`locations?${around(latitude, longitude, 10)}&locale=${locale}`);
  expect(data[0].attributes).toMatchObject({
    full_address: expect.stringMatching(address),
    distance_to_user: expect.stringMatching(distance),
  });
});
