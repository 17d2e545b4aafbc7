import { useNavigation } from '@react-navigation/native';

/**
 * Gives a function that runs what it is given once this screen is in view: at once, or when what covers it has gone. A
 * browser scrolls nothing that is covered.
 */
export const useOnceInView = () => {
  const navigation = useNavigation();
  return (act: () => void) => {
    if (navigation.isFocused()) return act();
    const stop = navigation.addListener('focus', () => {
      stop();
      act();
    });
  };
};
