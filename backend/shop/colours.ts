import type { Wording } from './wording';

interface Colourway {
  /** Reads after any noun, whatever its gender. */
  name: Wording;
  main: string;
  /** Trimmings. */
  accent: string;
  /** What goods of this colour are photographed against. */
  backdrop: string;
}

const way = (main: string, accent: string, backdrop: string, ...name: Wording): Colourway => ({
  name,
  main,
  accent,
  backdrop,
});

export const COLOURS = {
  terracotta: way(
    '#cf6a45',
    '#f3d3a6',
    '#f7e6d8',
    'Terracotta',
    'Terracotta',
    'Terracotta',
    'Terracota',
  ),
  navy: way('#2b4270', '#e9b457', '#e1e9f3', 'Navy', 'Marine', 'Blu notte', 'Azul marino'),
  blush: way('#eba3a3', '#9c3f4e', '#fbeae6', 'Blush', 'Rose poudré', 'Rosa cipria', 'Rosa palo'),
  forest: way(
    '#2c6450',
    '#e6c68a',
    '#e4ede2',
    'Forest',
    'Vert sapin',
    'Verde bosco',
    'Verde bosque',
  ),
  mustard: way('#e7ac35', '#34495e', '#fbf0d6', 'Mustard', 'Moutarde', 'Senape', 'Mostaza'),
  sky: way('#7eb2dc', '#f7e3bd', '#e6f1f8', 'Sky', 'Bleu ciel', 'Azzurro', 'Celeste'),
  cherry: way('#c5303f', '#f8d9c9', '#f9e4e0', 'Cherry', 'Cerise', 'Ciliegia', 'Cereza'),
  cream: way('#f5ead6', '#c27a48', '#b3cbc6', 'Cream', 'Crème', 'Panna', 'Crema'),
  sage: way('#93b198', '#f6ecd6', '#eef1e4', 'Sage', 'Sauge', 'Salvia', 'Salvia'),
  charcoal: way(
    '#3a3e48',
    '#e58a5a',
    '#fbe3cf',
    'Charcoal',
    'Anthracite',
    'Antracite',
    'Antracita',
  ),
  lilac: way('#ae98d6', '#fbe7a8', '#f0eaf8', 'Lilac', 'Lilas', 'Lilla', 'Lila'),
  camel: way('#bd8650', '#4d3423', '#f4eadc', 'Camel', 'Camel', 'Cammello', 'Camel'),
  teal: way('#1f8a8c', '#f7c59f', '#dff0ee', 'Teal', 'Bleu canard', 'Ottanio', 'Verde azulado'),
};

export type Colour = keyof typeof COLOURS;

export const COLOUR_KEYS = Object.keys(COLOURS) as Colour[];
