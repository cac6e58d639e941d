import { useImperativeHandle, useRef } from 'react';
import { array, is, nullable, number, optional, record, string, type } from 'superstruct';

import { fillingScript, REPORT_PREFIX, WATCHING_SCRIPT } from './formFillScripts.web';
import type { FormFillViewProps } from './formFillView.types';
import { WebView } from './webView';
import type { WebViewHandle, WebViewMessage } from './webView.types';

const text = nullable(string());
const product = type({
  name: text,
  quantity: number(),
  lineTotal: number(),
  itemPrice: number(),
  url: text,
  imageUrl: text,
});
const reportSchema = type({
  fields: optional(array(string())),
  cart: optional(type({ total: number(), currency: text, products: array(product) })),
  values: optional(record(string(), string())),
});

/** Any page can forge a report. */
const readReport = (json: string) => {
  try {
    const report: unknown = JSON.parse(json);
    return is(report, reportSchema) ? report : {};
  } catch {
    return {};
  }
};

export const FormFillView = ({
  onFormDetected,
  onCartDetected,
  onValuesCaptured,
  onMessage,
  injectedJavaScript = '',
  ref,
  ...rest
}: FormFillViewProps) => {
  const view = useRef<WebViewHandle>(null);
  useImperativeHandle(ref, () => ({
    triggerFormFill: payload => view.current?.injectJavaScript(fillingScript(payload)),
    goBack: () => view.current?.goBack(),
    goForward: () => view.current?.goForward(),
    reload: () => view.current?.reload(),
    injectJavaScript: script => view.current?.injectJavaScript(script),
  }));

  const hear = (message: WebViewMessage) => {
    if (!message.data.startsWith(REPORT_PREFIX)) {
      onMessage?.(message);
      return;
    }
    const { fields, cart, values } = readReport(message.data.slice(REPORT_PREFIX.length));
    if (cart) onCartDetected?.(cart);
    if (fields) onFormDetected?.(fields);
    if (values) onValuesCaptured?.(values);
  };

  return (
    <WebView
      {...rest}
      ref={view}
      injectedJavaScript={WATCHING_SCRIPT + injectedJavaScript}
      onMessage={hear}
    />
  );
};
