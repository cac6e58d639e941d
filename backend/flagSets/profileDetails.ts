/*
 * Sets the flags of the profile's details for signed-in consumers, with extras for Australia.
 */
import type { FeatureSets, Flags } from './types';

const FREQUENT_FLYER: Flags = {
  'qantas-frequent-flyer-enabled': true,
  'qantas-frequent-flyer-registration-enabled': true,
};

/**
 * Outside Australia the shared set is empty and the spread of false adds no key.
 */
export const profileDetails: FeatureSets = ({ anonymous, country }) => {
  if (anonymous) return {};
  const isAustralian = country === 'AU';
  return {
    both: isAustralian ? FREQUENT_FLYER : {},
    newest: {
      'self-service-deactivate-ui-enabled': true,
      '2FA-will-check-global-sms-status': true,
      ...(isAustralian && { 'gravatar-enabled': true }),
    },
  };
};
