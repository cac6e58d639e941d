/*
 * Shows a team's places as a row of avatars, members first and free places after them, with a line
 * of text that counts them. The member count and the limit drive both parts, so the row and the
 * text agree. Nothing is drawn for a challenge without a current team.
 */
import { View } from 'react-native';

import { t } from '#/core/i18n/I18n';
import { PersonCircleIcon } from '#/core/icons/PersonCircleIcon';
import { LMAvatarRow } from '#/core/sharedComponents/logos/LMAvatarRow';
import { LMMarkupText } from '#/core/sharedComponents/text/LMMarkupText';
import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';
import type { GroupPointChallenge } from '../../types';
import { getGPCAvatarProps } from '../avatars';
import { getGPCUsers, getTeamMemberCount, getTeamMemberLimit } from '../team';

const SIZE = 40;

/** The next avatar covers a third: the initials move to what is left. */
const covered = { paddingRight: SIZE / 3 };

/**
 * One object serves for every free place; the copy made with an id further down keeps the entries
 * apart.
 */
const FREE_PLACE = {
  size: SIZE,
  style: s.bg_gray94,
  children: <PersonCircleIcon size={SIZE / 1.5} color={palette.white} />,
};

/**
 * The empty team is tested first, so it gets its own text even if the limit is 1. For a limit of
 * 5, counts 1 to 3 give 'middle', 4 gives 'last' and 5 or more gives 'full'.
 */
const getPlacesText = (spotsFilled: number, totalSpots: number) => {
  const left = totalSpots - spotsFilled;
  if (spotsFilled === 0) return t('loyaltyV2.gpc.spots.first', { totalSpots });
  if (left > 1) return t('loyaltyV2.gpc.spots.middle', { spotsFilled, totalSpots });
  if (left === 1) return t('loyaltyV2.gpc.spots.last', { spotsFilled, totalSpots });
  return t('loyaltyV2.gpc.spots.full');
};

/** The places of a team that the consumer may join. */
export const LoyaltyGPCAvatarRow = ({ challenge }: { challenge: GroupPointChallenge }) => {
  if (!challenge.teamCurrentStatus) return null;
  const limit = getTeamMemberLimit(challenge);
  const count = getTeamMemberCount(challenge);
  const members = getGPCAvatarProps({
    users: getGPCUsers(challenge),
    size: SIZE,
    labelStyle: [s.f6, s.black],
    maxRowSize: limit,
  });
  // Clamped at 0, so a count above the limit adds no free places instead of a negative length.
  const freePlaces = Array.from({ length: Math.max(limit - count, 0) }, () => FREE_PLACE);
  // An avatar in the last place has no neighbour on top of it and keeps its initials centred: with
  // a limit of 5, indexes 0 to 3 are shifted and 4 is not. Ids are given after joining both lists,
  // so they run on from members to free places without repeating.
  const avatars = [
    ...members.map((member, index) => ({
      ...member,
      style: [member.style, index < limit - 1 && covered],
    })),
    ...freePlaces,
  ].map((avatar, id) => ({ ...avatar, id }));
  return (
    <View testID="gpcAvatarRow">
      <LMAvatarRow avatars={avatars} />
      <LMMarkupText style={[s.f6, s.gray40, s.mt2]}>{getPlacesText(count, limit)}</LMMarkupText>
    </View>
  );
};
