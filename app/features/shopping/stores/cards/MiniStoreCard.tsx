import { memo } from 'react';

import { MiniStore } from './MiniStore';
import type { CardProps } from './types';
import { useCardView } from './useStoreView';

export const MiniStoreCard = memo(function MiniStoreCard(props: CardProps) {
  return <MiniStore {...useCardView(props)} />;
});
