import { Linking } from 'react-native';

// The entry loads this: an iPhone may start the app unseen, and then hand over a link before the flows listen.
let link: string | null = null;
const subscription = Linking.addEventListener('url', ({ url }) => {
  link = url;
});

/** From here on, others listen. */
export const takeEarlyLink = () => {
  subscription.remove();
  const taken = link;
  link = null;
  return taken;
};
