/*
 * Holds three French Canadian labels: see more, open the post, video.
 */
import type { LocaleTable } from '../LocaleTable';

export const contentPage: LocaleTable = {
  openOffer: 'En voir plus',
  openPost: 'Ouvrir la publication',
  video: 'Vidéo',
};
