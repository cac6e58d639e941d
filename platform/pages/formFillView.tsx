import { type ComponentRef, type Ref, type RefObject, useImperativeHandle, useRef } from 'react';
import {
  findNodeHandle,
  type HostComponent,
  type NativeSyntheticEvent,
  UIManager,
} from 'react-native';

import { nativeView } from '../nativeView';
import type {
  FieldValues,
  FormFillHandle,
  FormFillViewProps,
  ScrapedCart,
} from './formFillView.types';
import { WebView } from './webView';
import type { WebViewHandle } from './webView.types';

const NativeView = nativeView<object>('FillrWebView');

type Target = ComponentRef<HostComponent<object>>;

interface SharedViewProps {
  ref: Ref<Target>;
  target: RefObject<Target | null>;
}

/** The web view keeps the native view's reference to itself, and our commands need it too. */
const SharedView = ({ ref, target, ...props }: SharedViewProps) => {
  useImperativeHandle(ref, () => target.current!, [target]);
  return NativeView ? <NativeView {...props} ref={target} /> : null;
};

/** In a shell without the form-fill view it is the plain web view, which finds and fills nothing. */
export const FormFillView = ({
  onFormDetected,
  onCartDetected,
  onValuesCaptured,
  ref,
  ...rest
}: FormFillViewProps) => {
  const plain = useRef<WebViewHandle>(null);
  const target = useRef<Target>(null);

  useImperativeHandle(ref, () => {
    const send = (name: keyof FormFillHandle, ...args: unknown[]) => {
      const node = findNodeHandle(target.current);
      if (node !== null) UIManager.dispatchViewManagerCommand(node, name, args);
    };
    const move = (name: 'goBack' | 'goForward' | 'reload') => () =>
      NativeView ? send(name) : plain.current?.[name]();
    return {
      triggerFormFill: payload => send('triggerFormFill', payload),
      goBack: move('goBack'),
      goForward: move('goForward'),
      reload: move('reload'),
      injectJavaScript: script =>
        NativeView ? send('injectJavaScript', script) : plain.current?.injectJavaScript(script),
    };
  }, []);

  const props = {
    target,
    onFormDetected: ({ nativeEvent }: NativeSyntheticEvent<{ fields: string[] }>) =>
      onFormDetected?.(nativeEvent.fields),
    onCartDetected: ({ nativeEvent }: NativeSyntheticEvent<ScrapedCart>) =>
      onCartDetected?.(nativeEvent),
    onValuesCaptured: ({ nativeEvent }: NativeSyntheticEvent<FieldValues>) =>
      onValuesCaptured?.(nativeEvent),
  };
  return (
    <WebView {...rest} ref={plain} nativeConfig={NativeView && { component: SharedView, props }} />
  );
};
