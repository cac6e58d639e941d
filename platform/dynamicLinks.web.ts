import { DYNAMIC_LINK_DOMAINS } from '../app/links/addresses/hosts';
import { onWorldEvent } from './world.web';

export const getInitialDynamicLink = async (): Promise<string | null> => null;

/** The service would look the link up; here the link's query says where it leads. */
export const onDynamicLink = (listener: (url: string) => void) =>
  onWorldEvent('link', url => {
    if (!URL.canParse(url)) return;
    const { hostname, searchParams } = new URL(url);
    const target = searchParams.get('link');
    if (DYNAMIC_LINK_DOMAINS.includes(hostname) && target) listener(target);
  });
