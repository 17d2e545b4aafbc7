/*
 * Puts a `BasicHeader` made from `title` and `iconType` on a `Page`, and hands the remaining props
 * on to that `Page`.
 */
import type { ComponentProps } from 'react';

import { BasicHeader } from '@/components/headers/BasicHeader';
import { Page } from '@/components/page/Page';

type Props = Omit<ComponentProps<typeof Page>, 'header'> &
  Pick<ComponentProps<typeof BasicHeader>, 'title' | 'iconType'>;

export const TitledPage = ({ title, iconType, ...page }: Props) => (
  <Page header={<BasicHeader title={title} iconType={iconType} />} {...page} />
);
