import { View } from 'react-native';

import { useViewEvent } from '#/core/analytics/useViewEvent';
import { NavigationService } from '#/core/navigation/NavigationService';
import { StepButton } from '#/core/sharedComponents/buttons/StepButton';
import { StepPage } from '#/core/sharedComponents/containers/StepPage';
import { LMSeparator } from '#/core/sharedComponents/text/LMSeparator';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';
import type { ReturnStepProps } from '../types';

const STEPS = [
  ['orders.return.byMail.detailsTitle1', 'orders.return.byMail.detailsText1'],
  ['orders.return.byMail.detailsTitle2', 'orders.return.byMail.detailsText2'],
  ['orders.return.byMail.detailsTitle3', 'orders.return.byMail.detailsText3'],
];

export const ReturnByMail = ({ order }: ReturnStepProps) => {
  useViewEvent('Viewed Returning by mail - V2');
  return (
    <StepPage
      titleId="orders.return.byMail.title"
      button={
        <StepButton
          I18nId="orders.return.byMail.cta"
          onPress={() => NavigationService.navigate('returnDetails', { order })}
        />
      }
    >
      <LMText I18nId="orders.return.byMail.text" style={s.f5} />
      <LMSeparator style={s.mv3} />
      {STEPS.map(([titleId, textId], index) => (
        <View key={titleId} style={[s.flx_row, s.mt2, s.mb3]}>
          <View style={[s.w2, s.h2, s.br4, s.aic, s.jcc, s.mr3, s.bg_tertiary]}>
            <LMText style={[s.f6, s.b]}>{index + 1}</LMText>
          </View>
          <View style={[s.flx_i, s.mt1]}>
            <LMText I18nId={titleId} style={[s.f5, s.b, s.mb1]} />
            <LMText I18nId={textId} style={[s.f6, s.gray30]} />
          </View>
        </View>
      ))}
    </StepPage>
  );
};
