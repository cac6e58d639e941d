/*
 * Text for a notification list, with its empty state, paging and retry labels, and compact ages
 * such as 5m or 3d.
 */
import type { LocaleTable } from '../LocaleTable';

/**
 * The caller picks the unit and works out the number before choosing an age string. No month entry
 * exists, so m stands for minutes alone, and an age of two months has to be given in weeks, for
 * example 8w.
 */
export const inbox: LocaleTable = {
  notifications: {
    noMessage: {
      title: 'No messages',
      subtitle: 'Check back here for deals, announcements, and updates on your orders.',
    },
    loadMore: 'Load More',
    tryAgain: 'Try again',
  },
  age: {
    minutes: '{{number}}m',
    hours: '{{number}}h',
    days: '{{number}}d',
    weeks: '{{number}}w',
    years: '{{number}}y',
  },
};
