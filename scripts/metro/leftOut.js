/** Files that a library imports and the app never runs. */
const LEFT_OUT = [
  // Of all that this would load in a browser the navigator takes one member, which it can do without.
  { by: /@react-navigation.stack/, name: /\/InteractionManager$/, platform: 'web' },
  // Numbers and dates are written by app/core/i18n, not by the library of the texts.
  {
    by: /i18n-js.dist.import.helpers.index/,
    name: /camelCaseKeys|[nN]umber|RoundMode|parseDate|strftime|timeAgoInWords/,
  },
  // The plural rules of two hundred languages: app/core/i18n has its own.
  { by: /i18n-js/, name: /^make-plural$/ },
];

const isLeftOut = (importer, name, platform) =>
  LEFT_OUT.some(
    rule =>
      (rule.platform ?? platform) === platform && rule.by.test(importer) && rule.name.test(name),
  );

module.exports = { isLeftOut };
