/*
 * Says that a search found nobody, with a fixed icon and title, to which the caller may add a text
 * and a button.
 */
import type { ComponentProps } from 'react';
import { SearchLineIcon } from '@/components/icons';
import { EmptyView } from '@/screens/share/parts/EmptyView';

export const SearchEmpty = (props: Pick<ComponentProps<typeof EmptyView>, 'text' | 'button'>) => (
  <EmptyView Icon={SearchLineIcon} title="general.text.noMatchesFound" {...props} />
);
