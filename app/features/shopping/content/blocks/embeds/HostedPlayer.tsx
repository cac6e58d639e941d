/*
 * Shows a video page from another site at a given height, within a pressable that reports taps to
 * its parent. The address may come without a scheme and is completed before it is passed through
 * servedAt to the embedded page.
 */
import { Pressable } from 'react-native';

import { t } from '#/core/i18n/I18n';
import { applicationNameForUserAgent } from '#/core/requests/headers';
import { EmbeddedPage } from '#/platform/pages/embeddedPage';
import { servedAt } from '#/platform/pages/embeds';

interface Props {
  address: string;
  height: number;
  /** The player tells nothing: a tap on it is taken as play or pause. */
  onTap: () => void;
}

const withScheme = (address: string) =>
  /^https?:\/\//.test(address) ? address : `https://${address}`;

export const HostedPlayer = ({ address, height, onTap }: Props) => (
  <Pressable accessible={false} tabIndex={-1} onPress={onTap} testID="hostedPlayer">
    <EmbeddedPage
      source={{ uri: servedAt(withScheme(address)) }}
      title={t('contentPage.video')}
      applicationNameForUserAgent={applicationNameForUserAgent}
      style={{ height }}
    />
  </Pressable>
);
