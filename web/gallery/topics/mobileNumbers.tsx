/*
 * Shows three kinds of mobile number input across empty, filled and error states, one of them also
 * accepting an email address. Each example keeps its text and its country together in one Hold,
 * and the input's callbacks write a new pair back. Sample rows are split into what seeds Hold and
 * what is spread onto the input.
 */
import { View } from 'react-native';

import type { CountryCode } from '#/core/constants/regions';
import { LMMobileInput } from '#/core/sharedComponents/inputs/LMMobileInput';
import { LMMobileInputGroup } from '#/core/sharedComponents/inputs/LMMobileInputGroup';
import { LMMobileTextInputGroup } from '#/core/sharedComponents/inputs/LMMobileTextInputGroup';
import { Hold, Show } from '../Show';

/**
 * The default list for all the inputs. A row's own props are spread last, so the French example
 * replaces it with a list of one.
 */
const ALL: CountryCode[] = ['AU', 'NZ', 'US', 'CA', 'GB', 'FR', 'ES', 'IT'];
const LONG_ERROR =
  'This number belongs to another account. Log in with it, or choose another one to go on.';

/**
 * Hold keeps a single value, so a change to either field must carry the other along or it would be
 * lost.
 */
interface State {
  /**
   * Text and not a number: it may be empty, hold an email address or begin with a zero, as in
   * 0412345678.
   */
  value: string;
  countryCode: CountryCode;
}

/**
 * Rows that name no country start in Australia.
 */
const start = (value: string, countryCode: CountryCode = 'AU'): State => ({ value, countryCode });

/**
 * Keys and test IDs use the starting country or text, not the current one, so they hold still
 * during editing and must differ within a section. If the British example is switched to NZ, Hold
 * gets { value: '412345678', countryCode: 'NZ' } while its test ID stays mobileGB. Clearing
 * empties the text but keeps the chosen country.
 */
export const Topic = () => (
  <View>
    <Show name="In a box: empty, filled, one country, error, not editable">
      {[
        { state: start(''), showHint: true },
        { state: start('412345678', 'GB') },
        { state: start('412345678', 'FR'), enabledCountryCodes: ['FR' as const] },
        { state: start('412345678', 'US'), error: LONG_ERROR, showHint: true },
        { state: start('412345678', 'IT'), editable: false },
      ].map(({ state, ...props }) => (
        <Hold key={state.countryCode} start={state}>
          {({ value, countryCode }, onChange) => (
            <LMMobileInputGroup
              enabledCountryCodes={ALL}
              countryCode={countryCode}
              onCountryCodeChange={code => onChange({ value, countryCode: code })}
              value={value}
              onChangeText={text => onChange({ value: text, countryCode })}
              clearInput={() => onChange({ value: '', countryCode })}
              containerStyle={{ marginBottom: 12 }}
              pickerTestID={`picker${state.countryCode}`}
              testID={`mobile${state.countryCode}`}
              {...props}
            />
          )}
        </Hold>
      ))}
    </Show>
    <Show name="Email or mobile: empty, email, mobile, error">
      {[
        { text: '' },
        { text: 'jane@mail.example' },
        { text: '0412345678' },
        { text: '04', error: LONG_ERROR },
      ].map(({ text, ...props }) => (
        <Hold key={text} start={start(text)}>
          {({ value, countryCode }, onChange) => (
            <LMMobileTextInputGroup
              enabledCountryCodes={ALL}
              countryCode={countryCode}
              onCountryCodeChange={code => onChange({ value, countryCode: code })}
              value={value}
              onChangeText={changed => onChange({ value: changed, countryCode })}
              clearInput={() => onChange({ value: '', countryCode })}
              placeholder="Email or mobile number"
              testID={`emailOrMobile${text}`}
              {...props}
            />
          )}
        </Hold>
      ))}
    </Show>
    <Show name="On a line: empty, filled, error">
      {[{ text: '' }, { text: '412345678' }, { text: '4', error: LONG_ERROR }].map(
        ({ text, ...props }) => (
          <Hold key={text} start={start(text)}>
            {({ value, countryCode }, onChange) => (
              <LMMobileInput
                enabledCountryCodes={ALL}
                countryCode={countryCode}
                onCountryCodeChange={code => onChange({ value, countryCode: code })}
                value={value}
                onChangeText={changed => onChange({ value: changed, countryCode })}
                testID={`line${text}`}
                {...props}
              />
            )}
          </Hold>
        ),
      )}
    </Show>
  </View>
);
