import { SafeAreaView } from 'react-native-safe-area-context';

import { LMErrorBoundary } from '#/core/sharedComponents/containers/LMErrorBoundary';
import { s } from '#/core/styles/tachyons';
import { ModalStack } from './ModalStack';

export const StoreModalStackWithErrorBoundary = () => (
  <LMErrorBoundary>
    <SafeAreaView edges={['top']} style={[s.flx_i, s.bg_white]}>
      <ModalStack />
    </SafeAreaView>
  </LMErrorBoundary>
);
