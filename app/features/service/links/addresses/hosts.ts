/** Web domains of the brands. A link on one of them, or below it, is ours. */
export const SERVICE_DOMAINS = ['lumora.example', 'varnel.example'];

/** Pages that belong to a payment under way stay pages. */
export const CHECKOUT_HOSTS = [
  'checkout.lumora.example',
  'checkout.varnel.example',
  'checkout.us.lumora.example',
  'widget.lumora.example',
  'widget.varnel.example',
];

const ATTRIBUTION_APPS = ['lumora-us', 'lumora-anz', 'varnel'];

export const ATTRIBUTION_HOSTS = [
  ...ATTRIBUTION_APPS.flatMap(app => [
    `${app}.app.link.example`,
    `${app}-alternate.app.link.example`,
    `${app}.test-app.link.example`,
    `${app}-alternate.test-app.link.example`,
  ]),
  'get.lumora.example',
  'get-us.lumora.example',
  'share.lumora.example',
  'get.varnel.example',
  'get-eu.varnel.example',
  'share.varnel.example',
];

export const DYNAMIC_LINK_DOMAINS = ['lumora.page.link.example', 'varnel.page.link.example'];
