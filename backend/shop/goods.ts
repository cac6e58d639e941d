import type { Colour } from './colours';
import type { Wording } from './wording';

export const MATERIALS = {
  linen: ['Linen', 'Lin', 'Lino', 'Lino'],
  silk: ['Silk', 'Soie', 'Seta', 'Seda'],
  cotton: ['Cotton', 'Coton', 'Cotone', 'Algodón'],
  wool: ['Wool', 'Laine', 'Lana', 'Lana'],
  leather: ['Leather', 'Cuir', 'Pelle', 'Piel'],
  nylon: ['Recycled nylon', 'Nylon recyclé', 'Nylon riciclato', 'Nailon reciclado'],
  metal: ['Metal', 'Métal', 'Metallo', 'Metal'],
  wood: ['Wood', 'Bois', 'Legno', 'Madera'],
  ceramic: ['Ceramic', 'Céramique', 'Ceramica', 'Cerámica'],
} satisfies Record<string, Wording>;

const SIZES = {
  clothes: ['XS', 'S', 'M', 'L', 'XL'],
  shoes: ['37', '38', '39', '40', '41', '42', '43'],
};

export const SIZE_ORDER = Object.values(SIZES).flat();

interface Goods {
  name: Wording;
  /** A usual price, in whole units. */
  price: number;
  material?: keyof typeof MATERIALS;
  sizes?: string[];
  /** Where not every colour would be believable. */
  colours?: Colour[];
  /** The colour is the packaging's, and nobody chooses by it. */
  isPackaged?: boolean;
}

const of =
  (traits: Partial<Goods>) =>
  (price: number, material: Goods['material'] | null, ...name: Wording): Goods => ({
    ...traits,
    name,
    price,
    material: material ?? undefined,
  });

const thing = of({});
const clothes = of({ sizes: SIZES.clothes });
const shoes = of({ sizes: SIZES.shoes });
const packaged = of({ isPackaged: true });
const makeUp = of({ colours: ['cherry', 'blush', 'terracotta', 'lilac'] });
const plush = of({ colours: ['blush', 'sky', 'camel', 'sage', 'lilac'] });
const gadget = of({ colours: ['navy', 'charcoal', 'sky', 'blush', 'sage'] });
const denim = of({ sizes: SIZES.clothes, colours: ['navy', 'sky', 'charcoal', 'cream'] });
const boots = of({ sizes: SIZES.shoes, colours: ['camel', 'charcoal', 'terracotta', 'forest'] });

