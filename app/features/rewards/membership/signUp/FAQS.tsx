import { analyticsEventNames as events } from '#/core/analytics/eventNames';
import { amplitudeClient } from '#/core/analytics/facade';
import { getFriendlyPlatformName } from '#/core/helpers/platform';
import { t } from '#/core/i18n/I18n';
import { LMAccordion } from '#/core/sharedComponents/cards/LMAccordion';
import { LMHtmlText } from '#/core/sharedComponents/text/LMHtmlText';
import { useAppDispatch } from '#/core/state/hooks';
import { s, sizes } from '#/core/styles/tachyons';
import { showHelpCenterArticle } from '#/features/service/helpCentre/actions';

const WHERE_TO_USE_ARTICLE = '8262431060249';

const EVENTS = [
  events.MEMBERSHIP_COMMON_Q1,
  events.MEMBERSHIP_COMMON_Q2,
  events.MEMBERSHIP_COMMON_Q3,
];

export const FAQS = () => {
  const dispatch = useAppDispatch();
  const platform = getFriendlyPlatformName();
  return (
    <LMAccordion>
      {EVENTS.map((event, index) => (
        <LMAccordion.Section
          key={event}
          title={t(`membership.signUp.faqs.question${index + 1}`)}
          onPress={() => amplitudeClient.logEvent(event)}
        >
          <LMHtmlText
            html={t(`membership.signUp.faqs.answer${index + 1}`, { platform })}
            fontSize={sizes.f6}
            lineHeight={s.lh_f6}
            // Only the second answer has a link.
            onLinkPress={() => dispatch(showHelpCenterArticle(WHERE_TO_USE_ARTICLE))}
          />
        </LMAccordion.Section>
      ))}
    </LMAccordion>
  );
};
