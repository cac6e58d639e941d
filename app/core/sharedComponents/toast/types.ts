import type { ReactNode } from 'react';

export const TOAST_DURATION = {
  DEFAULT: 3000,
  MEDIUM: 5000,
  LONG: 8000,
  /** Stays until it is dismissed or cleared. */
  INDEFINITE: 'INDEFINITE',
} as const;

export type ToastType = 'DEFAULT' | 'SUCCESS' | 'FAILURE' | 'ORCA';

export interface ToastMessage {
  id: string | number;
  type: ToastType;
  /** The screen edge at which the toast is shown. */
  postion: 'TOP' | 'BOTTOM';
  duration: number | typeof TOAST_DURATION.INDEFINITE;
  content?: string;
  headline?: string;
  ctaText?: string;
  onCtaPress?: () => void;
  /** Drawn left of the content; the toast then takes the row layout. */
  leftChild?: ReactNode;
  /** False makes the toast's body ignore taps. */
  tapToDismiss?: boolean;
  showConfetti?: boolean;
  /** Comes by itself. It waits for its turn, and until no sheet lies over the tabs. */
  isNews?: boolean;
}

export type ToastInput = Partial<ToastMessage>;
