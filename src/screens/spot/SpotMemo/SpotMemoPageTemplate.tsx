import type { ReactNode } from 'react';
import { Page } from '@/components/page/Page';

type Props = { Header: ReactNode; Content: ReactNode };

export const SpotMemoPageTemplate = ({ Header, Content }: Props) => (
  <Page scroll header={Header}>
    {Content}
  </Page>
);
