import { type ReactNode, useState } from 'react';

import { useWhileFocused } from '#/core/navigation/useWhileFocused';
import { VisibilitySensor } from '#/features/shopping/ads/components/VisibilitySensor';

interface Props {
  /** What is shown: a new one counts as a new view. */
  subject: unknown;
  onViewed: () => void;
  children: ReactNode;
}

/** Reports a view once it has been wholly on the screen, and at each return to the screen after that. */
export const ViewedSection = ({ subject, onViewed, children }: Props) => {
  const [isSeen, setIsSeen] = useState(false);
  const seen = isSeen && subject;
  useWhileFocused(() => {
    if (seen) onViewed();
  }, seen);
  return (
    <VisibilitySensor onChange={isVisible => isVisible && setIsSeen(true)}>
      {children}
    </VisibilitySensor>
  );
};
