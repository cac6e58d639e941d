/*
 * Italian labels for content links: the offer and post actions, plus the word for video.
 */
import type { LocaleTable } from '../LocaleTable';

export const contentPage: LocaleTable = {
  openOffer: 'Scopri di più',
  openPost: 'Apri il post',
  video: 'Video',
};
