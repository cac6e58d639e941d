/*
 * Renders stored HTML without the tag and class styles of the newer text block, and stays out of
 * the insert menu. One empty paragraph at the very end is cut, so "<p>Hi</p><p></p>" becomes
 * "<p>Hi</p>", while an empty one further up stays. The blank fallback holds a line break and so
 * isn't cut.
 */
import { named, STYLED_LEAF } from '../editor/inputs';
import type { ContentBlockConfig } from '../types';
import { EditorsHtml, EMPTY_TEXT } from './EditorsHtml';

/** The earlier text block, which old pages still hold. */
export const Text = ({ content }: { content?: string }) => (
  <EditorsHtml html={(content || EMPTY_TEXT).replace(/<p><\/p>$/, '')} />
);

export const generateConfig = (): ContentBlockConfig => ({
  ...named('Text Block'),
  ...STYLED_LEAF,
  hideFromInsertMenu: true,
  inputs: [
    {
      name: 'content',
      type: 'html',
      required: true,
      defaultValue: '<p>This component is deprecated, please use Text component instead</p>',
    },
  ],
});
