import type { ReactNode } from 'react';
import { View } from 'react-native';

import { t } from '#/core/i18n/I18n';
import { LMOrderedList } from '#/core/sharedComponents/rows/LMOrderedList';
import { LMHtmlText } from '#/core/sharedComponents/text/LMHtmlText';
import { LMMarkupText } from '#/core/sharedComponents/text/LMMarkupText';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { s, sizes } from '#/core/styles/tachyons';
import { getActiveLumoraCardName } from '#/features/rewards/membership/activeMemberSelectors';
import { showHelpCenterArticle } from '#/features/service/helpCentre/actions';
import { HelpHowItWorks } from '#/features/service/helpCentre/howItWorks/HelpHowItWorks';
import { regionalText } from '../regionalText';

const ABOUT_EARNINGS = '5695664391961';

const spaced = { gap: 12 };

const REDEEMING = ['p2', 'p3', 'p4', 'p5', 'p6', 'p7', 'p8'].map(part => `redeem.${part}`);
const LEAVING = ['p1', 'p2', 'p3'].map(part => `optOutIn.${part}`);

/** The route's header reads `logParams`. */
export const CashbackHowItWorks = (_props: { logParams?: { context?: string } }) => {
  const dispatch = useAppDispatch();
  const values = { activeLMCardName: useAppSelector(getActiveLumoraCardName) };

  const paragraph = (id: string) => {
    const text = regionalText(`cashback.howItWorks.${id}`, values);
    return text ? (
      <LMMarkupText key={id} style={s.f6}>
        {text}
      </LMMarkupText>
    ) : null;
  };
  const steps = (ids: string[]) => (
    <LMOrderedList numberStyle={[s.f6, s.mr2]} style={spaced}>
      {ids.map(paragraph)}
    </LMOrderedList>
  );
  const section = (name: string, content: ReactNode) => ({
    title: t(`cashback.howItWorks.${name}.title`),
    content: <View style={spaced}>{content}</View>,
  });

  const receive = (
    <>
      {paragraph('receive.p1')}
      <LMHtmlText
        fontSize={sizes.f6}
        html={t('cashback.howItWorks.receive.p2')}
        lineHeight={s.lh_f6}
        onLinkPress={() => dispatch(showHelpCenterArticle(ABOUT_EARNINGS))}
      />
    </>
  );
  return (
    <HelpHowItWorks
      HeaderContent={
        <>
          <LMText
            accessibilityRole="header"
            I18nId="cashback.howItWorks.title"
            style={[s.f2, s.b, s.mv3]}
          />
          {paragraph('body')}
        </>
      }
      items={[
        section('offer', paragraph('offer.p1')),
        section('location', paragraph('location.p1')),
        section('progress', ['progress.p1', 'progress.p2'].map(paragraph)),
        section('receive', receive),
        section(
          'redeem',
          <>
            {paragraph('redeem.p1')}
            {steps(REDEEMING)}
          </>,
        ),
        section('redemptionExpire', paragraph('redemptionExpire.p1')),
        section('earningsExpire', paragraph('earningsExpire.p1')),
        section('optOutIn', steps(LEAVING)),
      ]}
    />
  );
};
