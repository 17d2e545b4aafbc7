import { useEffect } from 'react';
import { ScrollView, View } from 'react-native';
import { InstagramEmbedCard } from '@/components/InstagramEmbedCard';
import { useBottomInset } from '@/components/page/useBottomInset';
import { Spinner } from '@/components/Spinner';
import { AttachedImage } from '@/screens/plan/PlanSchedule/AttachedImage';
import { MemoWithPrice } from '@/screens/plan/PlanSchedule/MemoWithPrice';
import { PlaceInfo } from '@/screens/plan/PlanSchedule/PlaceInfo';
import { TitleWithPeriod } from '@/screens/plan/PlanSchedule/TitleWithPeriod';
import { SpotDetailContent } from '@/screens/spot/shared/SpotDetailContent/SpotDetailContent';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectIgspot } from '@/store/igspots/selectors';
import { fetchIgspot } from '@/store/igspots/thunks';
import type { ScheduleRecord } from '@/store/plan/scheduleRecords';
import { fetchSpot } from '@/store/spots/thunks';
import { Color } from '@/theme/colors';
import { createStyle } from '@/theme/theme';

type Props = { planId: number; schedule?: ScheduleRecord };

/** What the members have written, and under it what the app knows of the place. */
export const ScheduleReadOnlyForm = ({ planId, schedule }: Props) => {
  const dispatch = useAppDispatch();
  const bottom = useBottomInset();
  const place = schedule?.place;
  const spotId = place?.type === 'spot' && place.id;
  useEffect(() => {
    if (spotId) dispatch(fetchSpot(spotId));
  }, [dispatch, spotId]);

  if (!schedule) return <Spinner style={styles.loading} />;

  const sections = (
    <View style={styles.sections}>
      <TitleWithPeriod planId={planId} schedule={schedule} />
      <AttachedImage schedule={schedule} />
      <MemoWithPrice schedule={schedule} />
      {place && <PlaceInfo planId={planId} schedId={schedule.id} place={place} />}
    </View>
  );
  if (spotId) {
    return <SpotDetailContent spotId={spotId} nealySpotsDisabled isCommonStack above={sections} style={styles.spot} />;
  }
  return (
    <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={{ paddingBottom: bottom }}>
      {sections}
      {place?.type === 'igspot' && !!place.id && <IgspotInfo igspotId={place.id} />}
    </ScrollView>
  );
};

const IgspotInfo = ({ igspotId }: { igspotId: number }) => {
  const dispatch = useAppDispatch();
  const igspot = useAppSelector((state) => selectIgspot(state, igspotId));
  useEffect(() => {
    dispatch(fetchIgspot(igspotId));
  }, [dispatch, igspotId]);

  if (!igspot?.ig_origin_url) return null;
  return (
    <View style={styles.post}>
      <InstagramEmbedCard address={igspot.ig_origin_url} />
    </View>
  );
};

const styles = createStyle({
  loading: { flex: 1 },
  sections: { gap: 20, paddingTop: 8, paddingBottom: 24 },
  // A grey band between the two parts. A grey ground would swallow the spot's cards, which have the same colour.
  spot: { borderTopWidth: 8, borderColor: Color.GREY_100 },
  post: { height: 800 },
});
