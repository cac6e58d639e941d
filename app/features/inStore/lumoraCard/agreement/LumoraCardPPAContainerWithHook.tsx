import { useEffect } from 'react';
import { View } from 'react-native';

import { useEffectEvent } from '#/core/helpers/useEffectEvent';
import { apiEndpoints } from '#/core/requests/apiEndpoints';
import useLumoraRequest from '#/core/requests/useLumoraRequest';
import { LMActivityIndicator } from '#/core/sharedComponents/buttons/LMActivityIndicator';
import { LMLoadFailure } from '#/core/sharedComponents/containers/LMLoadFailure';
import { LMModalContainer } from '#/core/sharedComponents/containers/LMModalContainer';
import { useGoBack } from '#/core/sharedComponents/containers/useGoBack';
import { s } from '#/core/styles/tachyons';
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
  const leave = useEffectEvent(goBack);

  useEffect(() => {
    if (error) leave();
  }, [error]);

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
