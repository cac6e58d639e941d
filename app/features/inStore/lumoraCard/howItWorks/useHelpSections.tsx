/*
 * Turns the help facts into the ordered list of foldable sections. Small builders make a titled
 * section, a paragraph, a linked text and a button; one function per topic combines them, and the
 * return at the end picks the topics that apply. Country, card, membership and the PIN flag decide
 * which sections exist, while membership and the wallet flag also change the wording inside some
 * of them. Presses leave through the store's dispatch, the navigation service or the phone link.
 */
import type { ReactNode } from 'react';
import { Text, View } from 'react-native';

import { analyticsEventNames } from '#/core/analytics/eventNames';
import { amplitudeClient } from '#/core/analytics/facade';
import { t } from '#/core/i18n/I18n';
import { showPurchaseReturnModal } from '#/core/navigation/actions';
import { NavigationService } from '#/core/navigation/NavigationService';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { LMOrderedList } from '#/core/sharedComponents/rows/LMOrderedList';
import { LMHtmlText } from '#/core/sharedComponents/text/LMHtmlText';
import { LMMarkupText } from '#/core/sharedComponents/text/LMMarkupText';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppDispatch } from '#/core/state/hooks';
import { s, sizes } from '#/core/styles/tachyons';
import { DISPUTES_PHONE_NUMBER } from '#/features/rewards/membership/constants';
import { showHelpCenterManagingOrders, showNewTicket } from '#/features/service/helpCentre/actions';
import type { HelpSectionItem } from '#/features/service/helpCentre/howItWorks/HelpHowItWorks';
import { openPhoneNumber } from '#/features/service/links/contact';
import { setLumoraCardPin } from '../actions';
import { ShopInStoreCarousel } from './ShopInStoreCarousel';
import type { HelpFacts } from './useHelpFacts';

const spaced = { gap: 12 };

/**
 * Stands outside the hook because it needs no facts. The return modal is opened through the
 * navigation service, not through the store's dispatch that the other actions use.
 */
const startReturn = () => {
  amplitudeClient.logEventWithProps(analyticsEventNames.ORDER_RETURNING_IN_STORE_V2, {
    context: 'lumoraCardHowItWorks',
  });
  NavigationService.dispatch(showPurchaseReturnModal());
};

