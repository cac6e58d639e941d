import { type ComponentType, createElement } from 'react';
import { View } from 'react-native';

import { isRecord } from '#/core/helpers/foreignValues';
import { LMErrorBoundary } from '#/core/sharedComponents/containers/LMErrorBoundary';
import { asSize, readInputs } from '../readInputs';
import type { ContentBlockRegistration, ContentEntry } from '../types';

interface Props {
  model: string;
  content: ContentEntry;
  customComponents: ContentBlockRegistration[];
}

const MARGINS = ['marginTop', 'marginRight', 'marginBottom', 'marginLeft'];

/** Editors space their blocks; no other style of theirs is taken. */
const readMargins = (styles: unknown) =>
  isRecord(styles) && Object.fromEntries(MARGINS.map(name => [name, asSize(styles[name])]));

/**
 * A block is `{ component: { name, options }, styles }`. One that names no registration, or fails
 * while it is drawn, leaves its place empty.
 */
export const ContentRenderer = ({ model, content, customComponents }: Props) => {
  const drawBlock = (block: unknown, index: number) => {
    if (!isRecord(block) || !isRecord(block.component)) return null;
    const { name, options } = block.component;
    const registration = customComponents.findLast(known => known.name === name);
    if (!registration) return null;
    const { component, inputs } = registration;
    return (
      <LMErrorBoundary key={`${index} ${registration.name}`} fallback={null}>
        <View style={readMargins(block.styles)} testID={`block-${registration.name}`}>
          {createElement(component as ComponentType, readInputs(inputs, options))}
        </View>
      </LMErrorBoundary>
    );
  };
  const { blocks } = content.data;
  return <View testID={model}>{Array.isArray(blocks) ? blocks.map(drawBlock) : null}</View>;
};
