import { ScrollView, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { LMText } from '#/core/sharedComponents/text/LMText';
import { LMTitleText } from '#/core/sharedComponents/text/LMTitleText';
import { s } from '#/core/styles/tachyons';
import { TopRow } from '../components/TopRow';

const QUESTIONS = ['01', '02', '03'];

const QuestionSection = ({ number }: { number: string }) => (
  <View style={[s.bt, s.b__gray90, s.mt3, s.pt3]}>
    <LMText
      accessibilityRole="header"
      I18nId={`carbonOffset.information.questions.${number}`}
      style={[s.f5, s.b, s.mb1]}
    />
    <LMText
      I18nId={`carbonOffset.information.questions.answer${number}`}
      style={[s.f6, s.gray40]}
    />
  </View>
);

export const CarbonOffsetInformationScreen = () => (
  <SafeAreaView edges={['bottom']} style={[s.flx_i, s.bg_white]}>
    <TopRow titleId="carbonOffset.information.header" />
    <ScrollView contentContainerStyle={[s.ph3, s.pt2, s.pb4]} style={s.flx_i}>
      <LMTitleText I18nId="carbonOffset.information.title" />
      <LMText I18nId="carbonOffset.information.mainDescription" style={[s.f5, s.mt3, s.mb2]} />
      {QUESTIONS.map(number => (
        <QuestionSection key={number} number={number} />
      ))}
    </ScrollView>
  </SafeAreaView>
);
