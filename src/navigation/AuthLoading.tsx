import { Page } from '@/components/page/Page';
import { Spinner } from '@/components/Spinner';
import { Text } from '@/components/Text';
import { createStyle } from '@/theme/theme';
import { useHasLasted } from '@/utils/useHasLasted';

/** In ms. Most starts are over by then, and a spinner would only flash. */
const LONG_WAIT = 3000;

/** In place of the navigation tree while it isn't known who is signed in. On a slow network that may take a minute. */
export const AuthLoading = () => {
  const isLong = useHasLasted(true, LONG_WAIT);
  return (
    <Page ground="WHITE" safe="none" style={styles.content}>
      <Text>loading</Text>
      {isLong && <Spinner style={styles.spinner} />}
    </Page>
  );
};

const styles = createStyle({
  content: { alignItems: 'center', justifyContent: 'center' },
  // The word stays where it is.
  spinner: { position: 'absolute', top: '54%' },
});
