import { useEffect } from 'react';
import { View } from 'react-native';

import { useEffectEvent } from '../../helpers/useEffectEvent';
import { apiEndpoints } from '../../requests/apiEndpoints';
import useLumoraRequest from '../../requests/useLumoraRequest';
import { LMActivityIndicator } from '../../sharedComponents/buttons/LMActivityIndicator';
import { useGoBack } from '../../sharedComponents/containers/useGoBack';
import { s } from '../../styles/tachyons';
import { LumoraCardPPAContainer } from './LumoraCardPPAContainer';

interface Props {
  ppaDocId: string;
  anchor?: string;
}

/** The agreement of a purchase that has been made. */
export const LumoraCardPPAContainerWithHook = ({ ppaDocId, anchor }: Props) => {
  const { data, error } = useLumoraRequest(apiEndpoints.doGetRenderedPpaRequest, [ppaDocId]);
  const leave = useEffectEvent(useGoBack());

  useEffect(() => {
    if (error) leave();
  }, [error]);

  return data ? (
    <LumoraCardPPAContainer anchor={anchor} renderedPPAHtml={data.renderedHtml} />
  ) : (
    <View style={[s.flx_i, s.aic, s.jcc, s.bg_white]}>
      <LMActivityIndicator />
    </View>
  );
};