export const useHelpSections = (facts: HelpFacts): HelpSectionItem[] => {
  const { country, isCardAdded, isMember, isDirectToWallet, canChangePin, values } = facts;
  const dispatch = useAppDispatch();
  const isGB = country === 'GB';

  // Logs the press first, then starts the PIN change through the store.
  const setPin = () => {
    amplitudeClient.logEventWithProps(analyticsEventNames.CLICKED_SET_OR_UPDATE_CARD_PIN, {
      source: 'In Store',
      sourceDetail: 'In Store App',
    });
    dispatch(setLumoraCardPin());
  };

  // The title gets the same interpolation values as the paragraphs, and the wrapper puts a gap of
  // 12 between the content's children.
  const section = (titleId: string, content: ReactNode): HelpSectionItem => ({
    title: t(titleId, values),
    content: <View style={spaced}>{content}</View>,
  });
  // The translation id doubles as the React key, which the sections built from arrays and the
  // mapped steps need. An id must therefore not occur twice in one list.
  const paragraph = (id: string) => (
    <LMMarkupText key={id} style={s.f6}>
      {t(id, values)}
    </LMMarkupText>
  );
  // Sets no key, so it belongs among fixed children, as in the disputes section, and not in an
  // array.
  const linked = (html: string, onLinkPress: () => void) => (
    <LMHtmlText fontSize={sizes.f6} html={html} onLinkPress={onLinkPress} />
  );
  const button = (id: string, onPress: () => void) => (
    <LMButton
      I18nId={id}
      interpolationValues={values}
      onPress={onPress}
      semiRounded
      type="primary-dark"
    />
  );

  const what = () =>
    section('lumoraCard.howItWorks.what.title', [
      paragraph('lumoraCard.howItWorks.what.p1'),
      paragraph('lumoraCard.howItWorks.what.p2'),
    ]);

  // For a country other than AU the last entry is false, which renders as nothing, so members
  // there see two paragraphs.
  const whereForMembers = () =>
    section('lumoraCard.howItWorks.where.title-active-member', [
      paragraph('lumoraCard.howItWorks.where.p1-active-member'),
      paragraph('lumoraCard.howItWorks.where.p2-active-member'),
      country === 'AU' && paragraph('lumoraCard.howItWorks.where.p3-active-member'),
    ]);

  // Array children need keys, hence the one on the carousel between the two paragraphs.
  const where = () =>
    section('lumoraCard.howItWorks.where.title', [
      paragraph('lumoraCard.howItWorks.where.p1'),
      <ShopInStoreCarousel key="pictures" />,
      paragraph('lumoraCard.howItWorks.where.p2'),
    ]);

  // GB gets a third paragraph and a closing sentence whose last part is a link. The link is a
  // nested Text so that it flows on within the same line and can be pressed by itself.
  const howMuch = () =>
    section('lumoraCard.howItWorks.how-much.title', [
      paragraph('lumoraCard.howItWorks.how-much.p1'),
      paragraph('lumoraCard.howItWorks.how-much.p2'),
      isGB && paragraph('lumoraCard.howItWorks.how-much.p3'),
      isGB && (
        <LMText key="article" style={s.f6}>
          {t('lumoraCard.howItWorks.how-much.p4')}
          <Text
            accessibilityRole="link"
            onPress={() => dispatch(showHelpCenterManagingOrders(country))}
            style={[s.b, s.underline]}
          >
            {t('lumoraCard.howItWorks.how-much.p4Link')}
          </Text>
        </LMText>
      ),
    ]);

  // A member has two steps, anyone else three. For a non-member only the second step depends on
  // the wallet flag: with the flag on the ids end in p1, p2, p3, with it off in p1, legacy.p2, p3.
  const steps = isMember
    ? [
        'lumoraCard.howItWorks.usage.p1-active-member',
        'lumoraCard.howItWorks.usage.p2-active-member',
      ]
    : [
        'lumoraCard.howItWorks.usage.p1',
        isDirectToWallet
          ? 'lumoraCard.howItWorks.usage.p2'
          : 'lumoraCard.howItWorks.usage.legacy.p2',
        'lumoraCard.howItWorks.usage.p3',
      ];
  // The mapped paragraphs become the list's children, so the order of the ids is the order of the
  // steps.
  const usage = () =>
    section(
      'lumoraCard.howItWorks.usage.title',
      <LMOrderedList numberStyle={[s.f6, s.mr2]} style={spaced}>
        {steps.map(paragraph)}
      </LMOrderedList>,
    );

  // Only GB gets the third paragraph; the button comes last in either case.
  const pin = () =>
    section(
      'lumoraCard.howItWorks.set-pin.title',
      <>
        {paragraph('lumoraCard.howItWorks.set-pin.p1')}
        {paragraph('lumoraCard.howItWorks.set-pin.p2')}
        {isGB && paragraph('lumoraCard.howItWorks.set-pin.p3')}
        {button('lumoraCard.howItWorks.set-pin.button', setPin)}
      </>,
    );

  const returns = () =>
    section(
      'lumoraCard.howItWorks.returns.title',
      <>
        {paragraph('lumoraCard.howItWorks.returns.p1')}
        {paragraph('lumoraCard.howItWorks.returns.p2')}
        {paragraph('lumoraCard.howItWorks.returns.p3')}
        {button('lumoraCard.howItWorks.returns.button', startReturn)}
      </>,
    );

  // The first text's link opens a new support ticket. The second shows the phone number and dials
  // through the same constant, so the number read and the number called cannot differ.
  const disputes = () =>
    section(
      'lumoraCard.howItWorks.disputes.title',
      <>
        {linked(t('lumoraCard.howItWorks.disputes.p1'), () => dispatch(showNewTicket()))}
        {linked(
          t('lumoraCard.howItWorks.disputes.p2', { phoneNumber: DISPUTES_PHONE_NUMBER }),
          () => openPhoneNumber(DISPUTES_PHONE_NUMBER),
        )}
      </>,
    );

  // The order here is the order on the page. The filter removes nothing but the value false, so
  // each condition must be a real boolean: an undefined one would stay in the list as an item. For
  // a US member with a card and the PIN flag on, the result is where, how much, usage, PIN,
  // returns and disputes.
  return [
    isGB && isCardAdded && what(),
    isMember ? whereForMembers() : where(),
    howMuch(),
    usage(),
    isCardAdded && canChangePin && pin(),
    isCardAdded && returns(),
    country === 'US' && isMember && disputes(),
  ].filter(item => item !== false);
};
