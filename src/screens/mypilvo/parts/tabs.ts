import type { Ref } from 'react';
import type { PagedListHandle } from '@/components/lists/PagedList';

/** The tabs in their order, with the colour that marks each. A folder has the first two. */
export const tabs = {
  pilvo: { label: 'general.term.want', color: 'CORAL_400' },
  visited: { label: 'general.term.visited', color: 'NAPLES_YELLOW_500' },
  plan: { label: 'general.term.plan', color: 'ORIENTAL_BLUE_500' },
  playlist: { label: 'general.term.matome', color: 'YELLOW_GREEN_700' },
} as const;

export type TabName = keyof typeof tabs;

export const TAB_BAR_HEIGHT = 48;

/** iPhones mount the top screen at the app's start: these keep it from slowing the first cards. */
export interface TabProps {
  /** While false the tab draws no items. */
  enabled?: boolean;
  /** While false its cards fetch no pictures. */
  ready?: boolean;
  refObj?: Ref<PagedListHandle>;
}
