import { settings } from '#/core/config/settings';
import { buildStoresUrl } from '#/core/requests/storeUrls';
import { SERVICE_DOMAINS } from '#/features/service/links/addresses/hosts';
import type { ContentBlockConfig, ContentBlockInput } from '../types';

export const SERVICE_SITE = `https://${SERVICE_DOMAINS[0]}`;

export const editorAsset = (path: string) => `${settings.contentHost}/assets/${path}`;

/** What every block's registration begins with. */
export const named = (name: string) => ({
  name,
  image: editorAsset(`icons/${encodeURIComponent(name)}.svg`),
});

export const LEAF = { static: true, canHaveChildren: false };

export const STYLED_LEAF = {
  ...LEAF,
  defaultStyles: { position: 'relative', minHeight: '20px', minWidth: '20px', overflow: 'hidden' },
} satisfies Partial<ContentBlockConfig>;

type Input = ContentBlockInput;

export const textInput = (name: string, more?: Partial<Input>): Input => ({
  name,
  type: 'string',
  required: false,
  ...more,
});

export const switchInput = (name: string, defaultValue: boolean, more?: Partial<Input>): Input => ({
  name,
  type: 'boolean',
  defaultValue,
  required: false,
  ...more,
});

export const STILL_PICTURES = ['jpeg', 'jpg', 'png', 'svg'];
export const PICTURES = [...STILL_PICTURES, 'gif'];

export const fileInput = (name: string, types: string[], more?: Partial<Input>): Input => ({
  name,
  type: 'file',
  bubble: true,
  allowedFileTypes: types,
  required: true,
  ...more,
});

export const fitInput = (name: string): Input => ({
  name,
  type: 'text',
  defaultValue: 'cover',
  enum: [
    { label: 'contain', value: 'contain', helperText: 'The image should never get cropped' },
    {
      label: 'cover',
      value: 'cover',
      helperText: 'The image should fill its box, cropping when needed',
    },
  ],
});

export const linkTypeInput = (name: string, more: Partial<Input>) =>
  textInput(name, { enum: ['store', 'product', 'generic'], defaultValue: 'generic', ...more });

export const aspectRatioInput = (defaultValue: number, helperText: string): Input => ({
  name: 'aspectRatio',
  type: 'number',
  defaultValue,
  helperText,
  required: true,
  advanced: true,
});

export const LINK_OBJECT_ID = textInput('linkObjectId', { friendlyName: 'Store ID or Product ID' });

export const BORDER_RADIUS: Input = {
  name: 'borderRadius',
  type: 'number',
  defaultValue: 20,
  required: true,
  helperText:
    "This controls the corner's roundness of the image and the heading box inside the image",
};

export const BUTTON_TYPE = textInput('type', {
  defaultValue: 'primary',
  enum: [
    'primary',
    'primary-dark',
    'transparent',
    'transparent-dark',
    'primary-purple',
    'secondary',
    'tertiary',
  ],
});

/** The editor fetches the choices itself, and runs the mapper's text on the answer. */
export const slugDropdown = (kind: string, path: string, version: string): Input => ({
  name: `${kind}Slug`,
  type: 'dynamic-dropdown',
  required: true,
  options: {
    url: buildStoresUrl(path, false, version),
    mapper: `({ data: { data, included = [] } }) => ({
      ${kind}: [...data, ...included].map(({ attributes }) => ({ name: attributes.name, value: attributes.slug })),
    })`,
  },
});
