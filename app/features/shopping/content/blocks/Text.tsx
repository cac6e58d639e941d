/*
 * Renders rich text from the editor with fixed sizes for its tags and with the alignments the
 * editor writes as class names. Missing or empty content falls back to a blank paragraph.
 */
import { named, STYLED_LEAF } from '../editor/inputs';
import type { ContentBlockConfig } from '../types';
import { EditorsHtml, EMPTY_TEXT } from './EditorsHtml';

/**
 * The keys must match the class names in the stored HTML.
 */
const CLASSES = {
  'ql-align-left': { textAlign: 'left' },
  'ql-align-center': { textAlign: 'center' },
  'ql-align-right': { textAlign: 'right' },
  'ql-align-justify': { textAlign: 'justify' },
} as const;

/**
 * The zero margin leaves the line height alone to set the spacing between lines and paragraphs.
 */
const sized = (fontSize: number, lineHeight: number) =>
  ({ fontSize, lineHeight, margin: 0, letterSpacing: 0, fontWeight: 'normal' }) as const;

const TAGS = { h1: sized(40, 52), h3: sized(24, 32), h5: sized(16, 24), p: sized(18, 32) };

export const Text = ({ content }: { content?: string }) => (
  <EditorsHtml html={content || EMPTY_TEXT} classesStyles={CLASSES} tagsStyles={TAGS} />
);

export const generateConfig = (): ContentBlockConfig => ({
  ...named('Text'),
  ...STYLED_LEAF,
  hideFromInsertMenu: false,
  inputs: [
    {
      name: 'content',
      type: 'richTextLM',
      required: true,
      defaultValue: '<p>Enter your text here...</p>',
    },
  ],
});
