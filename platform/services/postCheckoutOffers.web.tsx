import { type Ref, useImperativeHandle, useState } from 'react';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';

import { settings } from '#/core/config/settings';
import { getCurrentLocale } from '#/core/requests/context';
import { recordCall } from '../measuring/calls.web';
import { openURL } from '../system/linking.web';
import type { OfferAttributes, OffersViewProps } from './postCheckoutOffers.types';

interface Offer {
  store: string;
  headline: string;
  action: string;
  picture: string;
  url: string;
}

export interface OffersViewHandle {
  show: (offers: Offer[]) => void;
}

export const OffersView = ({
  placeholderName,
  ref,
}: OffersViewProps & { ref?: Ref<OffersViewHandle> }) => {
  const [offers, show] = useState<Offer[]>([]);
  useImperativeHandle(ref, () => ({ show }), []);
  return (
    <View style={styles.list} testID={placeholderName}>
      {offers.map(({ store, headline, action, picture, url }) => (
        <View key={store} style={styles.offer}>
          <Image source={{ uri: picture }} style={styles.picture} />
          <View style={styles.words}>
            <Text style={styles.store}>{store}</Text>
            <Text style={styles.headline}>{headline}</Text>
            <Pressable
              accessibilityRole="link"
              accessibilityLabel={`${action}, ${store}`}
              onPress={() => void openURL(url)}
              style={styles.button}
            >
              <Text style={styles.action}>{action}</Text>
            </Pressable>
          </View>
        </View>
      ))}
    </View>
  );
};

const fetchOffers = async (attributes: OfferAttributes): Promise<Offer[]> => {
  const locale = getCurrentLocale() ?? 'en-US';
  const response = await fetch(`${settings.adServiceHost}/partner-offers/${locale}`, {
    method: 'POST',
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify(attributes),
  });
  const { offers } = await response.json();
  return Array.isArray(offers) ? offers : [];
};

/** The local back-end plays the offer service. */
export const runOffersPlacement = (
  viewName: string,
  attributes: OfferAttributes,
  views: Record<string, OffersViewHandle | null>,
  onLoad: () => void,
): void => {
  recordCall('postCheckoutOffers', 'execute', viewName, attributes);
  fetchOffers(attributes).then(
    offers => {
      if (offers.length === 0) return;
      Object.values(views).forEach(view => view?.show(offers));
      onLoad();
    },
    () => recordCall('postCheckoutOffers', 'failed'),
  );
};

const styles = StyleSheet.create({
  list: { gap: 12 },
  offer: {
    flexDirection: 'row',
    borderWidth: 1,
    borderColor: '#D8DCE3',
    borderRadius: 16,
    overflow: 'hidden',
  },
  picture: { width: '36%' },
  words: { flex: 1, alignItems: 'flex-start', gap: 4, padding: 14 },
  store: { fontSize: 13, color: '#575D69' },
  headline: { fontSize: 16, lineHeight: 22, fontWeight: '700', color: '#15181F' },
  button: {
    marginTop: 8,
    paddingHorizontal: 14,
    paddingVertical: 9,
    borderRadius: 10,
    backgroundColor: '#15181F',
  },
  action: { fontSize: 13, fontWeight: '700', color: '#FFFFFF' },
});
