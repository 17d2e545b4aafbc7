import { CommonActions, useNavigation } from '@react-navigation/native';

/** Gives a function that takes the screen below the shown one out of the stack, so that going back skips it. */
export function useResetPrevScreen() {
  const navigation = useNavigation();
  return () =>
    navigation.dispatch((state) => {
      const routes = state.routes.filter((_, index) => index !== state.index - 1);
      return CommonActions.reset({ ...state, routes, index: Math.max(0, state.index - 1) });
    });
}
