import { clearError } from '#/core/errors/actions';
import { getRegistrationRedesignV1Enabled } from '#/core/featureFlags/selectors';
import { LMPicker } from '#/core/sharedComponents/pickers/LMPicker';
import { LMPickerNew } from '#/core/sharedComponents/pickers/LMPickerNew';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { clearCreditHeader } from '../../actions';
import { SelectorFace } from './SelectorFace';

interface Props {
  choices: readonly string[];
  choice?: string;
  onChoose: (choice: string) => void;
  placeholder: string;
  /** Of the redesigned list. */
  title?: string;
}

/** The choice that a form begins with. Opening it puts away what the last try left on the screen. */
export const FirstChoicePicker = ({ choices, choice, onChoose, placeholder, title }: Props) => {
  const dispatch = useAppDispatch();
  const isRedesigned = useAppSelector(getRegistrationRedesignV1Enabled);
  const props = {
    name: placeholder,
    items: choices.map(label => ({ label, value: label })),
    selectedItem: choice ? { label: choice } : null,
    onItemSelected: ({ value }: { label: string; value: string }) => onChoose(value),
    renderInput: () => <SelectorFace placeholder={placeholder} choice={choice} />,
    onFocus: () => {
      dispatch(clearCreditHeader());
      if (isRedesigned) dispatch(clearError());
    },
  };
  return isRedesigned ? <LMPickerNew {...props} containerTitle={title} /> : <LMPicker {...props} />;
};
