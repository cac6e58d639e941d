import { View } from 'react-native';

import { t } from '#/core/i18n/I18n';
import { LMInput } from '#/core/sharedComponents/inputs/LMInput';
import { LMPasswordInput } from '#/core/sharedComponents/inputs/LMPasswordInput';
import { LMSearchBar } from '#/core/sharedComponents/inputs/LMSearchBar';
import { LMSecuredInput } from '#/core/sharedComponents/inputs/LMSecuredInput';
import { LMTextInput } from '#/core/sharedComponents/inputs/LMTextInput';
import { LMValidatedInput } from '#/core/sharedComponents/inputs/LMValidatedInput';
import { LMValidatedTextInput } from '#/core/sharedComponents/inputs/LMValidatedTextInput';
import { palette } from '#/core/styles/palette';
import { Hold, Show } from '../Show';

const LONG = 'maximiliana.featherstonehaugh-montgomery@department.example';
const LONG_ERROR =
  'This address belongs to another account. Log in with it, or choose another one to go on.';

const Boxed = () => (
  <>
    <Show name="Boxed: empty, filled, with a long text">
      <Hold start="">
        {(value, onChange) => (
          <LMValidatedTextInput
            placeholder={t('register.nameContainer.givenNamePlaceholder')}
            value={value}
            onChangeText={onChange}
            clearInput={() => onChange('')}
            testID="boxed"
          />
        )}
      </Hold>
      <Hold start={LONG}>
        {(value, onChange) => (
          <LMValidatedTextInput placeholder="Email" value={value} onChangeText={onChange} />
        )}
      </Hold>
    </Show>
    <Show name="Boxed: error, empty and filled">
      <LMValidatedTextInput placeholder="Email" value="" error={LONG_ERROR} />
      <LMValidatedTextInput placeholder="Email" value={LONG} error="Short" />
    </Show>
    <Show name="Boxed: not editable, own placeholder, many lines">
      <LMTextInput placeholder="Email" value={LONG} editable={false} />
      <LMTextInput placeholder="Promo code" standardPlaceholder value="" />
      <LMTextInput placeholder="What happened?" multiline style={{ height: 120 }} value="" />
      <LMTextInput
        placeholder="What happened?"
        multiline
        style={{ height: 120 }}
        value={`${LONG_ERROR} ${LONG_ERROR}`}
      />
    </Show>
    <Show name="Boxed: light" style={{ backgroundColor: palette.black, padding: 12 }}>
      <LMTextInput placeholder="Email" theme="light" value="" />
    </Show>
  </>
);

const Underlined = () => (
  <>
    <Show name="On a line: empty, filled, hint, error">
      <Hold start="">
        {(value, onChange) => (
          <LMValidatedInput
            placeholder={t('register.nameContainer.givenNamePlaceholder')}
            helper="As it stands on your ID"
            value={value}
            onChangeText={onChange}
            testID="underlined"
          />
        )}
      </Hold>
      <LMValidatedInput placeholder="Email" value={LONG} />
      <LMValidatedInput placeholder="Email" value={LONG} error={LONG_ERROR} helper="Hidden" />
    </Show>
    <Show name="On a line: not editable, own placeholder, no line">
      <LMInput placeholder="Email" value="jane@mail.example" editable={false} />
      <LMInput placeholder="Search" standardPlaceholder value="" />
      <LMInput placeholder="Search" hideAnimatedLabel borderless value="" />
    </Show>
    <Show name="On a line: light" style={{ backgroundColor: palette.black, padding: 12 }}>
      <LMInput placeholder="Amount" theme="light" value="" />
      <LMInput placeholder="Amount" theme="light" value="120" />
    </Show>
  </>
);

const PASSWORDS = ['monkey', 'blue rabbit', 'seventeen quiet harbours'];

const Passwords = () => (
  <>
    <Show name="Password in a box: empty, weak, good, great">
      {['', ...PASSWORDS].map(start => (
        <Hold key={start} start={start}>
          {(value, onChange) => (
            <LMPasswordInput
              placeholder={t('login.passwordPlaceholder', { defaultValue: 'Password' })}
              value={value}
              onChangeText={onChange}
              registrationRedesignV1Enabled
            />
          )}
        </Hold>
      ))}
    </Show>
    <Show name="Password on a line: empty, weak, good, great">
      {['', ...PASSWORDS].map(start => (
        <Hold key={start} start={start}>
          {(value, onChange) => (
            <LMSecuredInput
              placeholder="Password"
              value={value}
              onChangeText={onChange}
              showPasswordStrengthMeter
            />
          )}
        </Hold>
      ))}
    </Show>
  </>
);

export const Topic = () => (
  <View>
    <Boxed />
    <Underlined />
    <Passwords />
    <Show name="Search bar">
      <LMSearchBar placeholderText="Search help" />
    </Show>
  </View>
);
