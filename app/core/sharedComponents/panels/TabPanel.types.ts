import type { ReactNode } from 'react';

/** What the panels that belong to a tab have in common. */
export interface TabPanelProps {
  title?: string;
  text?: string;
  color?: string;
  showIcon?: boolean;
  showButton?: boolean;
  buttonText?: string;
  onButtonPress?: () => void;
  showCloseButton?: boolean;
  onClosePress?: () => void;
  onPress?: () => void;
  /** The panel's tab. Nothing is drawn while the tab bar lacks it. */
  routeToHover?: string;
  children?: ReactNode;
}
