import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { TextField } from '@/components/forms/TextField';

test('an iPhone can convert kana that run over the limit, and no more than fits is ever kept', () => {
  let kept = '';
  const Form = ({ stored }: { stored: string }) => {
    const [name, setName] = useState(stored);
    kept = name;
    return <TextField testID="field" maxLength={6} value={name} onChangeText={setName} />;
  };
  const field = () => screen.getByTestId('field');
  const type = (text: string) => fireEvent.changeText(field(), text);

  const { unmount } = render(<Form stored="" />);
  type('秋の京都とうきょう');
  expect(field().props.value).toBe('秋の京都とうきょう');
  expect(field().props).not.toHaveProperty('maxLength');
  expect(kept).toBe('秋の京都とう');
  type('秋の京都東京');
  expect(kept).toBe('秋の京都東京');
  type('秋のふるい京都東京');
  expect([field().props.value, kept]).toEqual(['秋のふるい京都東京', '秋の京都東京']);

  type('秋の京都へいこう');
  fireEvent(field(), 'endEditing');
  expect(field().props.value).toBe('秋の京都へい');

  type('秋の京都へ🍁🍁');
  expect([field().props.value, kept]).toEqual(['秋の京都へ', '秋の京都へ']);
  unmount();

  // Pasted, which nothing will convert.
  for (const length of [18, 40]) {
    const { unmount } = render(<Form stored="" />);
    type('あ'.repeat(length));
    expect(field().props.value).toBe('あ'.repeat(6));
    unmount();
  }

  // From before there was a limit.
  render(<Form stored="秋の京都と奈良" />);
  type('秋の京都と奈');
  type('秋の京都と奈良へ');
  expect(kept).toBe('秋の京都と奈');
});

test('on an iPhone the placeholder goes on naming a filled field, unless that has a label', () => {
  const nameOf = (props: { value: string; accessibilityLabel?: string }) => {
    render(<TextField testID="field" placeholder="Nickname" {...props} />);
    return screen.getByTestId('field').props.accessibilityLabel;
  };
  // While the field is empty the system reads the placeholder by itself: a label would repeat it.
  expect(nameOf({ value: '' })).toBeUndefined();
  expect(nameOf({ value: 'Sora' })).toBe('Nickname');
  expect(nameOf({ value: 'Sora', accessibilityLabel: 'Name' })).toBe('Name');
});

test('an iPhone may tell an unchanged text again, which nobody hears, but a letter typed and deleted at once is heard', () => {
  const heard: string[] = [];
  // It is drawn again only after all of them.
  render(<TextField testID="field" value="京" onChangeText={(text) => heard.push(text)} />);
  for (const text of ['京都', '京', '京']) fireEvent.changeText(screen.getByTestId('field'), text);
  expect(heard).toEqual(['京都', '京']);
});
