import type { Store } from './stores';
import { inLanguage, type Wording } from './wording';

const FASHION: Wording = [
  'Easy pieces in good fabrics, made in small runs and meant to be worn for years.',
  'Des pièces faciles à porter, dans de belles matières, faites en petites séries pour durer.',
  'Capi facili da indossare, in bei tessuti, prodotti in piccole serie per durare.',
  'Prendas fáciles de llevar, con buenos tejidos y en series cortas, hechas para durar.',
];
const CRAFT: Wording = [
  'Finished by hand in our own workshop, and mended there whenever you need.',
  'Finis à la main dans notre atelier, où nous les réparons aussi.',
  'Rifiniti a mano nel nostro laboratorio, dove li ripariamo anche.',
  'Acabados a mano en nuestro taller, donde también los reparamos.',
];
const ACTIVE: Wording = [
  'Light, sturdy gear that we have tried out ourselves, in every weather.',
  'Du matériel léger et solide, testé par nos soins et par tous les temps.',
  'Attrezzatura leggera e robusta, provata da noi con ogni tempo.',
  'Equipo ligero y resistente, probado por nosotros haga el tiempo que haga.',
];

/** By a store's own trade. */
const DESCRIPTIONS: Record<string, Wording> = {
  women: FASHION,
  dresses: FASHION,
  men: FASHION,
  shoes: CRAFT,
  bags: CRAFT,
  jewellery: CRAFT,
  sport: ACTIVE,
  travel: ACTIVE,
  home: [
    'Warm colours and honest materials for the rooms you live in most.',
    'Des couleurs chaudes et de vraies matières pour les pièces où l’on vit.',
    'Colori caldi e materiali autentici per le stanze che vivi di più.',
    'Colores cálidos y materiales nobles para los espacios que más vives.',
  ],
  beauty: [
    'Short lists of ingredients, gentle formulas and bottles that you can refill.',
    'Peu d’ingrédients, des formules douces et des flacons rechargeables.',
    'Pochi ingredienti, formule delicate e flaconi ricaricabili.',
    'Pocos ingredientes, fórmulas suaves y envases recargables.',
  ],
  tech: [
    'Well-made devices for work and play, each with a two-year warranty.',
    'Des appareils bien conçus pour travailler et jouer, garantis deux ans.',
    'Dispositivi ben fatti per lavoro e svago, con due anni di garanzia.',
    'Aparatos bien hechos para trabajar y jugar, con dos años de garantía.',
  ],
  kids: [
    'Toys and stories that are loved to bits, and then handed down.',
    'Des jouets et des histoires qu’on adore, puis qu’on transmet.',
    'Giochi e storie da amare e poi tramandare.',
    'Juguetes y cuentos que se adoran y luego se heredan.',
  ],
  garden: [
    'Plants raised in our own greenhouse, potted and brought to your door.',
    'Des plantes élevées dans notre serre, mises en pot et livrées chez vous.',
    'Piante cresciute nella nostra serra, invasate e consegnate a casa.',
    'Plantas de nuestro invernadero, en su maceta y hasta tu puerta.',
  ],
  pets: [
    'Comfortable things for the animals who run the house.',
    'Tout le confort pour les animaux qui règnent sur la maison.',
    'Ogni comodità per gli animali che comandano in casa.',
    'Toda la comodidad para los animales que mandan en casa.',
  ],
  food: [
    'Good things in season, from growers we know by name.',
    'De bons produits de saison, de producteurs que nous connaissons.',
    'Cose buone di stagione, da produttori che conosciamo per nome.',
    'Buen producto de temporada, de productores que conocemos.',
  ],
  services: [
    'Walk in or book ahead, and leave feeling like new.',
    'Avec ou sans rendez-vous, repartez comme neuf.',
    'Con o senza appuntamento, esci come nuovo.',
    'Con o sin cita, saldrás como nuevo.',
  ],
};

export const describeStore = ({ categories }: Store, locale: string) =>
  inLanguage(DESCRIPTIONS[categories[0]], locale);

export const describeCategory = (name: string, locale: string) =>
  inLanguage(
    [
      `${name}: find the stores you love, and spread the cost.`,
      `${name} : retrouvez vos magasins préférés et payez en plusieurs fois.`,
      `${name}: trova i negozi che ami e paga in 3 rate.`,
      `${name}: encuentra tus tiendas favoritas y paga a plazos.`,
    ],
    locale,
  );
