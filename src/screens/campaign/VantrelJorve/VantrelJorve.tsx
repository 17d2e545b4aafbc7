/*
 * Stacks the four sections of the brochure and its footer on one scrolling partner page, and lets
 * the cards in the first section jump to the others. Each block reports its height on layout, and
 * `jumpTo` adds up the heights above the target to get a scroll position.
 */
import { useRef } from 'react';
import { View, type LayoutChangeEvent, type ScrollViewInstance } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Dinks } from '@/screens/campaign/VantrelJorve/dinks/Dinks';
import { Family } from '@/screens/campaign/VantrelJorve/family/Family';
import { Footer } from '@/screens/campaign/VantrelJorve/Footer';
import { Overview, type Audience } from '@/screens/campaign/VantrelJorve/Overview';
import { Single } from '@/screens/campaign/VantrelJorve/single/Single';
import { frames } from '@/screens/tie-up/shared/frames';
import { PartnerPage } from '@/screens/tie-up/shared/PartnerPage';
import { useLoadOnOpen } from '@/screens/tie-up/shared/useLoadOnOpen';
import { fetchPage } from '@/store/partnerPages/thunks';
import { useAppSize } from '@/theme/useAppSize';

/**
 * The order matters twice: it is the order on screen and the order in which `jumpTo` sums heights.
 */
const BLOCKS = ['Overview', 'Family', 'Dinks', 'Single'] as const;
type BlockName = (typeof BLOCKS)[number];

/** A brochure about living in the district around a tower: for families, for couples, and for those on their own. */
export const VantrelJorve = () => {
  useLoadOnOpen(fetchPage.vantrelJorve);
  const { width } = useAppSize();
  const { top } = useSafeAreaInsets();
  const scroll = useRef<ScrollViewInstance>(null);
  // Heights, not tops: a browser tells nothing of a section that only moves as data and fonts arrive above it.
  const heights = useRef(new Map<BlockName, number>());

  // Kept in a ref, since nothing drawn depends on it and a new height needn't cause a render.
  const measure = (name: BlockName, { nativeEvent }: LayoutChangeEvent) =>
    heights.current.set(name, nativeEvent.layout.height);
  const jumpTo = (section: Audience) => {
    // For 'Dinks' this adds Overview and Family, say 1500 + 2000 = 3500. A block not yet measured
    // counts as 0.
    const above = BLOCKS.slice(0, BLOCKS.indexOf(section)).reduce(
      (sum, name) => sum + (heights.current.get(name) ?? 0),
      0,
    );
    // The first term is the height of the frame above the blocks. With 260 for it, 3500 above and
    // an inset of 47, the page scrolls to 3713, which leaves the section's start just below the
    // inset.
    scroll.current?.scrollTo({ y: width / frames.vantrelJorve.proportion + above - top });
  };

  const blocks = { Overview: <Overview onPress={jumpTo} />, Family: <Family />, Dinks: <Dinks />, Single: <Single /> };
  return (
    <PartnerPage ref={scroll} frame={frames.vantrelJorve}>
      {BLOCKS.map((name) => (
        <View key={name} testID={`district-${name}`} onLayout={(event) => measure(name, event)}>
          {blocks[name]}
        </View>
      ))}
      <Footer />
    </PartnerPage>
  );
};
