import { useIsFocused } from '@react-navigation/native';

import { amplitudeClient } from '#/core/analytics/facade';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { s } from '#/core/styles/tachyons';
import { leaveLinking } from '../leaveLinking';

export const RetryButtons = ({ onRetry }: { onRetry: () => void }) => {
  const isFocused = useIsFocused();
  const retry = () => {
    // A second press would close the screen that the first has opened.
    if (!isFocused) return;
    amplitudeClient.logEvent('Selected Bank Account Error - Account Select - Try Again');
    onRetry();
  };
  return (
    <>
      <LMButton semiRounded I18nId="bankAccount.error.accountSelect.cta-1" onPress={retry} />
      <LMButton
        semiRounded
        I18nId="bankAccount.error.accountSelect.cta-2"
        type="transparent"
        textStyle={[s.black, s.underline]}
        onPress={leaveLinking}
      />
    </>
  );
};
