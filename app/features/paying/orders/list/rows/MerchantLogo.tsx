import { type ReactNode, useState } from 'react';

import { Thumbnail } from '#/platform/views/thumbnail';

interface Props {
  uri?: string | null;
  size: number;
  /** Stands in for a logo that is missing or can't be loaded. */
  children: ReactNode;
}

export const MerchantLogo = ({ uri, size, children }: Props) => {
  const [failedUri, setFailedUri] = useState<string>();
  if (!uri || uri === failedUri) return children;
  return <Thumbnail uri={uri} size={size} onError={() => setFailedUri(uri)} />;
};
