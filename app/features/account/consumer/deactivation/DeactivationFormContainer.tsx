/*
 * Lets the consumer pick a reason for closing the account and passes it to the verification screen
 * as a route parameter. The choice is held as an index into one list of text ids, from which the
 * picker's items, the shown label and the passed reason all follow. Nothing is sent to the
 * back-end from here.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { amplitudeClient } from '#/core/analytics/facade';
import { t } from '#/core/i18n/I18n';
import { ChevronIconThinDown } from '#/core/icons/ChevronIconThinDown';
import { NavigationService } from '#/core/navigation/NavigationService';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { LMPicker } from '#/core/sharedComponents/pickers/LMPicker';
import { InlineLink } from '#/core/sharedComponents/text/InlineLink';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';
import { AccountPage } from './AccountPage';

/**
 * Named because the choice is compared with it below: picking this reason adds a note with a link
 * to an article on lower limits.
 */
const NEEDS_A_BREAK = 'consumer.deactivateAccount.mainPage.picker.option-2';

/**
 * The order counts: the picker shows the reasons in it, and the first is chosen from the outset.
 */
const REASON_IDS = [
  'consumer.deactivateAccount.mainPage.picker.option-1',
  NEEDS_A_BREAK,
  'consumer.deactivateAccount.mainPage.picker.option-3',
  'consumer.deactivateAccount.mainPage.picker.option-4',
];

/** Asks for the reason, which the back-end takes in the consumer's own language. */
export const DeactivationFormContainer = () => {
  // Translated on each render and not once at module level, so the texts follow the language in
  // use. The items keep the order of the ids, which lets one index serve both lists.
  const reasons = REASON_IDS.map(id => ({ label: t(id), value: t(id) }));
  // Starting at 0 means there is always a reason, so the button needs no disabled state. With
  // index 1, REASON_IDS[1] is the id that brings up the note.
  const [chosen, setChosen] = useState(0);
  const reason = reasons[chosen];
  const question = t('consumer.deactivateAccount.mainPage.picker.label');

  return (
    <AccountPage
      header="consumer.deactivateAccount.mainPage.header"
      paragraphs={[
        'consumer.deactivateAccount.mainPage.body-1',
        'consumer.deactivateAccount.mainPage.body-2',
        'consumer.deactivateAccount.mainPage.body-3',
      ]}
      buttons={
        <LMButton
          semiRounded
          I18nId="consumer.deactivateAccount.mainPage.cta-1"
          onPress={() =>
            NavigationService.navigate('deactivationFormVerify', { reason: reason.value })
          }
          testID="continueButton"
        />
      }
    >
      <View style={s.mt4}>
        <LMPicker
          title={question}
          items={reasons}
          selectedItem={reason}
          onItemSelected={({ value }, index) => {
            // The logged value is the translated text, so the same reason is recorded in different
            // words for different languages.
            amplitudeClient.logEventWithProps('Selected Deactivate Reason', { reason: value });
            setChosen(index);
          }}
          renderInput={() => (
            <View style={[s.flx_row, s.aic, s.ba, s.b__gray80, s.br4, s.pa3]}>
              <View style={[s.flx_i, s.mr2]}>
                <LMText style={[s.f7, s.gray40]}>{question}</LMText>
                <LMText style={s.f5}>{reason.label}</LMText>
              </View>
              <ChevronIconThinDown color={palette.black} size={16} />
            </View>
          )}
          testID="reasonPicker"
        />
      </View>
      {REASON_IDS[chosen] === NEEDS_A_BREAK ? (
        <LMText I18nId="consumer.deactivateAccount.mainPage.note" style={[s.f6, s.gray40, s.mt3]}>
          <InlineLink
            I18nId="consumer.deactivateAccount.mainPage.link"
            onPress={() => NavigationService.navigate('reduceLimitArticleWebView')}
            style={[s.f6, s.b]}
          />
        </LMText>
      ) : null}
    </AccountPage>
  );
};
