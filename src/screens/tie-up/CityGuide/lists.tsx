import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/Text';
import { SpotCard } from '@/screens/tie-up/CityGuide/cards';
import { useLoadOnOpen } from '@/screens/tie-up/shared/useLoadOnOpen';
import { useAppSelector } from '@/store/hooks';
import { selectPartnerPlans, selectPartnerPlaylists } from '@/store/partnerLists/selectors';
import type { ListPartner } from '@/store/partnerLists/slice';
import { fetchLists } from '@/store/partnerLists/thunks';
import type { FontType } from '@/theme/fonts';
import { useAppSize } from '@/theme/useAppSize';

/** What the port city and the waterfront have in common: three lists from the backend, the spots last. */

export function usePartnerLists(partner: ListPartner) {
  const { fetchPlaylists, fetchPlans, fetchSpots } = fetchLists[partner];
  useLoadOnOpen(fetchPlaylists);
  useLoadOnOpen(fetchPlans);
  useLoadOnOpen(fetchSpots);
  return {
    playlists: useAppSelector((state) => selectPartnerPlaylists(state, partner)),
    plans: useAppSelector((state) => selectPartnerPlans(state, partner)),
  };
}

/** The width of a cell in two columns with this gap. */
export const useCellWidth = (gap: number) => (useAppSize().width - 32 - gap) / 2;

export const Grid = ({ gap, children }: PropsWithChildren<{ gap: number }>) => (
  <View style={[styles.grid, { rowGap: gap }]}>{children}</View>
);

type Props = { partner: ListPartner; description: string; stationType: FontType; onPress: (id: number) => void };

export const PopularSpotList = ({ partner, description, stationType, onPress }: Props) => {
  const spots = useAppSelector((state) => state[partner].spots.spots);
  const width = useCellWidth(12);
  return (
    <>
      <Text type="Sys/Caption" color="GREY_800" style={styles.description}>
        {description}
      </Text>
      <Grid gap={12}>
        {spots.map((spot, place) => (
          <SpotCard key={place} spot={spot} stationType={stationType} width={width} onPress={() => onPress(spot.id)} />
        ))}
      </Grid>
    </>
  );
};

const styles = StyleSheet.create({
  description: { marginTop: -8 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between' },
});
