import type { ReactNode } from 'react';
import { Page } from '@/components/page/Page';

type Props = Record<'Header' | 'Modals' | 'Content', ReactNode>;

export const DiscoverMainPageTemplate = ({ Header, Modals, Content }: Props) => (
  <Page ground="GREY_100" header={Header} overlay={Modals}>
    {Content}
  </Page>
);
