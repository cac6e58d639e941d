/*
 * Runs two date inputs through the same five states, each with a value of its own in Hold, and
 * adds a running countdown.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { dayjs } from '#/core/i18n/dayjs';
import { t } from '#/core/i18n/I18n';
import { LMCountdownTimer } from '#/core/sharedComponents/dates/LMCountdownTimer';
import { LMValidatedDateInput } from '#/core/sharedComponents/dates/LMValidatedDateInput';
import { LMValidatedNewDateInput } from '#/core/sharedComponents/dates/LMValidatedNewDateInput';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { Hold, Show } from '../Show';

/**
 * The start value seeds Hold and the other fields are spread as props. Two rows share a start
 * value, so the key below includes the props. The last row pairs 31 February, which no calendar
 * has, with an error text.
 */
const STATES = [
  { start: '', helper: t('sharedComponents.dobHint.hint') },
  { start: '15/06/1990' },
  { start: '15/06/1990', isMonthFirst: true },
  { start: '01/06/2030', hideDay: true },
  { start: '31/02/1990', error: t('register.nameContainer.errors.underAged') },
];

export const Topic = () => {
  // The initializer runs once on mount, so later renders do not push the end back. At 75 seconds,
  // the countdown passes from over a minute to under one.
  const [endTime] = useState(() => dayjs().add(75, 'second'));
  return (
    <View>
      {[LMValidatedNewDateInput, LMValidatedDateInput].map((Input, index) => (
        <Show
          key={index === 0 ? 'boxes' : 'line'}
          name={`${index === 0 ? 'In boxes' : 'On a line'}: empty, filled, month first, no day, error`}
        >
          {STATES.map(({ start, ...props }) => (
            <Hold key={JSON.stringify([start, props])} start={start}>
              {(value, onChange) => (
                <Input
                  accessibilityLabel="Date of birth"
                  value={value}
                  onChange={onChange}
                  {...props}
                />
              )}
            </Hold>
          ))}
        </Show>
      ))}
      <Show name="Countdown">
        <LMText>
          <LMCountdownTimer endTime={endTime} />
        </LMText>
      </Show>
    </View>
  );
};
