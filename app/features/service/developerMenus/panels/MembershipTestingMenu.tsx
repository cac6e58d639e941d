import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { bypassCancelMembership } from '#/features/rewards/membership/actions';
import { getMembershipStatus } from '#/features/rewards/membership/selectors';
import { Fact, MenuButton } from './pieces';

export const MembershipTestingMenu = () => {
  const dispatch = useAppDispatch();
  return (
    <>
      <Fact label="Membership Status" value={useAppSelector(getMembershipStatus)} />
      <MenuButton onPress={() => dispatch(bypassCancelMembership())}>Cancel Membership</MenuButton>
    </>
  );
};
