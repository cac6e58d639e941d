import { fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';

import { setLocale } from '#/core/i18n/locale';
import { s, sizes } from '#/core/styles/tachyons';
import { openLinkingURL } from '#/features/service/links/openUrl';
import { LMHeader } from './LMHeader';
import { LMHtmlText } from './LMHtmlText';
import { LMMarkupText } from './LMMarkupText';
import { LMText } from './LMText';

jest.mock('#/features/service/links/openUrl', () => ({ openLinkingURL: jest.fn() }));

const styleOf = (text: string) => StyleSheet.flatten(screen.getByText(text).props.style);

describe('LMText', () => {
  it.each([
    ['no style', undefined, undefined],
    ['its step', s.f7, 20],
    ['a size that is on no step', { fontSize: 13 }, 24],
    ['no size', s.b, 24],
    ['a height of its own', [s.f7, { lineHeight: 31 }], 31],
  ])('takes the line height of %s', (_, style, lineHeight) => {
    render(<LMText style={style}>words</LMText>);
    expect(styleOf('words').lineHeight).toBe(lineHeight);
  });

  it('prefers the demibold cut to the italic one', () => {
    render(
      <LMText italic semibold>
        words
      </LMText>,
    );
    expect(styleOf('words').fontFamily).toBe(s.ff_demibold.fontFamily);
  });

  it('puts the translated text before its children', async () => {
    await setLocale('en-US');
    render(<LMText I18nId="sharedComponents.terms"> of use</LMText>);
    expect(screen.getByText('Terms of use')).toBeTruthy();
  });

  it('hides the words under a shimmer while it loads', () => {
    render(<LMText loading>words</LMText>);
    expect(screen.getByTestId('horizontalLoader')).toBeTruthy();
    screen.getByText('words');
  });
});

describe('LMMarkupText', () => {
  it.each([
    ['Pay <b>now</b> or <B>later</B>.', 'Pay now or later.', ['now', 'later']],
    ['Pay <b>now', 'Pay <b>now', []],
    [4, '4', []],
  ])('draws the bold parts of %s', (child, text, bold) => {
    render(<LMMarkupText>{child}</LMMarkupText>);
    screen.getByText(text);
    for (const part of bold) expect(styleOf(part).fontWeight).toBe('bold');
  });

  it('follows its text', () => {
    render(<LMMarkupText>{'<b>Old</b>'}</LMMarkupText>);
    screen.rerender(<LMMarkupText>New</LMMarkupText>);
    expect(screen.getByText('New')).toBeTruthy();
  });
});

describe('LMHtmlText', () => {
  beforeAll(() => import('./HtmlView'));

  const html = '<p>Read <a href="https://example.com/terms">the terms</a></p>';

  it('opens a link, with what the caller adds', async () => {
    render(<LMHtmlText html={html} openLinkingURLProps={{ storeName: 'Blocks' }} />);
    fireEvent.press(await screen.findByText('the terms'));
    expect(openLinkingURL).toHaveBeenCalledWith({
      url: 'https://example.com/terms',
      storeName: 'Blocks',
    });
  });

  it('leaves links to the caller', async () => {
    const onLinkPress = jest.fn();
    render(<LMHtmlText html={html} onLinkPress={onLinkPress} />);
    fireEvent.press(await screen.findByText('the terms'));
    expect(onLinkPress.mock.calls[0][1]).toBe('https://example.com/terms');
    expect(openLinkingURL).not.toHaveBeenCalled();
  });

  it('lets the container choose the size, and a tag lose its default style', async () => {
    render(
      <LMHtmlText
        html={html}
        fontSize={sizes.f3}
        containerStyle={{ fontSize: 11 }}
        tagsStyles={{ a: { color: 'red' } }}
      />,
    );
    const link = StyleSheet.flatten((await screen.findByText('the terms')).props.style);
    expect(link).toMatchObject({ color: 'red', fontSize: 11 });
    expect(link.textDecorationLine).not.toBe('underline');
  });
});

it('heads a screen without a subheader when that is empty', () => {
  render(<LMHeader subheader="">Title</LMHeader>);
  expect(screen.toJSON()).toMatchObject({ children: [{ type: 'Text' }] });
});
