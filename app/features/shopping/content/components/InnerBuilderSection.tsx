import { memo } from 'react';
import { View } from 'react-native';

import { s } from '#/core/styles/tachyons';
import { componentsWithConfig } from '../componentsWithConfig';
import type { ContentEntry } from '../types';
import { ContentRenderer } from './ContentRenderer';

export interface InnerSectionProps {
  model: string;
  content: ContentEntry;
}

export const InnerBuilderSection = memo(function InnerBuilderSection(props: InnerSectionProps) {
  return (
    <View style={[s.bg_white, s.mt3]}>
      <ContentRenderer {...props} customComponents={componentsWithConfig()} />
    </View>
  );
});