/** Every kind of thing that the stores sell. Each has a drawing of the same name. */
export const GOODS = {
  midiDress: clothes(129, 'linen', 'Midi dress', 'Robe mi-longue', 'Abito midi', 'Vestido midi'),
  slipDress: clothes(
    159,
    'silk',
    'Slip dress',
    'Robe nuisette',
    'Abito sottoveste',
    'Vestido lencero',
  ),
  sunDress: clothes(
    79,
    'cotton',
    'Polka-dot dress',
    'Robe à pois',
    'Abito a pois',
    'Vestido de lunares',
  ),
  skirt: clothes(
    69,
    'linen',
    'Pleated skirt',
    'Jupe plissée',
    'Gonna plissettata',
    'Falda plisada',
  ),
  tee: clothes(
    32,
    'cotton',
    'Striped T-shirt',
    'T-shirt rayé',
    'T-shirt a righe',
    'Camiseta de rayas',
  ),
  shirt: clothes(69, 'cotton', 'Oxford shirt', 'Chemise oxford', 'Camicia oxford', 'Camisa oxford'),
  jumper: clothes(
    99,
    'wool',
    'Merino knit',
    'Pull en mérinos',
    'Maglione in merino',
    'Jersey de merino',
  ),
  hoodie: clothes(
    75,
    'cotton',
    'Hoodie',
    'Sweat à capuche',
    'Felpa con cappuccio',
    'Sudadera con capucha',
  ),
  jacket: clothes(
    189,
    'nylon',
    'Quilted jacket',
    'Veste matelassée',
    'Giacca trapuntata',
    'Chaqueta acolchada',
  ),
  coat: clothes(
    249,
    'wool',
    'Belted coat',
    'Manteau ceinturé',
    'Cappotto con cintura',
    'Abrigo con cinturón',
  ),
  jeans: denim(95, 'cotton', 'Straight jeans', 'Jean droit', 'Jeans dritti', 'Vaqueros rectos'),
  swimsuit: clothes(85, 'nylon', 'Swimsuit', 'Maillot de bain', 'Costume intero', 'Bañador'),
  runners: shoes(
    139,
    'nylon',
    'Running shoes',
    'Chaussures de course',
    'Scarpe da corsa',
    'Zapatillas de correr',
  ),
  highTops: shoes(
    85,
    'cotton',
    'High-top sneakers',
    'Baskets montantes',
    'Sneakers alte',
    'Zapatillas altas',
  ),
  boots: boots(179, 'leather', 'Ankle boots', 'Bottines', 'Stivaletti', 'Botines'),
  heels: shoes(145, 'leather', 'Heeled shoes', 'Escarpins', 'Décolleté', 'Zapatos de tacón'),
  handbag: thing(195, 'leather', 'Top-handle bag', 'Sac à main', 'Borsa a mano', 'Bolso de mano'),
  tote: thing(59, 'cotton', 'Tote bag', 'Sac cabas', 'Borsa shopper', 'Bolso tote'),
  backpack: thing(89, 'nylon', 'Backpack', 'Sac à dos', 'Zaino', 'Mochila'),
  suitcase: thing(
    229,
    null,
    'Cabin suitcase',
    'Valise cabine',
    'Trolley da cabina',
    'Maleta de cabina',
  ),
  watch: thing(219, 'leather', 'Watch', 'Montre', 'Orologio', 'Reloj'),
  sunglasses: thing(
    110,
    null,
    'Sunglasses',
    'Lunettes de soleil',
    'Occhiali da sole',
    'Gafas de sol',
  ),
  hat: thing(
    55,
    'wool',
    'Felt hat',
    'Chapeau en feutre',
    'Cappello in feltro',
    'Sombrero de fieltro',
  ),
  ring: thing(
    165,
    'metal',
    'Gemstone ring',
    'Bague à pierre',
    'Anello con pietra',
    'Anillo con piedra',
  ),
  earrings: thing(
    75,
    'metal',
    'Drop earrings',
    'Boucles d’oreilles',
    'Orecchini pendenti',
    'Pendientes de gota',
  ),
  sofa: thing(
    990,
    'linen',
    'Two-seater sofa',
    'Canapé deux places',
    'Divano a due posti',
    'Sofá de dos plazas',
  ),
  armchair: thing(449, 'wool', 'Armchair', 'Fauteuil', 'Poltrona', 'Butaca'),
  sideboard: thing(529, 'wood', 'Sideboard', 'Buffet', 'Credenza', 'Aparador'),
  tableLamp: thing(
    95,
    'ceramic',
    'Table lamp',
    'Lampe à poser',
    'Lampada da tavolo',
    'Lámpara de mesa',
  ),
  floorLamp: thing(169, 'wood', 'Floor lamp', 'Lampadaire', 'Lampada da terra', 'Lámpara de pie'),
  vase: thing(45, 'ceramic', 'Stoneware vase', 'Vase en grès', 'Vaso in gres', 'Jarrón de gres'),
  cushion: thing(39, 'linen', 'Cushion', 'Coussin', 'Cuscino', 'Cojín'),
  bedding: thing(149, 'linen', 'Bedding set', 'Parure de lit', 'Completo letto', 'Juego de cama'),
  candle: packaged(
    34,
    null,
    'Scented candle',
    'Bougie parfumée',
    'Candela profumata',
    'Vela aromática',
  ),
  kettle: thing(79, 'metal', 'Stovetop kettle', 'Bouilloire', 'Bollitore', 'Hervidor'),
  casserole: thing(
    159,
    'metal',
    'Cast-iron pot',
    'Cocotte en fonte',
    'Casseruola in ghisa',
    'Cazuela de hierro',
  ),
  mug: thing(18, 'ceramic', 'Glazed mug', 'Tasse émaillée', 'Tazza smaltata', 'Taza esmaltada'),
  plant: thing(49, 'ceramic', 'Potted fig', 'Figuier en pot', 'Ficus in vaso', 'Ficus en maceta'),
  cactus: thing(
    27,
    'ceramic',
    'Potted cactus',
    'Cactus en pot',
    'Cactus in vaso',
    'Cactus en maceta',
  ),
  wateringCan: thing(36, 'metal', 'Watering can', 'Arrosoir', 'Annaffiatoio', 'Regadera'),
  headphones: thing(
    199,
    null,
    'Wireless headphones',
    'Casque sans fil',
    'Cuffie senza fili',
    'Auriculares inalámbricos',
  ),
  speaker: thing(
    129,
    null,
    'Portable speaker',
    'Enceinte portable',
    'Cassa portatile',
    'Altavoz portátil',
  ),
  camera: thing(
    549,
    'metal',
    'Compact camera',
    'Appareil photo compact',
    'Fotocamera compatta',
    'Cámara compacta',
  ),
  laptop: gadget(
    899,
    'metal',
    'Laptop',
    'Ordinateur portable',
    'Computer portatile',
    'Ordenador portátil',
  ),
  controller: thing(
    65,
    null,
    'Game controller',
    'Manette de jeu',
    'Controller di gioco',
    'Mando de juego',
  ),
  serum: packaged(46, null, 'Face serum', 'Sérum visage', 'Siero viso', 'Sérum facial'),
  cream: packaged(38, null, 'Day cream', 'Crème de jour', 'Crema giorno', 'Crema de día'),
  shampoo: packaged(24, null, 'Shampoo', 'Shampoing', 'Shampoo', 'Champú'),
  perfume: packaged(98, null, 'Eau de parfum', 'Eau de parfum', 'Eau de parfum', 'Eau de parfum'),
  lipstick: makeUp(
    27,
    null,
    'Satin lipstick',
    'Rouge à lèvres satiné',
    'Rossetto satinato',
    'Pintalabios satinado',
  ),
  polish: thing(14, null, 'Nail polish', 'Vernis à ongles', 'Smalto', 'Esmalte de uñas'),
  bike: thing(649, 'metal', 'City bike', 'Vélo de ville', 'Bici da città', 'Bicicleta urbana'),
  helmet: thing(69, null, 'Bike helmet', 'Casque de vélo', 'Casco da bici', 'Casco de bici'),
  bottle: thing(29, 'metal', 'Water bottle', 'Gourde', 'Borraccia', 'Botella térmica'),
  tent: thing(
    279,
    'nylon',
    'Two-person tent',
    'Tente deux places',
    'Tenda a due posti',
    'Tienda para dos',
  ),
  kettlebell: thing(45, 'metal', 'Kettlebell', 'Kettlebell', 'Kettlebell', 'Pesa rusa'),
  train: thing(42, 'wood', 'Wooden train', 'Train en bois', 'Trenino di legno', 'Tren de madera'),
  rabbit: plush(
    29,
    'cotton',
    'Soft rabbit',
    'Lapin en peluche',
    'Coniglio di peluche',
    'Conejo de peluche',
  ),
  stacker: packaged(
    24,
    'wood',
    'Stacking rings',
    'Anneaux à empiler',
    'Anelli impilabili',
    'Aros apilables',
  ),
  books: packaged(
    35,
    null,
    'Storybook set',
    'Coffret de contes',
    'Cofanetto di fiabe',
    'Colección de cuentos',
  ),
  petBed: thing(79, 'wool', 'Cat bed', 'Panier pour chat', 'Cuccia per gatti', 'Cama para gatos'),
  petBowl: thing(
    22,
    'ceramic',
    'Dog bowl',
    'Gamelle pour chien',
    'Ciotola per cani',
    'Comedero para perros',
  ),
  coffee: packaged(19, null, 'Coffee beans', 'Café en grains', 'Caffè in grani', 'Café en grano'),
  oil: packaged(23, null, 'Olive oil', 'Huile d’olive', 'Olio d’oliva', 'Aceite de oliva'),
  fruit: packaged(32, null, 'Fruit bowl', 'Coupe de fruits', 'Coppa di frutta', 'Frutero surtido'),
  gift: packaged(60, null, 'Gift box', 'Coffret cadeau', 'Confezione regalo', 'Caja de regalo'),
};

export type Kind = keyof typeof GOODS;
