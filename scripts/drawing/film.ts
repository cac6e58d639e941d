/** Runs in the page of a drawing: only a browser has the encoders. */
import {
  AudioBufferSource,
  BufferTarget,
  CanvasSource,
  Output,
  WebMOutputFormat,
} from 'mediabunny';

import { drawSeaside, SEASIDE } from '#/backend/ads/seaside';

const RATE = 24;

/** Soft noise that swells twice, as surf does. */
const surf = () => {
  const sound = new AudioBuffer({ sampleRate: 48_000, length: 48_000 * SEASIDE.seconds });
  let level = 0;
  sound.getChannelData(0).forEach((_, at, samples) => {
    level = 0.96 * level + 0.04 * (2 * Math.random() - 1);
    samples[at] = level * (0.45 - 0.35 * Math.cos((4 * Math.PI * at) / samples.length));
  });
  return sound;
};

const film = async () => {
  const canvas = new OffscreenCanvas(SEASIDE.width, SEASIDE.height);
  const output = new Output({ format: new WebMOutputFormat(), target: new BufferTarget() });
  const pictures = new CanvasSource(canvas, {
    codec: 'vp9',
    bitrate: 220_000,
    keyFrameInterval: 4,
  });
  const sound = new AudioBufferSource({ codec: 'opus', bitrate: 24_000 });
  output.addVideoTrack(pictures, { frameRate: RATE });
  output.addAudioTrack(sound);
  await output.start();
  await sound.add(surf());
  const frames = RATE * SEASIDE.seconds;
  for (let frame = 0; frame < frames; frame += 1) {
    const image = new Image();
    image.src = `data:image/svg+xml,${encodeURIComponent(drawSeaside(frame / frames))}`;
    await image.decode();
    canvas.getContext('2d')!.drawImage(image, 0, 0);
    await pictures.add(frame / RATE, 1 / RATE);
  }
  await output.finalize();
  return Array.from(new Uint8Array(output.target.buffer!));
};

Object.assign(window, { film });
