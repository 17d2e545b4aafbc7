/*
 * Draws the tab bar of the friend lists at a fixed height, with labels taken from the
 * `general.term` texts.
 */
import { LineTabBar } from '@/components/lists/LineTabBar';
import type { TabBarProps } from '@/components/lists/TabFrame';
import { Translator } from '@/i18n/Translator';
import type { ShareTab } from '@/screens/share/parts/useSearchedList';

export const MypilvoTabBar = (bar: TabBarProps<ShareTab>) => (
  <LineTabBar {...bar} labelOf={(name) => Translator.t(`general.term.${name}`)} height={40} lineHeight={2} />
);
