import { render } from '@testing-library/react-native';
import { LinkText, WEB_ADDRESS } from '@/components/LinkText';

// The stand-in gives no text the role that it has on a phone.
jest.unmock('react-native/Libraries/Text/Text');

const show = (text: string) => render(<LinkText patterns={[{ pattern: WEB_ADDRESS, onPress() {} }]}>{text}</LinkText>);

it('ends a link at a mark that would turn it, and draws it from left to right beside one', () => {
  const links = show('\u202ehttps://evil.example/\u202emoc.knab\u202c').getAllByRole('link');
  expect(links.map(({ props }) => props.children)).toEqual(['\u2066https://evil.example/\u2069']);
});

it('keeps to a few hundred links, and shows the whole text', () => {
  const text = 'http://a.b '.repeat(5000);
  const shown = show(text);
  expect(shown.getAllByRole('link').length).toBeLessThan(300);
  expect(shown.getByText(text, { normalizer: String })).toBeTruthy();
});

it('is no link itself where a long press on its links does something', () => {
  const patterns = [{ pattern: WEB_ADDRESS, onPress() {} }];
  const { getAllByRole } = render(
    <LinkText patterns={patterns} onLongPress={() => {}}>
      地図 https://a.example/
    </LinkText>,
  );
  expect(getAllByRole('link').map(({ props }) => props.children)).toEqual(['https://a.example/']);
});
