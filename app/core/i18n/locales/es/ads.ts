import type { LocaleTable } from '../LocaleTable';

export const ads: LocaleTable = {
  advertisement: 'Publicidad',
  mute: 'Silenciar',
  unmute: 'Activar el sonido',
  shoppingBag: 'Ver estos productos',
  daysLeft: '{{days}}d',
};
