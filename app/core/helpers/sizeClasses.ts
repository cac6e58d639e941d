interface Screen {
  width: number;
  height: number;
  /** Device pixels per point. */
  density: number;
  isIOS: boolean;
}

const floor2Decimal = (value: number) => Math.floor(value * 100) / 100;

const RATIOS = {
  '9:16': floor2Decimal(9 / 16),
  '9:19.5': floor2Decimal(9 / 19.5),
  '2:3': floor2Decimal(2 / 3),
};

export const getSizeClasses = ({ width, height, density, isIOS }: Screen) => {
  const ratio = floor2Decimal(width / height);
  const isSlimPhone = ratio < RATIOS['9:16'];

  const isMediumLargeIphone = isIOS && ratio === RATIOS['9:19.5'] && width >= 375 && width < 390;
  const isMediumIphone = isIOS && ratio === RATIOS['9:16'] && width >= 375;
  const isSmallIphone = isIOS && ratio === RATIOS['9:16'] && width < 375;
  const isVerySmallIphone = isIOS && ratio === RATIOS['2:3'];

  return {
    isSlimPhone,
    isLargePhone: isIOS ? ratio === RATIOS['9:19.5'] && width >= 390 : density >= 2 && isSlimPhone,
    isMediumLargePhone: isMediumLargeIphone,
    isMediumLargeIphone,
    isMediumPhone: isMediumIphone || (!isIOS && density >= 2 && !isSlimPhone),
    isMediumIphone,
    isSmallPhone: isSmallIphone || (!isIOS && density >= 1.5 && density < 2),
    isSmallIphone,
    isVerySmallPhone: isVerySmallIphone || (!isIOS && density < 1.5),
    isVerySmallIphone,
  };
};
