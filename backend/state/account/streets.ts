/** One street of the maps service, with the parts that it names for a place there. */
export interface Street {
  name: string;
  town: string;
  postcode: string;
  /** State, province or region: its code, then its name. */
  area: [short: string, long: string];
  /** The suburb in New Zealand, the county in Britain. */
  district?: string;
}

type Town = [
  town: string,
  area: Street['area'],
  streets: [name: string, postcode: string, district?: string][],
];

const country = (name: string, towns: Town[]) => ({
  name,
  streets: towns.flatMap(([town, area, streets]) =>
    streets.map(([street, postcode, district]): Street => ({
      name: street,
      town,
      postcode,
      area,
      district,
    })),
  ),
});

export const STREETS: Partial<Record<string, ReturnType<typeof country>>> = {
  AU: country('Australia', [
    [
      'Sydney',
      ['NSW', 'New South Wales'],
      [
        ['Harbour Street', '2000'],
        ['Wattlebird Lane', '2010'],
      ],
    ],
    [
      'Fitzroy',
      ['VIC', 'Victoria'],
      [
        ['Banksia Road', '3065'],
        ['Hartwell Street', '3065'],
      ],
    ],
    [
      'Paddington',
      ['QLD', 'Queensland'],
      [
        ['Jacaranda Terrace', '4064'],
        ['Station Road', '4064'],
      ],
    ],
    ['Fremantle', ['WA', 'Western Australia'], [['Pelican Parade', '6160']]],
  ]),
  NZ: country('New Zealand', [
    [
      'Auckland',
      ['Auckland', 'Auckland'],
      [
        ['Ferry Road', '1010', 'Auckland Central'],
        ['Kowhai Street', '1011', 'Ponsonby'],
        ['Harbour View Road', '1022', 'Point Chevalier'],
      ],
    ],
    [
      'Wellington',
      ['Wellington', 'Wellington'],
      [
        ['Tui Terrace', '6011', 'Te Aro'],
        ['Fernbank Street', '6012', 'Kelburn'],
      ],
    ],
    ['Christchurch', ['Canterbury', 'Canterbury'], [['Rimu Avenue', '8041', 'Riccarton']]],
  ]),
  US: country('USA', [
    [
      'San Francisco',
      ['CA', 'California'],
      [
        ['Pine Street', '94104'],
        ['Harbor View Drive', '94123'],
      ],
    ],
    [
      'Brooklyn',
      ['NY', 'New York'],
      [
        ['Maple Street', '11225'],
        ['Larkspur Avenue', '11215'],
      ],
    ],
    [
      'Austin',
      ['TX', 'Texas'],
      [
        ['Pinecrest Road', '78757'],
        ['Mockingbird Lane', '78745'],
      ],
    ],
    ['Chicago', ['IL', 'Illinois'], [['Maplewood Avenue', '60647']]],
    ['Portland', ['OR', 'Oregon'], [['Main Street', '97204']]],
  ]),
  CA: country('Canada', [
    [
      'Montréal',
      ['QC', 'Québec'],
      [
        ['Rue du Parc', 'H2X 1Y6'],
        ['Avenue des Érables', 'H2K 3V4'],
      ],
    ],
    ['Québec', ['QC', 'Québec'], [['Rue des Tisserands', 'G1K 3A9']]],
    [
      'Toronto',
      ['ON', 'Ontario'],
      [
        ['Maple Grove Avenue', 'M6K 2B4'],
        ['Parkhill Road', 'M6C 3N1'],
      ],
    ],
    ['Vancouver', ['BC', 'British Columbia'], [['Cedar Crescent', 'V6J 2R2']]],
  ]),
  GB: country('UK', [
    [
      'London',
      ['England', 'England'],
      [
        ['Mill Lane', 'N1 9GU', 'Greater London'],
        ['Chandlers Mews', 'E14 8LA', 'Greater London'],
      ],
    ],
    ['Canterbury', ['England', 'England'], [['Orchard Close', 'CT2 8AP', 'Kent']]],
    [
      'Manchester',
      ['England', 'England'],
      [
        ['Millbrook Road', 'M20 6RD', 'Greater Manchester'],
        ['High Street', 'M4 1HQ', 'Greater Manchester'],
      ],
    ],
    ['Edinburgh', ['Scotland', 'Scotland'], [['Thistle Row', 'EH3 6QG']]],
  ]),
  FR: country('France', [
    [
      'Paris',
      ['IDF', 'Île-de-France'],
      [
        ['Rue des Lilas', '75011'],
        ['Boulevard des Tanneurs', '75013'],
      ],
    ],
    [
      'Lyon',
      ['ARA', 'Auvergne-Rhône-Alpes'],
      [
        ['Rue des Tisserands', '69004'],
        ['Quai des Mariniers', '69002'],
      ],
    ],
    ['Nantes', ['PDL', 'Pays de la Loire'], [['Allée des Tilleuls', '44000']]],
    ['Bordeaux', ['NAQ', 'Nouvelle-Aquitaine'], [['Avenue du Vieux Moulin', '33000']]],
  ]),
  IT: country('Italia', [
    [
      'Milano',
      ['Lombardia', 'Lombardia'],
      [
        ['Via dei Tigli', '20121'],
        ['Corso dei Tessitori', '20123'],
      ],
    ],
    [
      'Roma',
      ['Lazio', 'Lazio'],
      [
        ['Via delle Rondini', '00169'],
        ['Piazza dei Gelsomini', '00172'],
      ],
    ],
    ['Bologna', ['Emilia-Romagna', 'Emilia-Romagna'], [['Via del Mulino', '40126']]],
    ['Napoli', ['Campania', 'Campania'], [['Vicolo dei Limoni', '80132']]],
  ]),
  ES: country('España', [
    [
      'Madrid',
      ['MD', 'Comunidad de Madrid'],
      [
        ['Calle del Olmo', '28012'],
        ['Paseo de los Almendros', '28005'],
      ],
    ],
    ['Barcelona', ['CT', 'Catalunya'], [['Carrer dels Teixidors', '08003']]],
    [
      'Sevilla',
      ['AN', 'Andalucía'],
      [
        ['Calle de los Naranjos', '41004'],
        ['Plaza del Azahar', '41003'],
      ],
    ],
    ['València', ['VC', 'Comunitat Valenciana'], [['Avenida del Faro', '46011']]],
  ]),
};
