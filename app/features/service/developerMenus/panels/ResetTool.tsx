import { Heading, MenuButton } from './pieces';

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
