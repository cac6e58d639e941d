/*
 * Holds the English announcement that introduces services, with {{appName}} used both as a name
 * and as a verb.
 */
import type { LocaleTable } from '../LocaleTable';

export const services: LocaleTable = {
  bottomSheet: {
    title: 'Services are here!',
    description:
      'Do more with {{appName}}. From haircuts to health checks, {{appName}} it for the services you love.',
    button: 'OK, got it',
  },
};
