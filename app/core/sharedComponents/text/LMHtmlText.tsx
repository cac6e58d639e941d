import { lazy, memo } from 'react';
import { View } from 'react-native';

import { LMSuspense } from '../containers/LMSuspense';
import type { HtmlViewProps } from './HtmlView';

const HtmlView = lazy(() => import('./HtmlView'));

interface Props extends HtmlViewProps {
  testID?: string;
}

/** Draws a block of HTML with native views. Its scripts and embedded pages never run. */
export const LMHtmlText = memo(function LMHtmlText({ testID, ...rest }: Props) {
  return (
    <View testID={testID}>
      <LMSuspense>
        <HtmlView {...rest} />
      </LMSuspense>
    </View>
  );
});
