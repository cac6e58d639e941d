/*
 * A content block for a button that opens a link. The link's values are collected once and serve
 * both the opening hook and the properties of the click event, so analytics gets the same values
 * as the hook. The page's title comes from the surrounding `ContentHost`, or is '' without one.
 */
import { use } from 'react';

import type { ButtonType } from '#/core/sharedComponents/buttons/buttonStyles';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { ContentHost } from '../ContentHost';
import * as inputs from '../editor/inputs';
import type { ContentBlockConfig } from '../types';
import { type BlockLink, useOpenBuilderInAppBrowser } from '../useOpenBuilderInAppBrowser';

interface Props extends BlockLink {
  text?: string;
  type?: ButtonType;
  url?: string;
  small?: boolean;
  context?: string;
}

export const Button = ({
  text,
  type,
  url,
  small,
  linkType,
  linkObjectId,
  context = 'Button on App Native Landing Page',
}: Props) => {
  const link = { pageTitle: use(ContentHost).title ?? '', url, linkObjectId, linkType };
  const { onPress } = useOpenBuilderInAppBrowser({
    ...link,
    context,
    eventName: 'Shop - Button - Click',
    eventProps: link,
  });
  // A text of mere spaces counts as none, so no blank button is drawn. The check comes after the
  // hook, which has to run on every render.
  if (!text?.trim()) return null;
  return (
    <LMButton type={type} semiRounded small={small} onPress={onPress}>
      {text}
    </LMButton>
  );
};

export const generateConfig = (): ContentBlockConfig => ({
  ...inputs.named('Button'),
  ...inputs.LEAF,
  hideFromInsertMenu: false,
  inputs: [
    inputs.textInput('text', { defaultValue: 'Shop Now', required: true }),
    inputs.BUTTON_TYPE,
    inputs.textInput('url', {
      friendlyName: 'Link URL',
      defaultValue: inputs.SERVICE_SITE,
      required: true,
    }),
    inputs.LINK_OBJECT_ID,
    inputs.switchInput('small', false),
    inputs.linkTypeInput('linkType', { required: true }),
  ],
});
