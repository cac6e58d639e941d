import { View } from 'react-native';

import { s } from '#/core/styles/tachyons';
import { Card } from './Card';
import { Message } from './Message';
import { Transactions } from './Transactions';
import type { GhostCardOrderDetails } from './types';

export const GhostCardOrderDetailsContainer = (details: GhostCardOrderDetails) => (
  <View style={[s.mh3, s.mt3]}>
    <Card {...details} />
    {details.finalized ? null : <Message cardAuthExpiration={details.cardAuthExpiration} />}
    <Transactions {...details} />
  </View>
);
