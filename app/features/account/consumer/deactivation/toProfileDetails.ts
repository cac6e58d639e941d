import { NavigationService } from '#/core/navigation/NavigationService';

/** Wherever the reactivation began, it ends on the details, over the profile. */
export const toProfileDetails = () => {
  NavigationService.popToTop();
  NavigationService.navigate('profile');
  NavigationService.navigate('updateProfile');
};
