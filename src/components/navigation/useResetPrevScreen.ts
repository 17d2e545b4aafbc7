import { CommonActions, type NavigationState, useNavigation, useRoute } from '@react-navigation/native';

/** For a screen's `dispatch`: takes the screen with that key out of its stack, or the one `below` it, wherever they lie. */
export function withoutScreen(stack: NavigationState, key: string, below = 0) {
  const place = stack.routes.findIndex((route) => route.key === key) - below;
  const routes = stack.routes.filter((_, index) => index !== place);
  return CommonActions.reset({ ...stack, routes, index: routes.length - 1 });
}

/** Gives a function that takes the screen below the calling one out of the stack, so that going back skips it. */
export function useResetPrevScreen() {
  const navigation = useNavigation();
  const { key } = useRoute();
  return () => navigation.dispatch((stack) => withoutScreen(stack, key, 1));
}
