import { type TextStyle, View, type ViewStyle } from 'react-native';

import { isEmptyString } from '#/core/helpers/strings';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';
import { isEditorPreview } from './preview';

interface Props {
  componentName: string;
  errorType?: 'noResults' | 'missingInput';
  errorMessage?: string;
}

const OPENINGS = { noResults: 'No results found for', missingInput: 'Please select an option for' };

const box: ViewStyle = { height: 150, borderWidth: 10 };
const line: TextStyle = { width: '90%', textAlign: 'center' };

/** Tells an editor why a block is empty. In the app it draws nothing. */
export const EmptyComponentPlaceholder = ({ componentName, errorType, errorMessage }: Props) => {
  if (!isEditorPreview()) return null;
  const message = errorType
    ? `${OPENINGS[errorType]} ${componentName}`
    : (errorMessage ?? `Something went wrong with ${componentName}`);
  return (
    <View style={[box, s.bg_white, s.aic, s.jcc]}>
      {isEmptyString(message) ? null : (
        <LMText style={[line, s.b, { fontSize: 16 }]}>{message}</LMText>
      )}
      <LMText style={[line, { fontSize: 12 }]}>
        This component will be hidden for users on the mobile app
      </LMText>
    </View>
  );
};
