import { act, screen, userEvent } from '@testing-library/react-native/pure';
import { arriveAt, leave, open } from './moves';

/** Turns the pages beside each other as a finger would. */
async function swipeTo(page: number) {
  const pagers = screen.UNSAFE_root.findAll(({ type }) => String(type) === 'RNCViewPager');
  // The tab view takes a page for the shown one only when it comes from between two.
  for (const place of [page - 0.5, page]) {
    const position = Math.floor(place);
    const nativeEvent = { position, offset: place - position };
    await act(async () => pagers.forEach(({ props }) => props.onPageScroll({ nativeEvent })));
    await arriveAt();
  }
}

/** The cards of "my page" have a menu for a long press, and an iPhone's menu takes the touches. */
export async function pressCardsWithMenu() {
  await open('app/mypilvo/main', 'app/mypilvo');
  await userEvent.press(screen.getByText(/水戸こはる公園|Mito.*Koharu/));
  await arriveAt('spot/main');
  await leave();
  await swipeTo(2);
  await userEvent.press(screen.getByText('京都 1泊2日'));
  await arriveAt('plan/main');
  await leave();
}
