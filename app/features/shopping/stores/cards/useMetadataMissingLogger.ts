import { analyticsEventNames } from '#/core/analytics/eventNames';
import { amplitudeClient, type EventProperties } from '#/core/analytics/facade';

const logMetadataMissing = (attribute_name: string, properties: EventProperties = {}) =>
  amplitudeClient.logEventWithProps(analyticsEventNames.SHOP_METADATA_MISSING, {
    attribute_name,
    ...properties,
  });

export const useMetadataMissingLogger = () => logMetadataMissing;
