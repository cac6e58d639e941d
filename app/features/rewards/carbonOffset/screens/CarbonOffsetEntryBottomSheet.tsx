import { View } from 'react-native';

import { t } from '#/core/i18n/I18n';
import type { ScreenProps } from '#/core/navigation/lazyScreen';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { LMTitleText } from '#/core/sharedComponents/text/LMTitleText';
import { useAppDispatch } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { updateShowCarbonOffsetInfoBottomSheet } from '../actions';
import { InfoSheet } from '../components/InfoSheet';
import { Tile } from '../components/Tile';

const SECTIONS = ['01', '02', '03'];

const InfoSection = ({ number }: { number: string }) => (
  <View style={[s.flx_row, s.mt3]}>
    <Tile>
      <LMText I18nId={`carbonOffset.getStarted.sections.${number}.emoji`} style={s.f4} />
    </Tile>
    <View style={s.flx_i}>
      <LMText I18nId={`carbonOffset.getStarted.sections.${number}.header`} style={[s.f5, s.b]} />
      <LMText
        I18nId={`carbonOffset.getStarted.sections.${number}.description`}
        style={[s.f6, s.gray50]}
      />
    </View>
  </View>
);

export const CarbonOffsetEntryBottomSheet = ({ navigation }: Pick<ScreenProps, 'navigation'>) => {
  const dispatch = useAppDispatch();
  return (
    <InfoSheet
      closeTextId="carbonOffset.getStarted.continueButtonText"
      learnMoreTextId="carbonOffset.getStarted.learnMoreText"
      navigation={navigation}
      onClose={() => dispatch(updateShowCarbonOffsetInfoBottomSheet(false))}
    >
      <LMText I18nId="carbonOffset.getStarted.smallTitle" style={s.f5} />
      <LMTitleText>
        {t('carbonOffset.getStarted.largeTitle.line1')}
        {'\n'}
        {t('carbonOffset.getStarted.largeTitle.line2')}
      </LMTitleText>
      {SECTIONS.map(number => (
        <InfoSection key={number} number={number} />
      ))}
    </InfoSheet>
  );
};
