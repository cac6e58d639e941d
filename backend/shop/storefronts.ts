import type { Collection } from './collections';
import type { Kind } from './goods';
import { productsOfStore } from './products';
import { stores, type Store } from './stores';
import type { Wording } from './wording';

type Shelf = [slug: string, goods: Kind[], ...wording: Wording];

interface Seed {
  name: string;
  description: Wording;
  shelves: Shelf[];
  /** The headlines of the store's own banners. */
  ads: Wording[];
}

const SEEDS: Seed[] = [
  {
    name: 'Stride Yard',
    description: [
      'Trainers for road, track and town, tested by our own running club every Saturday.',
      'Des baskets pour la route, la piste et la ville, testées chaque samedi par notre club.',
      'Sneaker per strada, pista e città, provate ogni sabato dal nostro club di corsa.',
      'Zapatillas para asfalto, pista y ciudad, probadas cada sábado por nuestro club.',
    ],
    shelves: [
      ['lace-up', ['runners', 'highTops'], 'Lace up', 'À vos lacets', 'Pronti, via', 'A correr'],
      [
        'kit',
        ['bottle', 'backpack'],
        'Race day kit',
        'Jour de course',
        'Giorno di gara',
        'Día de carrera',
      ],
    ],
    ads: [
      [
        'Thirty days\nto try them',
        'Trente jours\npour les essayer',
        'Trenta giorni\nper provarle',
        'Treinta días\npara probarlas',
      ],
      [
        'New colours\nare in',
        'Nouveaux\ncoloris',
        'Nuovi colori\nin arrivo',
        'Llegan nuevos\ncolores',
      ],
    ],
  },
  {
    name: 'Glow Counter',
    description: [
      'Short ingredient lists, jars you can refill, and a routine that takes ten minutes.',
      'Peu d’ingrédients, des pots rechargeables et un rituel qui tient en dix minutes.',
      'Pochi ingredienti, vasetti ricaricabili e una routine da dieci minuti.',
      'Pocos ingredientes, tarros recargables y una rutina de diez minutos.',
    ],
    shelves: [
      [
        'morning',
        ['serum', 'cream'],
        'Morning routine',
        'Rituel du matin',
        'Routine del mattino',
        'Rutina de mañana',
      ],
      [
        'evening',
        ['lipstick', 'perfume'],
        'Finishing touches',
        'La touche finale',
        'Il tocco finale',
        'El toque final',
      ],
    ],
    ads: [
      [
        'Three samples\nwith each order',
        'Trois échantillons\npar commande',
        'Tre campioni\nper ogni ordine',
        'Tres muestras\ncon cada pedido',
      ],
    ],
  },
  {
    name: 'Copper Kettle Co',
    description: [
      'Pots, kettles and coffee things made to be used every day and handed down.',
      'Cocottes, bouilloires et cafetières, faites pour servir chaque jour et se transmettre.',
      'Pentole, bollitori e caffettiere da usare ogni giorno e da tramandare.',
      'Cazuelas, hervidores y cafeteras para usar a diario y dejar en herencia.',
    ],
    shelves: [
      [
        'stove',
        ['casserole', 'kettle'],
        'On the stove',
        'Sur le feu',
        'Sui fornelli',
        'En los fogones',
      ],
      [
        'coffee',
        ['coffee', 'mug'],
        'Coffee break',
        'Pause café',
        'Pausa caffè',
        'La hora del café',
      ],
    ],
    ads: [
      ['Cook\nsomething slow', 'Laissez\nmijoter', 'Cucina\ncon calma', 'Cocina\na fuego lento'],
    ],
  },
  {
    name: 'Ivory Lane',
    description: [
      'Dresses for weddings, long dinners and every invitation that says “dress up”.',
      'Des robes pour les mariages, les longs dîners et toutes les grandes occasions.',
      'Abiti per matrimoni, lunghe cene e tutte le grandi occasioni.',
      'Vestidos para bodas, cenas largas y todas las grandes ocasiones.',
    ],
    shelves: [
      [
        'guest',
        ['slipDress', 'midiDress', 'sunDress'],
        'Wedding guest',
        'Invitée au mariage',
        'Invitata a nozze',
        'Invitada de boda',
      ],
      [
        'with-it',
        ['heels', 'earrings'],
        'Wear it with',
        'À porter avec',
        'Da abbinare',
        'Para combinar',
      ],
    ],
    ads: [],
  },
  {
    name: 'Loop Cycles',
    description: [
      'City bikes built to your height, with the first year’s servicing on us.',
      'Des vélos de ville montés à votre taille, avec un an d’entretien offert.',
      'Bici da città montate su misura, con un anno di manutenzione in omaggio.',
      'Bicis urbanas montadas a tu medida, con un año de revisiones gratis.',
    ],
    shelves: [
      [
        'ride',
        ['bike', 'helmet'],
        'Ride to work',
        'Au travail à vélo',
        'Al lavoro in bici',
        'Al trabajo en bici',
      ],
      [
        'tour',
        ['bottle', 'backpack'],
        'The long way home',
        'Le grand tour',
        'Il giro lungo',
        'El camino largo',
      ],
    ],
    ads: [
      [
        'Ready to ride\non delivery',
        'Livré prêt\nà rouler',
        'Arriva pronta\nper partire',
        'Llega lista\npara rodar',
      ],
    ],
  },
  {
    name: 'Velvet Row',
    description: [
      'Bags and shoes cut from one hide, in colours that we dye ourselves.',
      'Des sacs et des souliers taillés dans un même cuir, teint dans notre atelier.',
      'Borse e scarpe tagliate da un’unica pelle, in colori tinti da noi.',
      'Bolsos y zapatos de una sola piel, en colores que teñimos nosotros.',
    ],
    shelves: [
      [
        'bags',
        ['handbag', 'tote'],
        'Signature bags',
        'Nos sacs phares',
        'Le borse iconiche',
        'Bolsos icónicos',
      ],
      [
        'extras',
        ['heels', 'sunglasses'],
        'Head to toe',
        'De la tête aux pieds',
        'Da capo a piedi',
        'De pies a cabeza',
      ],
    ],
    ads: [
      [
        'Your initials,\non the house',
        'Vos initiales,\noffertes',
        'Le tue iniziali\nin omaggio',
        'Tus iniciales,\nde regalo',
      ],
    ],
  },
];

const FIRST_COLLECTION_ID = 6000;

export interface Storefront extends Pick<Seed, 'description' | 'ads'> {
  store: Store;
  /** Its children are the storefront's collections. */
  parent: Collection;
}

const toStorefront = ({ name, shelves, ...seed }: Seed, index: number): Storefront => {
  const store = stores.find(held => held.name === name);
  if (!store) throw new Error(`No store is named ${name}`);
  const parent: Collection = {
    id: FIRST_COLLECTION_ID + 10 * index,
    slug: `${store.slug}-storefront`,
    wording: [name, name, name, name],
    setting: store.setting,
    goods: store.goods,
    source: 'curated',
    products: productsOfStore(store),
    children: [],
  };
  const children = shelves.map(([slug, goods, ...wording], place) => ({
    ...parent,
    id: parent.id + place + 1,
    slug: `${store.slug}-${slug}`,
    wording,
    goods,
    products: parent.products.filter(({ kind }) => goods.includes(kind)),
  }));
  return { ...seed, store, parent: { ...parent, children } };
};

/** These shops have a page of their own in the app. */
export const storefronts = SEEDS.map(toStorefront);

export const storefrontCollections = storefronts.flatMap(({ parent }) => [
  parent,
  ...parent.children,
]);
