/*
 * Sets the PIN on the issuer's web page, which needs a card token and an unused PIN token. The
 * effects form a chain: without a card token the card is fetched, and once that token is there a
 * PIN token is requested. Together they make the page's address. Success is recognised from an
 * address the page tries to load, and a consumer without a card is sent to the wallet tab.
 */
import { useEffect, useRef, useState } from 'react';

import { t } from '#/core/i18n/I18n';
import { NavigationService } from '#/core/navigation/NavigationService';
import { LMLoadingContainer } from '#/core/sharedComponents/containers/LMLoadingContainer';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { useIsLoading } from '#/core/state/loading/useIsLoading';
import { s } from '#/core/styles/tachyons';
import { getConsumerId, getCountryCode } from '#/features/account/consumer/selectors';
import { LMWebView } from '#/features/shopping/inAppBrowser/LMWebView';
import type { LoadRequest } from '#/platform/pages/webView.types';
import * as actions from '../actions';
import { quietFetch } from '../flows/getCard';
import { getLumoraCardNotFound, getLumoraCardPinToken, getLumoraCardToken } from '../selectors';
import { getPinWidgetUrl, isPinWidgetSuccess } from './pinWidget';

/** The issuer takes a token once, and the slice keeps it for the session. */
let lastShownToken: string | null = null;

/**
 * Returns the held token unless an earlier mounting has already shown it. If A was shown before,
 * the next mounting gives null while A is still held, which makes the container request another,
 * and then gives B.
 */
const useFreshPinToken = () => {
  // Read once, at the first render, before the effect below overwrites it. Read on every render,
  // it would declare the current token spent as soon as it was shown.
  const [spent] = useState(() => lastShownToken);
  const held = useAppSelector(getLumoraCardPinToken);
  useEffect(() => {
    lastShownToken = held;
  }, [held]);
  return held === spent ? null : held;
};

export const LumoraCardPinWebViewContainer = () => {
  const dispatch = useAppDispatch();
  const consumerId = useAppSelector(getConsumerId);
  const country = useAppSelector(getCountryCode);
  const hasNoCard = useAppSelector(getLumoraCardNotFound);
  const cardToken = useAppSelector(getLumoraCardToken);
  const pinToken = useFreshPinToken();
  // Once the page is up, a refresh of the card must not take away what was typed.
  const isLoading = useIsLoading(
    cardToken
      ? actions.GET_LUMORA_CARD_PIN_TOKEN_REQUEST
      : [actions.getLumoraCardRoutine.REQUEST, actions.GET_LUMORA_CARD_PIN_TOKEN_REQUEST],
    Boolean(cardToken && pinToken),
  );

  useEffect(() => {
    if (hasNoCard) NavigationService.navigate('walletTab');
  }, [hasNoCard]);
  useEffect(() => {
    if (!cardToken) dispatch(quietFetch());
  }, [dispatch, cardToken]);
  // A spent token counts as missing here, so coming back to this page asks for a new one.
  useEffect(() => {
    if (cardToken && !pinToken) dispatch(actions.getLumoraCardPinToken());
  }, [dispatch, cardToken, pinToken]);

  // The web site may redirect, which asks again.
  const hasSucceeded = useRef(false);
  // Loading is allowed whatever the address, and success is only noted on the way. The ref changes
  // at once, without a render, so a redirect right after cannot report success twice.
  const shouldLoadRequest = ({ url }: LoadRequest) => {
    if (!hasSucceeded.current && isPinWidgetSuccess(url)) {
      hasSucceeded.current = true;
      dispatch(actions.setLumoraCardPinSuccess());
    }
    return true;
  };

  // Worked out even while tokens are missing. The web view is keyed by the PIN token, so a new
  // token mounts a new page instead of reusing the old one.
  const url = getPinWidgetUrl({ pinToken, consumerId, cardToken, country });
  return (
    <LMLoadingContainer isLoading={isLoading} style={[s.pa0, s.bg_white]}>
      <LMWebView
        key={pinToken}
        onShouldStartLoadWithRequest={shouldLoadRequest}
        options={[{ name: t('lumoraCard.setPin.title'), url }]}
      />
    </LMLoadingContainer>
  );
};
