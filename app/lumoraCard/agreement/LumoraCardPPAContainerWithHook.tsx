/*
 * Requests the rendered agreement for a document id and shows a spinner, the agreement or a
 * failure with a retry, depending on the answer. An error closes the screen instead of being
 * shown. This component holds the request, and `LumoraCardPPAContainer` receives the finished
 * HTML.
 */
import { useEffect } from 'react';
import { View } from 'react-native';

import { useEffectEvent } from '../../helpers/useEffectEvent';
import { apiEndpoints } from '../../requests/apiEndpoints';
import useLumoraRequest from '../../requests/useLumoraRequest';
import { LMActivityIndicator } from '../../sharedComponents/buttons/LMActivityIndicator';
import { LMLoadFailure } from '../../sharedComponents/containers/LMLoadFailure';
import { LMModalContainer } from '../../sharedComponents/containers/LMModalContainer';
import { useGoBack } from '../../sharedComponents/containers/useGoBack';
import { s } from '../../styles/tachyons';
import { LumoraCardPPAContainer } from './LumoraCardPPAContainer';

interface Props {
  ppaDocId: string;
  anchor?: string;
}

/** The agreement of a purchase that has been made. */
export const LumoraCardPPAContainerWithHook = ({ ppaDocId, anchor }: Props) => {
  const { data, error, trigger } = useLumoraRequest(apiEndpoints.doGetRenderedPpaRequest, [
    ppaDocId,
  ]);
  const goBack = useGoBack();
  // Wrapped so that the effect below can call the current `goBack` without listing it, and runs
  // when the error changes rather than whenever the function does.
  const leave = useEffectEvent(goBack);

  useEffect(() => {
    if (error) leave();
  }, [error]);

  // Undefined means no answer yet. An answer that is null or has empty HTML goes past this to the
  // retry view. After an error without data, the spinner stays while the screen closes.
  if (data === undefined) {
    return (
      <View style={[s.flx_i, s.aic, s.jcc, s.bg_white]}>
        <LMActivityIndicator />
      </View>
    );
  }
  return data?.renderedHtml ? (
    <LumoraCardPPAContainer anchor={anchor} renderedPPAHtml={data.renderedHtml} />
  ) : (
    <LMModalContainer onClose={goBack} scroll={false}>
      <LMLoadFailure onRetry={() => trigger()} />
    </LMModalContainer>
  );
};
