import type { LocaleTable } from '../LocaleTable';

export const contentPage: LocaleTable = {
  openOffer: 'Ver más',
  openPost: 'Abrir la publicación',
  video: 'Vídeo',
};
