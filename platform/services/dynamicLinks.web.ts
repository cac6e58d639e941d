import { DYNAMIC_LINK_DOMAINS } from '#/features/service/links/addresses/hosts';
import { onWorldEvent } from '../device/world.web';
import { recordError } from '../measuring/crashLog.web';
import { askLocalService } from './localService.web';

export const getInitialDynamicLink = async (): Promise<string | null> => null;

export const isDynamicLink = ({ hostname }: URL) =>
  DYNAMIC_LINK_DOMAINS.includes(hostname.replace(/^sandbox\./, ''));

/** A long link's query says where it leads; a short one is looked up. */
export const onDynamicLink = (listener: (url: string) => void) =>
  onWorldEvent('link', text => {
    const url = URL.canParse(text) && new URL(text);
    if (!url || !isDynamicLink(url)) return;
    const target = url.searchParams.get('link');
    if (target) {
      listener(target);
      return;
    }
    askLocalService<{ link: string }>(`/short-links${url.pathname}`)
      .then(({ link }) => listener(link))
      .catch(recordError);
  });
