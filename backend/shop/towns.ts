export interface Place {
  latitude: number;
  longitude: number;
}

export interface Town extends Place {
  /** Counts through all countries. */
  number: number;
  countryCode: string;
  name: string;
  /** State, province or region, as an address writes it. */
  area: string;
  postcode: string;
  /** The place search finds these too. */
  districts: (Place & { name: string })[];
}

type Named = [name: string, latitude: number, longitude: number];
type Row = [...Named, area: string, postcode: string, districts?: Named[]];

/** A country's seeded consumers live in its first town. */
// prettier-ignore
const TOWNS: Record<string, Row[]> = {
  US: [
    ['San Francisco', 37.7749, -122.4194, 'CA', '94103', [['Mission District', 37.7599, -122.4148], ['Nob Hill', 37.793, -122.4161]]],
    ['San Diego', 32.7157, -117.1611, 'CA', '92101'],
    ['Los Angeles', 34.0522, -118.2437, 'CA', '90012'],
    ['Portland', 45.5152, -122.6784, 'OR', '97204'],
    ['Austin', 30.2672, -97.7431, 'TX', '78701'],
    ['Chicago', 41.8781, -87.6298, 'IL', '60604'],
    ['New York', 40.7128, -74.006, 'NY', '10007', [['Brooklyn Heights', 40.696, -73.9933]]],
  ],
  CA: [
    ['Montréal', 45.5019, -73.5674, 'QC', 'H3B 2Y5', [['Le Plateau-Mont-Royal', 45.5216, -73.5754]]],
    ['Québec', 46.8131, -71.2075, 'QC', 'G1R 4S9'],
    ['Toronto', 43.6532, -79.3832, 'ON', 'M5H 2N2'],
    ['Vancouver', 49.2827, -123.1207, 'BC', 'V6Z 2H7'],
  ],
  AU: [
    ['Sydney', -33.8688, 151.2093, 'NSW', '2000', [['Surry Hills', -33.8861, 151.2111], ['Newtown', -33.8978, 151.1785]]],
    ['Melbourne', -37.8136, 144.9631, 'VIC', '3000', [['Fitzroy', -37.8011, 144.9789]]],
    ['Brisbane', -27.4705, 153.026, 'QLD', '4000'],
    ['Perth', -31.9523, 115.8613, 'WA', '6000'],
  ],
  NZ: [
    ['Auckland', -36.8485, 174.7633, 'Auckland', '1010', [['Ponsonby', -36.8509, 174.7421]]],
    ['Wellington', -41.2924, 174.7787, 'Wellington', '6011'],
    ['Christchurch', -43.532, 172.6306, 'Canterbury', '8011'],
  ],
  GB: [
    ['London', 51.5072, -0.1276, 'England', 'WC2N 5DS', [['Camden Town', 51.539, -0.1426], ['Shoreditch', 51.5229, -0.0777]]],
    ['Manchester', 53.4808, -2.2426, 'England', 'M2 4NG'],
    ['Bristol', 51.4545, -2.5879, 'England', 'BS1 6EG'],
    ['Edinburgh', 55.9533, -3.1883, 'Scotland', 'EH1 3EG'],
  ],
  FR: [
    ['Paris', 48.8566, 2.3522, 'Île-de-France', '75004', [['Le Marais', 48.8592, 2.3625], ['Montmartre', 48.8867, 2.3431]]],
    ['Lyon', 45.764, 4.8357, 'Auvergne-Rhône-Alpes', '69002'],
    ['Marseille', 43.2965, 5.3698, 'Provence-Alpes-Côte d’Azur', '13001'],
    ['Nantes', 47.2184, -1.5536, 'Pays de la Loire', '44000'],
    ['Bordeaux', 44.8378, -0.5792, 'Nouvelle-Aquitaine', '33000'],
  ],
  IT: [
    ['Milano', 45.4642, 9.19, 'MI', '20122', [['Brera', 45.4719, 9.1874], ['Navigli', 45.4486, 9.1699]]],
    ['Roma', 41.9028, 12.4964, 'RM', '00185', [['Trastevere', 41.8894, 12.4663]]],
    ['Bologna', 44.4949, 11.3426, 'BO', '40124'],
    ['Napoli', 40.8518, 14.2681, 'NA', '80142'],
  ],
  ES: [
    ['Madrid', 40.4168, -3.7038, 'Comunidad de Madrid', '28013', [['Malasaña', 40.4259, -3.7044]]],
    ['Barcelona', 41.3874, 2.1686, 'Cataluña', '08002', [['Gràcia', 41.4036, 2.1564]]],
    ['Sevilla', 37.3891, -5.9845, 'Andalucía', '41003'],
    ['València', 39.4699, -0.3763, 'Comunidad Valenciana', '46002'],
  ],
};

export const towns: Town[] = Object.entries(TOWNS)
  .flatMap(([countryCode, rows]) => rows.map(row => ({ countryCode, row })))
  .map(({ countryCode, row: [name, latitude, longitude, area, postcode, parts = []] }, index) => ({
    number: index + 1,
    countryCode,
    name,
    latitude,
    longitude,
    area,
    postcode,
    districts: parts.map(part => ({ name: part[0], latitude: part[1], longitude: part[2] })),
  }));

const EARTH_RADIUS_KM = 6371;

const radians = (degrees: number) => (degrees * Math.PI) / 180;

export const kilometresBetween = (one: Place, other: Place) => {
  const north = Math.sin(radians(other.latitude - one.latitude) / 2);
  const east = Math.sin(radians(other.longitude - one.longitude) / 2);
  const narrowing = Math.cos(radians(one.latitude)) * Math.cos(radians(other.latitude));
  return 2 * EARTH_RADIUS_KM * Math.asin(Math.sqrt(north ** 2 + narrowing * east ** 2));
};

export const nearestTown = (near: Place) =>
  towns.reduce((best, town) =>
    kilometresBetween(near, town) < kilometresBetween(near, best) ? town : best,
  );
