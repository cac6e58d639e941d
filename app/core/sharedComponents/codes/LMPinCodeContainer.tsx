import { type ReactNode, useState } from 'react';
import {
  Dimensions,
  KeyboardAvoidingView,
  type LayoutChangeEvent,
  type NativeSyntheticEvent,
  type StyleProp,
  type TextLayoutEventData,
  View,
  type ViewStyle,
} from 'react-native';
import { type Edge, SafeAreaView } from 'react-native-safe-area-context';

import { getRegistrationRedesignV1Enabled } from '#/core/featureFlags/selectors';
import { isWeb } from '#/core/helpers/platform';
import { isShortPhone } from '#/core/helpers/screen';
import { useKeyboardStatus } from '#/core/helpers/useKeyboardStatus';
import { useAppSelector } from '#/core/state/hooks';
import { useFontScale } from '#/core/styles/fontScale';
import { s, sizes } from '#/core/styles/tachyons';
import { FONT_STEPS, fontSizes, lineHeights } from '#/core/styles/typeScale';
import { LMContainer } from '../containers/LMContainer';
import { LMLoadingContainer } from '../containers/LMLoadingContainer';
import { LMHeader } from '../text/LMHeader';
import { LMNumericKeypad } from './LMNumericKeypad';
import { LMPinCodeEntries } from './LMPinCodeEntries';

const PIN_LENGTH = 4;

/** Holds a heading with two lines under it, so that the keypad stays in its place when the texts change. */
const headingRoom: ViewStyle = {
  minHeight: lineHeights.f1 + sizes.mt1 + 2 * lineHeights.f5 + sizes.mb2,
};

interface Props {
  heading?: ReactNode;
  subHeading?: ReactNode;
  isError?: boolean;
  isLoading?: boolean;
  /** Each time it changes, it replaces what was typed. */
  initialPin?: string;
  /** The last PIN was refused. */
  isWrongPin?: boolean;
  isWelcomeBack?: boolean;
  /** Under the entry. */
  backComponent?: ReactNode;
  onPinFilled?: (pin: string) => void;
  /** It stands under a header, which keeps clear of the status bar for it. */
  hasHeader?: boolean;
}

interface BodyProps {
  isLoading: boolean;
  style: StyleProp<ViewStyle>;
  children: ReactNode;
}

const Body = ({ isLoading, style, children }: BodyProps) =>
  isLoading ? (
    <LMLoadingContainer isLoading style={style}>
      {children}
    </LMLoadingContainer>
  ) : (
    <LMContainer style={[s.flx_i, style]}>{children}</LMContainer>
  );

/** The first step at which the phone's text size makes a heading no larger than it is drawn. */
const getFirstStep = (fontScale: number) =>
  FONT_STEPS.findIndex((name, index) => index > 0 && fontSizes[name] * fontScale <= fontSizes.f1);

/** Makes the heading smaller, step by step, until it fits on a line. */
const useHeadingFit = () => {
  const firstStep = getFirstStep(useFontScale());
  const [step, setStep] = useState(firstStep);
  const shrink = () => setStep(Math.min(step + 1, FONT_STEPS.length - 1));
  const onTextLayout = ({ nativeEvent }: NativeSyntheticEvent<TextLayoutEventData>) => {
    const { lines } = nativeEvent;
    if (lines.length === 0) return;
    const room = Dimensions.get('window').width - sizes.f2;
    const fits = lines.length === 1 && Math.ceil(lines[0].width) <= room;
    if (!fits) shrink();
  };
  // Browsers don't tell of a text's lines.
  const onTitleLayout = ({ nativeEvent }: LayoutChangeEvent) => {
    if (isWeb && nativeEvent.layout.height > 1.5 * lineHeights[FONT_STEPS[step]]) shrink();
  };
  return { headerStyle: s[FONT_STEPS[step]], onTextLayout, onTitleLayout };
};

/** What the screens that ask for a PIN have in common. */
export const LMPinCodeContainer = ({
  heading,
  subHeading,
  isError = false,
  isLoading = false,
  initialPin = '',
  isWrongPin = false,
  isWelcomeBack = false,
  backComponent,
  onPinFilled,
  hasHeader = false,
}: Props) => {
  const isRedesigned = useAppSelector(getRegistrationRedesignV1Enabled);
  const isKeyboardShown = useKeyboardStatus();
  const headingFit = useHeadingFit();

  const [pin, setPin] = useState(initialPin);
  const [takenPin, setTakenPin] = useState(initialPin);
  if (takenPin !== initialPin) {
    setTakenPin(initialPin);
    setPin(initialPin);
  } else if (isWrongPin && pin.length === PIN_LENGTH) {
    setPin('');
  }

  const changePin = (text: string) => {
    // React keeps an update that changes nothing, and would bring the PIN back after `initialPin` replaced it.
    if (text !== pin) setPin(text);
    if (text.length === PIN_LENGTH) onPinFilled?.(text);
  };

  const edges: Edge[] = hasHeader
    ? ['right', 'bottom', 'left']
    : ['top', 'right', 'bottom', 'left'];

  if (!isRedesigned) {
    return (
      <SafeAreaView edges={edges} style={[s.flx_i, s.bg_white]}>
        <Body isLoading={isLoading} style={[s.pa0, s.mh3, hasHeader ? s.mb3 : s.mv3]}>
          <View style={headingRoom}>
            <LMHeader
              {...headingFit}
              subheader={subHeading}
              isError={isError}
              subheaderStyle={s.mt1}
            >
              {heading}
            </LMHeader>
          </View>
          <LMNumericKeypad
            maxLength={PIN_LENGTH}
            value={pin}
            onValueChange={changePin}
            containerStyle={isShortPhone ? s.pt0 : s.pt3}
          />
          {backComponent}
        </Body>
      </SafeAreaView>
    );
  }

  const cellWidth = (Dimensions.get('window').width - sizes.ph3 - 52) / PIN_LENGTH;
  return (
    <SafeAreaView edges={edges} style={[s.flx_i, s.bg_white]}>
      <KeyboardAvoidingView behavior="padding" style={s.flx_i}>
        <Body isLoading={isLoading} style={[s.pa0, s.mh3]}>
          <View style={[s.flx_i, isWelcomeBack && s.pt4]}>
            <LMHeader
              subheader={subHeading}
              isError={isError}
              headerStyle={s.f2}
              subheaderStyle={s.mt1}
            >
              {heading}
            </LMHeader>
            <LMPinCodeEntries
              autoFocus
              isSecret
              restrictToNumbers
              codeLength={PIN_LENGTH}
              value={pin}
              onTextChange={changePin}
              cellWidth={cellWidth}
              cellHeight={80}
              cellSpacing={10}
              containerStyle={[s.mt3, s.w_100]}
              testID="pinCodeEntry"
            />
          </View>
          <View style={s.pb2}>{backComponent}</View>
          {isKeyboardShown ? <View style={{ height: 100 }} /> : null}
        </Body>
      </KeyboardAvoidingView>
    </SafeAreaView>
  );
};
