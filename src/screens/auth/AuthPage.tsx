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
      style={styles.body}
    >
      {children}
      {busy && <Spinner style={styles.wait} />}
    </Page>
  );
};

const useStyles = (inset: number) => {
  const { spaceSize } = useTheme();
  return createStyle({
    body: { paddingHorizontal: inset, paddingBottom: spaceSize.large },
    // Below the rest: on top of it, it would hide a button's text.
    wait: { flexGrow: 1 },
  });
};
