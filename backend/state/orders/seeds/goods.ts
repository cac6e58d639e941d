import type { Store } from '../../../shop/stores';
import type { Consumer } from '../../consumers';
import type { Order } from '../ledger';

const LANGUAGES = ['en', 'fr', 'it', 'es'];

/** How many, and the name in each language. */
type Goods = [quantity: number, ...names: string[]];

const GIFT_CARD: Goods = [1, 'Gift card', 'Carte cadeau', 'Carta regalo', 'Tarjeta regalo'];

/** By a shop's first category. */
const GOODS: Record<string, Goods[]> = {
  women: [
    [
      1,
      'Linen wrap skirt',
      'Jupe portefeuille en lin',
      'Gonna a portafoglio in lino',
      'Falda cruzada de lino',
    ],
    [2, 'Ribbed top', 'Haut côtelé', 'Top a coste', 'Top de canalé'],
  ],
  dresses: [[1, 'Midi dress', 'Robe mi-longue', 'Abito midi', 'Vestido midi']],
  men: [
    [2, 'Oxford shirt', 'Chemise oxford', 'Camicia oxford', 'Camisa oxford'],
    [1, 'Leather belt', 'Ceinture en cuir', 'Cintura in pelle', 'Cinturón de piel'],
  ],
  shoes: [[1, 'Running shoes', 'Chaussures de course', 'Scarpe da corsa', 'Zapatillas de correr']],
  home: [
    [1, 'Floor lamp', 'Lampadaire', 'Lampada da terra', 'Lámpara de pie'],
    [1, 'Wool throw', 'Plaid en laine', 'Plaid di lana', 'Manta de lana'],
  ],
  beauty: [
    [1, 'Face serum', 'Sérum visage', 'Siero viso', 'Sérum facial'],
    [3, 'Hand cream', 'Crème pour les mains', 'Crema mani', 'Crema de manos'],
  ],
  tech: [
    [1, 'Wireless speaker set', 'Enceintes sans fil', 'Casse senza fili', 'Altavoces inalámbricos'],
  ],
  sport: [
    [1, 'Touring kit', 'Équipement de randonnée', 'Kit da escursione', 'Equipo de travesía'],
    [2, 'Water bottle', 'Gourde', 'Borraccia', 'Cantimplora'],
  ],
  kids: [
    [1, 'Wooden train', 'Train en bois', 'Trenino di legno', 'Tren de madera'],
    [2, 'Picture book', 'Album illustré', 'Libro illustrato', 'Libro ilustrado'],
  ],
};

export const itemsOf = (
  { preferredLocale }: Consumer,
  store: Store,
  hasGiftCard = false,
): Order['items'] => {
  const language = Math.max(LANGUAGES.indexOf(preferredLocale.slice(0, 2)), 0);
  const goods = [...(GOODS[store.categories[0]] ?? []), ...(hasGiftCard ? [GIFT_CARD] : [])];
  return goods.map(([quantity, ...names], index) => ({
    id: index + 1,
    name: names[language],
    quantity,
  }));
};
