/*
 * Provides two French waitlist messages, one confirming a new sign-up and one for a user who is
 * already on the list.
 */
import type { LocaleTable } from '../LocaleTable';

/**
 * A repeated sign-up has its own wording, which tells the user they are already listed instead of
 * reporting a general failure.
 */
export const crestcard: LocaleTable = {
  optInSuccess: 'C’est fait\u00a0! Vous êtes sur la liste d’attente.',
  duplicateEntry: 'Vous êtes déjà sur la liste d’attente.',
};
