import type { LocaleTable } from '../LocaleTable';

export const contentPage: LocaleTable = {
  openOffer: 'See more',
  openPost: 'Open the post',
  video: 'Video',
};
