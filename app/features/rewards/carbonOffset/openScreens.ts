import { NavigationService } from '#/core/navigation/NavigationService';
import type { CarbonOffsetProject } from './types';

export const openInformation = () => NavigationService.navigate('carbonOffsetInformationScreen');

export const openDirectory = () => NavigationService.navigate('carbonOffsetProjectDirectory');

export const openProject = (project: CarbonOffsetProject) =>
  NavigationService.navigate('carbonOffsetPatchProjectDetailsBottomSheet', { project });
