/*
 * Shows code cells, keypads and whole PIN screens at several stages of entry, from empty to wrong.
 * Live examples take their value and setter from Hold, while the others have fixed values and stay
 * at their stage. The last section wraps the PIN screen in a Redux store of its own, in which a
 * feature flag is switched on, so that it can be compared with the two screens drawn outside that
 * store.
 */
import { View } from 'react-native';
import { Provider } from 'react-redux';
import { createStore } from 'redux';

import { setFlagDebugOverrideEnabled } from '#/core/featureFlags/actions';
import { LMBlueLink } from '#/core/sharedComponents/buttons/LMBlueLink';
import { LMCodeInput } from '#/core/sharedComponents/codes/LMCodeInput';
import { LMNumericKeypad } from '#/core/sharedComponents/codes/LMNumericKeypad';
import { LMNumericKeypadV2 } from '#/core/sharedComponents/codes/LMNumericKeypadV2';
import { LMPinCodeContainer } from '#/core/sharedComponents/codes/LMPinCodeContainer';
import { LMPinCodeEntries } from '#/core/sharedComponents/codes/LMPinCodeEntries';
import { LMVerificationStep } from '#/core/sharedComponents/codes/LMVerificationStep';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { rootReducer } from '#/shell/rootReducer';
import { Hold, Show } from '../Show';

/**
 * Shared by the cells and the verification step, and long enough to show how each lays out an
 * error that may need several lines.
 */
const LONG_ERROR =
  'This code is no longer valid. Ask for a new one and type it within ten minutes.';
const errorCell = { borderWidth: 1, borderColor: '#C22E3C' };

/**
 * Built from the app's own root reducer, so the state has the shape that connected components
 * read. React Redux uses the nearest Provider, so the flag set here reaches just the one screen
 * wrapped with this store. It has no middleware and takes plain action objects only; dispatching a
 * thunk to it would throw.
 */
const redesigned = createStore(rootReducer);
// Runs while the module loads, and reducers are synchronous, so the override is in the state
// before the first render.
redesigned.dispatch(setFlagDebugOverrideEnabled('registration-redesign-v1', true));

/**
 * The start values double as React keys and test ID endings, as in code, code123 and code123456,
 * so they must differ within a list. The amount keypad example appends each key to a string: "1"
 * and then "2" gives "12", where numbers would be added up.
 */
export const Topic = () => (
  <View>
    <Show name="Code: empty, begun, full, small">
      {['', '123', '123456'].map(start => (
        <Hold key={start} start={start}>
          {(value, onChange) => (
            <LMCodeInput value={value} handleChange={onChange} testID={`code${start}`} />
          )}
        </Hold>
      ))}
      <LMCodeInput value="12" codeLength={3} isSmall handleChange={() => {}} />
    </Show>
    <Show name="Cells: empty, begun, secret, error">
      {['', '12'].map(start => (
        <Hold key={start} start={start}>
          {(value, onChange) => (
            <LMPinCodeEntries
              codeLength={6}
              value={value}
              onTextChange={onChange}
              restrictToNumbers
              cellWidth={52}
              cellHeight={80}
              containerStyle={{ marginBottom: 12 }}
              testID={`cells${start}`}
            />
          )}
        </Hold>
      ))}
      <LMPinCodeEntries codeLength={4} value="123" isSecret cellWidth={76} cellHeight={80} />
      <LMPinCodeEntries
        codeLength={6}
        value="123456"
        cellWidth={52}
        cellHeight={80}
        isCodeValid={false}
        cellStyleError={errorCell}
        errorMessage={LONG_ERROR}
        containerStyle={{ marginTop: 12 }}
      />
    </Show>
    <Show name="Verification step">
      <LMVerificationStep
        subheader="We have sent a code to 04•• ••• 123"
        resendLinkText="Send the code again"
        errorMessage={LONG_ERROR}
        verificationStep="email"
        doVerificationStep={() => {}}
      />
    </Show>
    <Show name="PIN keypad" style={{ height: 480 }}>
      <Hold start="12">
        {(value, onChange) => (
          <LMNumericKeypad value={value} maxLength={4} onValueChange={onChange} />
        )}
      </Hold>
    </Show>
    <Show name="Amount keypad">
      <Hold start="">
        {(value, onChange) => (
          <>
            <LMText>{value}</LMText>
            <LMNumericKeypadV2 onKeyPressed={key => onChange(value + key)} />
          </>
        )}
      </Hold>
    </Show>
    <Show name="PIN screen" style={{ height: 720 }}>
      <LMPinCodeContainer
        heading="Enter your PIN"
        subHeading="It keeps your account safe on this phone."
        backComponent={<LMBlueLink>Forgot PIN?</LMBlueLink>}
      />
    </Show>
    <Show name="PIN screen: wrong PIN" style={{ height: 720 }}>
      <LMPinCodeContainer
        heading="Enter your four-digit PIN"
        subHeading="That PIN is wrong. You have 2 more tries."
        isError
        isWrongPin
      />
    </Show>
    <Show name="PIN screen over the system keyboard" style={{ height: 420 }}>
      <Provider store={redesigned}>
        <LMPinCodeContainer
          heading="Enter your PIN"
          subHeading="It keeps your account safe on this phone."
          initialPin="12"
          backComponent={<LMBlueLink>Forgot PIN?</LMBlueLink>}
        />
      </Provider>
    </Show>
  </View>
);
