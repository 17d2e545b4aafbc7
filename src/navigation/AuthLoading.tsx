import { Page } from '@/components/page/Page';
import { Spinner } from '@/components/Spinner';
import { Text } from '@/components/Text';
import { createStyle } from '@/theme/theme';

/** In place of the navigation tree while it isn't known who is signed in. */
export const AuthLoading = () => (
  <Page ground="WHITE" safe="none" style={styles.content}>
    <Spinner />
    <Text>loading</Text>
  </Page>
);

const styles = createStyle({
  content: { alignItems: 'center', justifyContent: 'center', gap: 12 },
});
