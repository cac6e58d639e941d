/*
 * Canadian French text for a bottom sheet that introduces services, with its title, pitch and
 * dismiss button.
 */
import type { LocaleTable } from '../LocaleTable';

/**
 * The description uses appName twice, so the substitution has to replace each occurrence and not
 * just the first.
 */
export const services: LocaleTable = {
  bottomSheet: {
    title: 'Les services sont là!',
    description:
      'Faites-en plus avec {{appName}}. Du coiffeur au bilan de santé, réglez vos services préférés avec {{appName}}.',
    button: "J'ai compris",
  },
};
