/*
 * Draws a page's art: a picture, an animation or the street map. The pager mounts its pages
 * together, so an animation follows the visible flag instead of playing on mount.
 */
import { useEffect, useRef } from 'react';
import { Image, View, type ViewStyle } from 'react-native';

import { s } from '#/core/styles/tachyons';
import { Lottie } from '#/platform/views/lottie';
import type { LottieDocument, LottieHandle } from '#/platform/views/lottie.types';
import { InStoreMapPicture } from './InStoreMapPicture';
import type { PageContent } from './LumoraCardTutorialPageData';

const PLAY_DELAY = 500;

/**
 * The art fills this box absolutely and so adds no height of its own; the box grows into the free
 * room but keeps at least 160.
 */
const area: ViewStyle = { flexGrow: 1, minHeight: 160 };
const whole = [s.w_100, s.h_100];

const Animation = ({ data, visible }: { data: LottieDocument; visible: boolean }) => {
  const player = useRef<LottieHandle>(null);
  useEffect(() => {
    // Leaving the page rewinds the animation, so the next visit starts from the first frame.
    if (!visible) {
      player.current?.reset();
      return undefined;
    }
    const timer = setTimeout(() => player.current?.play(), PLAY_DELAY);
    // A page left within the delay must not start playing out of view.
    return () => clearTimeout(timer);
  }, [visible]);
  return <Lottie ref={player} loop={false} resizeMode="contain" source={data} style={whole} />;
};

/** Takes the room that the page's texts leave. A country without art of its own gets the map. */
export const PageArt = ({ content, visible }: { content: PageContent; visible: boolean }) => {
  // The map is the default and stays for the kind "map" and wherever the data is missing.
  let art = <InStoreMapPicture />;
  if (content.kind === 'picture' && content.data)
    art = <Image resizeMode="contain" source={content.data} style={whole} />;
  if (content.kind === 'animation' && content.data)
    art = <Animation data={content.data} visible={visible} />;
  return (
    <View aria-hidden style={area}>
      <View style={s.absolute_fill}>{art}</View>
    </View>
  );
};
