import { analyticsEventNames as events } from '../../analytics/eventNames';
import { amplitudeClient } from '../../analytics/facade';
import { showHelpCenterArticle } from '../../helpCentre/actions';
import { getFriendlyPlatformName } from '../../helpers/platform';
import { t } from '../../i18n/I18n';
import { LMAccordion } from '../../sharedComponents/cards/LMAccordion';
import { LMHtmlText } from '../../sharedComponents/text/LMHtmlText';
import { useAppDispatch } from '../../state/hooks';
import { s, sizes } from '../../styles/tachyons';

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
