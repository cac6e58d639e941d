import { showAlert } from '../../../platform/alert';
import { Heading, MenuButton } from './pieces';

export const RESET_FAILED = 'Reset failed';

/** Tells in an alert how a change of the storage went. */
export const tellOutcome = (change: Promise<unknown>, done: string, failed = RESET_FAILED) =>
  void change.then(
    () => showAlert(done),
    () => showAlert(failed),
  );

interface Props {
  title: string;
  description: string;
  /** The title again, unless it is given. */
  button?: string;
  onPress: () => void;
}

export const ResetTool = ({ title, description, button = title, onPress }: Props) => (
  <>
    <Heading description={description}>{title}</Heading>
    <MenuButton onPress={onPress} type="primary-dark">
      {button}
    </MenuButton>
  </>
);
