import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { PagedList } from '@/components/lists/PagedList';
import { alert } from '@/platform/alert';
import { MypilvoSpotCard, type MypilvoSpotCardProps } from '@/screens/mypilvo/shared/MypilvoSpotCard';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { LightSpot } from '@/store/savedSpots/records';
import { isAmong } from '@/store/savedSpots/selection';
import { checkItem, type Selection } from '@/store/savedSpots/thunks';
import { createStyle } from '@/theme/theme';

type Props = Omit<ComponentProps<typeof PagedList<LightSpot>>, 'keyOf' | 'renderItem' | 'columns'> &
  Partial<Pick<MypilvoSpotCardProps, 'onPressCard' | 'onPressPinned' | 'onPressUnpinned' | 'ready'>> & {
    /** While it is given a tap ticks a card, up to the limit, and the cards have no menu. */
    selection?: Selection;
  };

const keyOf = ({ key }: LightSpot) => key;
const nothing = () => {};

/** Saved spots in three columns. */
export const SpotGrid = ({ selection, ready, onPressCard, onPressPinned, onPressUnpinned, ...list }: Props) => {
  const renderItem = (item: LightSpot) =>
    selection ? (
      <CheckableCard item={item} ready={ready} selection={selection} />
    ) : (
      <MypilvoSpotCard
        item={item}
        ready={ready}
        onPressCard={onPressCard ?? nothing}
        onPressPinned={onPressPinned}
        onPressUnpinned={onPressUnpinned}
      />
    );
  return (
    <PagedList
      columns={3}
      gap={6}
      rowGap={12}
      inset={8}
      footer={<View style={styles.end} />}
      keyOf={keyOf}
      renderItem={renderItem}
      {...list}
    />
  );
};

/** Each card reads its own tick, so that a tap redraws no other. */
const CheckableCard = ({ item, ready, selection }: { item: LightSpot; ready?: boolean; selection: Selection }) => {
  const dispatch = useAppDispatch();
  const checked = useAppSelector((state) => isAmong(selection.select(state).checkedItems, item));
  const onSelectCard = () => {
    const refusal = dispatch(checkItem(selection, item));
    if (refusal) alert(refusal);
  };
  return <MypilvoSpotCard isEditing item={item} ready={ready} checked={checked} onPressCard={onSelectCard} />;
};

const styles = createStyle({
  // Room for what floats over the list's end.
  end: { height: 120 },
});
