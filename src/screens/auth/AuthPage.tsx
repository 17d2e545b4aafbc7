import type { ReactNode } from 'react';

import { BasicHeader } from '@/components/headers/BasicHeader';
import { Page } from '@/components/page/Page';
import { Spinner } from '@/components/Spinner';
import { createStyle, useTheme } from '@/theme/theme';

type Props = {
  title: string;
  /** Between the content and the sides of the screen. */
  inset?: number;
  /** Something was sent, and its answer may take long. The header still leads back. */
  busy?: boolean;
  children: ReactNode;
};

/** The frame of the sign-in screens: a header that leads back, and a body that keeps clear of the keyboard. */
export const AuthPage = ({ title, inset = 16, busy, children }: Props) => {
  const styles = useStyles(inset);
  return (
    <Page
      ground="GREY_100"
      safe="bottom"
      header={<BasicHeader title={title} safeTop />}
      scroll={{ bounces: false, bottomOffset: 100 }}
      // Not in the body, which may be longer than the screen and end behind the keyboard.
      overlay={busy && <Spinner pointerEvents="none" style={styles.wait} />}
      style={styles.body}
    >
      {children}
    </Page>
  );
};

const useStyles = (inset: number) => {
  const { color, spaceSize } = useTheme();
  return createStyle({
    body: { paddingHorizontal: inset, paddingBottom: spaceSize.large },
    // On a ground of its own, as it may stand on a button's text.
    wait: {
      position: 'absolute',
      top: '50%',
      alignSelf: 'center',
      marginTop: -26,
      padding: 8,
      borderRadius: 26,
      backgroundColor: color.WHITE,
    },
  });
};
