import { getBuildNumber, getVersion } from '#/core/config/deviceFacts';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useRunningUpdate } from '../builds/useRunningUpdate';
import { Fact, MenuButton } from '../panels/pieces';

export const UpdateStatus = () => {
  const update = useRunningUpdate();
  const source = update ? `CodePush ${update.label}` : 'not CodePush';
  const status = `${getVersion()}.${getBuildNumber()} - ${source}`;
  return (
    <>
      <Fact label="Code Push Status" value={update === undefined ? 'No status' : status} />
      <MenuButton onPress={() => NavigationService.navigate('codepush')}>
        Codepush for pull requests
      </MenuButton>
    </>
  );
};
