import { bypassCancelMembership } from '../../membership/actions';
import { getMembershipStatus } from '../../membership/selectors';
import { useAppDispatch, useAppSelector } from '../../state/hooks';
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
