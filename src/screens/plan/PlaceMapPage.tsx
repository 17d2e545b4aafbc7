import type { ReactNode } from 'react';
import { RightCloseHeader } from '@/components/headers/RightCloseHeader';
import { Page } from '@/components/page/Page';

type Props = {
  title: string;
  /** In place of the blue bar. It keeps clear of the notch by itself. */
  header?: ReactNode;
  /** The map, and what floats over it. */
  children: ReactNode;
};

/** The map of a place or of a whole plan, under a blue bar with its name. */
export const PlaceMapPage = ({ title, header, children }: Props) => (
  <Page safe="none" header={header || <RightCloseHeader disableSafeTop color="oriental-blue" title={title} />}>
    {children}
  </Page>
);
