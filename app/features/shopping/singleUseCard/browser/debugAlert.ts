import { environment } from '#/core/config/environment';
import { showAlert } from '#/platform/system/alert';

export const debugAlert = (text: string) => {
  // oxlint-disable-next-line no-console -- the debug flag asks for it
  if (environment.isDev) console.warn(text);
  else showAlert(text);
};
