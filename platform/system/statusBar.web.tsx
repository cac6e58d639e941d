import { useEffect } from 'react';
import { StatusBar as SystemBar, type StatusBarProps } from 'react-native';

const mounted: StatusBarProps[] = [];

const apply = () => SystemBar.setBarStyle(mounted.at(-1)?.barStyle ?? 'default');

/** The browser's own component does nothing. As on a phone, the one that came last decides. */
export const StatusBar = ({ barStyle }: StatusBarProps) => {
  useEffect(() => {
    const entry = { barStyle };
    mounted.push(entry);
    apply();
    return () => {
      mounted.splice(mounted.indexOf(entry), 1);
      apply();
    };
  }, [barStyle]);
  return null;
};
