import type { ScreenProps } from '#/core/navigation/lazyScreen';
import { NavigationService } from '#/core/navigation/NavigationService';
import { recordedCalls } from '#/platform/measuring/calls.web';
import type { RunningApp } from './startApp';

export const navigationProp = {
  isFocused: () => true,
  goBack: () => NavigationService.goBack(),
} as ScreenProps['navigation'];

export const lastToast = (app: RunningApp): string | undefined =>
  app.find('QUEUE_TOAST')?.message.content;

/** The properties of each product event of that name. */
export const eventsNamed = (name: string) =>
  recordedCalls('productAnalytics').flatMap(({ details: [logged, properties] }) =>
    logged === name ? [properties] : [],
  );
