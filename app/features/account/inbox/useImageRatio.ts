import { useEffect, useState } from 'react';
import { Image } from 'react-native';

/** Height over width of a picture; 0 until it is known, and where it can't be measured. */
export const useImageRatio = (uri: string | undefined): number => {
  const [measured, setMeasured] = useState({ uri: '', ratio: 0 });

  useEffect(() => {
    if (!uri) return;
    Image.getSize(
      uri,
      (width, height) => setMeasured({ uri, ratio: width ? height / width : 0 }),
      () => setMeasured({ uri, ratio: 0 }),
    );
  }, [uri]);

  return measured.uri === uri ? measured.ratio : 0;
};
