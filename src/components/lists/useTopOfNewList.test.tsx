import { act } from '@testing-library/react-native';
import { useTopOfNewList } from '@/components/lists/useTopOfNewList';
import { renderScreen } from '@/testing/renderScreen';

it('scrolls to the top once a list is there with something else, and in view', () => {
  const scrollToTop = jest.fn();
  const List = ({ contents }: { contents?: string }) => {
    useTopOfNewList(contents, scrollToTop);
    return null;
  };
  const { navigation, rerender } = renderScreen(<List contents="a" />);
  act(() => navigation.navigate('spot/main'));
  rerender(<List contents="b" />);
  expect(scrollToTop).not.toHaveBeenCalled();
  act(() => navigation.goBack());
  expect(scrollToTop).toHaveBeenCalledTimes(1);

  // The same condition, searched anew.
  rerender(<List />);
  expect(scrollToTop).toHaveBeenCalledTimes(1);
  rerender(<List contents="b" />);
  expect(scrollToTop).toHaveBeenCalledTimes(2);
});
