import { BUILDER_LOCALES } from '#/core/constants/locales';
import { setCurrentLocale } from '#/core/requests/context';

const LAST_LOCALE = new RegExp(`.*/(${BUILDER_LOCALES.join('|')})`);

let isPreview = false;

/** Whether the blocks are drawn in the editor. Running in a browser doesn't tell: the app does too. */
export const isEditorPreview = () => isPreview;

/** The editor's dropdowns list what the locale of the edited page has. */
export const enterEditorPreview = () => {
  const path = (globalThis as { location?: { pathname?: string } }).location?.pathname;
  if (isPreview || !path) return;
  isPreview = true;
  setCurrentLocale(LAST_LOCALE.exec(path)?.[1] ?? '');
};
