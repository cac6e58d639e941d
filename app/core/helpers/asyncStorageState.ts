import AsyncStorage from '@react-native-async-storage/async-storage';
import { useCallback, useEffect, useMemo, useRef, useState } from 'react';

import { recordError } from '#/platform/measuring/crashLog';

type StorageState<Value> = [value: Value, setValue: (value: Value) => Value, isLoading: boolean];

/** One text kept in storage. The default stands in while it is read, and where nothing is stored. */
export const useAsyncStorageState = (key: string, defaultValue: string): StorageState<string> => {
  const [value, setValue] = useState(defaultValue);
  const [isLoading, setIsLoading] = useState(true);
  const wasSet = useRef(false);

  useEffect(() => {
    let isCurrent = true;
    wasSet.current = false;
    const read = async () => {
      const stored = await AsyncStorage.getItem(key).catch(() => null);
      if (!isCurrent) return;
      // What was set while the old text was being read is newer.
      if (!wasSet.current) setValue(stored ?? defaultValue);
      setIsLoading(false);
    };
    void read();
    return () => {
      isCurrent = false;
    };
  }, [key, defaultValue]);

  const store = useCallback(
    (newValue: string) => {
      wasSet.current = true;
      AsyncStorage.setItem(key, newValue).catch(recordError);
      setValue(newValue);
      return newValue;
    },
    [key],
  );

  return [value, store, isLoading];
};

/** The same for a whole number. */
export const useAsyncStorageNumberState = (
  key: string,
  defaultValue: number,
): StorageState<number> => {
  const [text, storeText, isLoading] = useAsyncStorageState(key, String(defaultValue));
  const value = useMemo(() => Number.parseInt(text, 10), [text]);
  const store = useCallback(
    (newValue: number) => {
      storeText(String(newValue));
      return newValue;
    },
    [storeText],
  );
  return [value, store, isLoading];
};
