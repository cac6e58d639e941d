import { nativeModule } from '../nativeModule';

interface NativeBadge {
  setBadgeCount(count: number): void;
}

/** The number on the app's icon. */
export const setAppIconBadge = (count: number) =>
  nativeModule<NativeBadge>('BadgeHelper')?.setBadgeCount(count);
