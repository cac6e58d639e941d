import { isAndroid } from '#/core/helpers/platform';
import { applicationNameForUserAgent } from '#/core/requests/headers';
import { FormFillView } from '#/platform/pages/formFillView';
import type { FormFillViewProps } from '#/platform/pages/formFillView.types';

interface Props extends FormFillViewProps {
  proxyCheckUrl?: string;
}

/** Only Android's view knows what to do with the address. */
const createSource = (source: Props['source'], proxyCheckUrl?: string) =>
  isAndroid && proxyCheckUrl ? { ...source, proxyCheckUrl } : source;

export const FillrWebView = ({ source, proxyCheckUrl, ...rest }: Props) => (
  <FormFillView
    applicationNameForUserAgent={applicationNameForUserAgent}
    {...rest}
    source={createSource(source, proxyCheckUrl)}
  />
);
