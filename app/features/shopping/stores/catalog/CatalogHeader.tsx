import { type StyleProp, View, type ViewStyle } from 'react-native';

import { useGoBack } from '#/core/sharedComponents/containers/useGoBack';
import { useAppDispatch } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { clearAddFavoriteFailure } from '#/features/shopping/favorites/actions';
import { CatalogBackButton } from './CatalogBackButton';
import { FittedTitle } from './FittedTitle';

export interface CatalogHeaderProps {
  titleText?: string;
  backTitle?: string;
  /** In place of going back. */
  backAction?: () => void;
  hideBackButton?: boolean;
}

export const CatalogHeader = ({
  titleText,
  backTitle,
  backAction,
  hideBackButton,
  style,
}: CatalogHeaderProps & { style?: StyleProp<ViewStyle> }) => {
  const dispatch = useAppDispatch();
  const goBack = useGoBack();
  const leave = () => {
    dispatch(clearAddFavoriteFailure());
    (backAction ?? goBack)();
  };
  return (
    <View style={[s.bg_white, s.pb2, style]}>
      {hideBackButton ? null : <CatalogBackButton text={backTitle} onPress={leave} />}
      <FittedTitle text={titleText} style={s.mh3} />
    </View>
  );
};
