import { act, fireEvent, screen } from '@testing-library/react-native';
import { useSyncExternalStore } from 'react';

import { NavigationService } from '#/core/navigation/NavigationService';
import { GhostCardBrowser } from '#/features/shopping/singleUseCard/browser/GhostCardBrowser';
import { FillrField } from '#/features/shopping/singleUseCard/formFill/FillrField';
import { REPORT_PREFIX } from '#/platform/pages/formFillScripts.web';
import { webView } from './fakeWebView';
import { browserParams, merchant } from './singleUseCard';
import type { RunningApp } from './startApp';

export const CHECKOUT = `${merchant.url}checkout`;

const { dispatch } = NavigationService;

const followParams = (onChange: () => void) => {
  const spy = jest.spyOn(NavigationService, 'dispatch').mockImplementation(action => {
    dispatch(action);
    onChange();
  });
  return () => spy.mockRestore();
};

const OpenBrowser = () => {
  const params = useSyncExternalStore(followParams, browserParams);
  return params ? <GhostCardBrowser {...params} /> : null;
};

/** A closed sheet is drawn too. */
export const anywhere = { includeHiddenElements: true };

/** Draws the open card browser with its route's params, and plays its page. The test mocks the web view. */
export const showCardBrowser = async (app: RunningApp) => {
  await app.show(<OpenBrowser />);
  const load = async (...page: Parameters<typeof webView.load>) => {
    webView.load(...page);
    await app.settle();
  };
  const report = async (...reports: object[]) => {
    act(() =>
      reports.forEach(found =>
        webView.props.onMessage?.({ data: REPORT_PREFIX + JSON.stringify(found) }),
      ),
    );
    await app.settle();
  };
  return {
    load,
    report,
    showForm: async (url = CHECKOUT) => {
      await load(url);
      await report({ fields: [FillrField.CreditCardNumber] });
    },
    press: async (text: string | RegExp) => {
      fireEvent.press(screen.getByText(text, anywhere));
      await app.settle();
    },
    toasts: () => app.getState().toast.messages.map(({ content }) => content),
  };
};

/** The scripts that put this card into the page. */
export const fillsOf = ({ cardNumber }: { cardNumber: string }) =>
  webView.injectJavaScript.mock.calls.flat().filter(script => script.includes(cardNumber));
