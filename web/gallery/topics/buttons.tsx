/*
 * Lays out the shared button components in named Show sections, with the look, shape or state of
 * each one fixed in the markup. Outside the loading section, the press handlers passed in are one
 * shared no-op, so pressing there changes nothing on the page. The loading section is live: its
 * five controls read and write a single boolean held by the component, so pressing one of them
 * redraws the others too. The component takes no props, so what it draws follows from the
 * constants and that boolean.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { LMActivityButton } from '#/core/sharedComponents/buttons/LMActivityButton';
import { LMActivityIndicator } from '#/core/sharedComponents/buttons/LMActivityIndicator';
import { LMApplePayImage } from '#/core/sharedComponents/buttons/LMApplePayImage';
import { LMBackButton } from '#/core/sharedComponents/buttons/LMBackButton';
import { LMBlueLink } from '#/core/sharedComponents/buttons/LMBlueLink';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { LMCategoryFilterButton } from '#/core/sharedComponents/buttons/LMCategoryFilterButton';
import { LMCategoryMapButton } from '#/core/sharedComponents/buttons/LMCategoryMapButton';
import { LMChip } from '#/core/sharedComponents/buttons/LMChip';
import { LMCloseButton } from '#/core/sharedComponents/buttons/LMCloseButton';
import { LMHelpButton } from '#/core/sharedComponents/buttons/LMHelpButton';
import { LMInfoButton } from '#/core/sharedComponents/buttons/LMInfoButton';
import { LMNextButton } from '#/core/sharedComponents/buttons/LMNextButton';
import { LMShareButton } from '#/core/sharedComponents/buttons/LMShareButton';
import { LMTouchableChip } from '#/core/sharedComponents/buttons/LMTouchableChip';
import { s } from '#/core/styles/tachyons';
import { Show } from '../Show';

/**
 * The const assertion keeps each entry as its own literal type instead of widening it to string,
 * which lets the mapped value be passed as a button type. Each entry is used as React key, type
 * and visible label at once, so entries must stay distinct. A look added here gets its button
 * without any other change.
 */
const TYPES = [
  'primary',
  'primary-dark',
  'primary-purple',
  'transparent',
  'transparent-dark',
  'secondary',
] as const;

/**
 * At 54 characters, against 8 for "Continue", this shows what a default button and a V2 one do
 * with a label that may not fit on one line.
 */
const LONG = 'Change the payment method of all my orders from now on';

const doNothing = () => {};

/**
 * Section titles name their contents in drawing order, so a button that is added or moved needs
 * its title changed as well. The disabled button in the first section passes no type, so it shows
 * the disabled state of the default look alone.
 */
export const Topic = () => {
  // Shared by the whole loading section. The three "Pay now" buttons can only set it to true,
  // while "Refresh" and the last button flip it. The last one gets no loading prop, so it stays an
  // ordinary button and can bring the section back to rest. For example, "Pay now" turns false
  // into true, four buttons load and the last label goes from "Start" to "Stop"; pressing "Stop"
  // sets false again.
  const [isBusy, setIsBusy] = useState(false);
  return (
    <View>
      <Show name="Looks" style={{ backgroundColor: '#B1B7C2', padding: 8, gap: 8 }}>
        {TYPES.map(type => (
          <LMButton key={type} type={type} onPress={doNothing}>
            {type}
          </LMButton>
        ))}
        <LMButton disabled onPress={doNothing}>
          disabled
        </LMButton>
      </Show>
      <Show name="Shapes: plain, semi-rounded, small, both, V2" style={{ gap: 8 }}>
        <LMButton onPress={doNothing}>Continue</LMButton>
        <LMButton semiRounded onPress={doNothing}>
          Continue
        </LMButton>
        <LMButton small onPress={doNothing}>
          Continue
        </LMButton>
        <LMButton small semiRounded onPress={doNothing} style={s.asfs}>
          Continue
        </LMButton>
        <LMButton buttonV2 semiRounded type="primary-dark" onPress={doNothing}>
          Continue
        </LMButton>
      </Show>
      <Show name="Long labels" style={{ gap: 8 }}>
        <LMButton onPress={doNothing}>{LONG}</LMButton>
        <LMButton buttonV2 semiRounded onPress={doNothing}>
          {LONG}
        </LMButton>
      </Show>
      <Show name="Loading: press to change" style={{ gap: 8 }}>
        <LMButton loading={isBusy} onPress={() => setIsBusy(true)}>
          Pay now
        </LMButton>
        <LMButton type="primary-dark" loading={isBusy} onPress={() => setIsBusy(true)}>
          Pay now
        </LMButton>
        <LMButton shimmerOnTop loading={isBusy} onPress={() => setIsBusy(true)}>
          Pay now
        </LMButton>
        <LMActivityButton isLoading={isBusy} onPress={() => setIsBusy(!isBusy)}>
          Refresh
        </LMActivityButton>
        <LMButton type="secondary" onPress={() => setIsBusy(!isBusy)}>
          {isBusy ? 'Stop' : 'Start'}
        </LMButton>
      </Show>
      <Show name="Spinner, next, next disabled, next loading" style={s.flx_row}>
        <LMActivityIndicator />
        <LMNextButton onPress={doNothing} />
        <LMNextButton disabled onPress={doNothing} />
        <LMNextButton isLoading />
      </Show>
      <Show
        name="Close, back, help, info, share, filter, map"
        style={[s.flx_row, s.flx_wrap, s.aic, { gap: 12 }]}
      >
        <LMCloseButton relative />
        <LMCloseButton relative small type="thicker" />
        <LMCloseButton relative type="alternate" />
        <LMBackButton text="Orders" />
        <LMHelpButton />
        <LMHelpButton type="outline" />
        <LMInfoButton />
        <LMShareButton />
        <LMCategoryFilterButton areFiltersSelected numActiveFilters={3} />
        <LMCategoryMapButton />
        <LMApplePayImage />
      </Show>
      <Show name="Links and chips" style={[s.flx_row, s.flx_wrap, s.aic, { gap: 8 }]}>
        <LMBlueLink onPress={doNothing}>Send the code again</LMBlueLink>
        <LMChip text="Outlined" />
        <LMChip v2 text="Filled" />
        <LMTouchableChip text="Can be pressed" onPress={doNothing} />
      </Show>
    </View>
  );
};
