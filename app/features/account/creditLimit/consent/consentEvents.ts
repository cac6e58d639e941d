import { amplitudeClient } from '#/core/analytics/facade';
import { getCreditCheckMultiVariateCopy } from '#/core/featureFlags/fieldSelectors';
import type { RootState } from '#/core/state/types';

export const FIRST_VARIATION = '1';

export const getFlagVariation = (state: RootState) =>
  String(getCreditCheckMultiVariateCopy(state) || FIRST_VARIATION);

const CONTINUE = 'credit_consent_continue_to_shop_click';
const EXIT = 'credit_consent_exit_click';

type Step = 'view' | 'continue' | 'exit';
type Event = [name: string, screen: string, label: string];

const EVENTS = {
  launch: {
    view: [
      'credit_consent_screen_view_initial',
      'Initial Screen - Viewed on App Launch',
      'Initial Screen - Viewed',
    ],
    continue: [CONTINUE, 'First Screen - Post Login', 'First Screen - Continue'],
    exit: [EXIT, 'First Screen - Post Login', 'First Screen - Skip/Exit'],
  },
  shopTile: {
    view: [
      'credit_consent_screen_view_opt_out_notice',
      'Second Screen - Viewed on Shop Tile Click',
      'Second Screen - Viewed',
    ],
    continue: [CONTINUE, 'Second Screen - Merchant Tile Click', 'Second Screen - Continue'],
    exit: [EXIT, 'Second Screen - Merchant Tile Click', 'Second Screen - Skip/Exit'],
  },
} satisfies Record<string, Record<Step, Event>>;

export type ConsentSheetKind = keyof typeof EVENTS;

export const logConsentEvent = (kind: ConsentSheetKind, step: Step, variation: string) => {
  const [name, screen, label] = EVENTS[kind][step];
  amplitudeClient.logEventWithProps(name, {
    variation,
    screen,
    label: `${label} - Variation ${variation}`,
  });
};
