/*
 * Shows a paged, two-column photo grid and opens the pressed photo in a zoom viewer.
 * `useInjection` turns the route's campaign and shop ids into the paging object and the dish
 * records, and the component adds only the state of the open image.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { Touchable } from '@/components/buttons/Touchable';
import { PagedList } from '@/components/lists/PagedList';
import { usePaging } from '@/components/lists/usePaging';
import { useAppRoute } from '@/components/navigation/useAppNavigation';
import { Picture } from '@/components/pictures/Picture';
import { Spinner } from '@/components/Spinner';
import { TitledPage } from '@/screens/campaign/TitledPage';
import { ZoomViewer } from '@/screens/campaign/ZoomViewer';
import { fetchDishes } from '@/store/couponCampaign/thunks';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { Color } from '@/theme/colors';
import { useAppSize } from '@/theme/useAppSize';

/** One shop's dishes as a grid of photos. */
export const CampaignDishes = () => {
  const { paging, dishes } = useInjection();
  // Holds the pressed dish's image, and goes back to undefined when the viewer is closed.
  const [modalImage, setModalImage] = useState<string>();
  const height = useAppSize().height - 150;
  return (
    <TitledPage title="メニュー一覧">
      <PagedList
        paging={paging}
        items={dishes}
        keyOf={({ id }) => id}
        columns={2}
        gap={1}
        refreshTop={10}
        placeholder={<Spinner style={{ height }} />}
        renderItem={({ heroImage }, index) => (
          <Touchable label={`メニュー ${index + 1}`} onPress={() => setModalImage(heroImage)}>
            <Picture decorative source={heroImage} style={styles.tile} />
          </Touchable>
        )}
      />
      <ZoomViewer image={modalImage} onPressClose={() => setModalImage(undefined)} />
    </TitledPage>
  );
};

const useInjection = () => {
  const dispatch = useAppDispatch();
  const { campaignId, spotId } = useAppRoute<'campaign/dishes'>().params;
  const list = useAppSelector((state) => state.couponCampaign.dishes);
  const table = useAppSelector(({ entities }) => entities.couponDishes);
  // `reloadOn` joins both ids, so campaign 3 and shop 12 give "3/12" and a change in either one
  // changes the key.
  const paging = usePaging({
    list,
    load: (page) => dispatch(fetchDishes(campaignId, page, spotId)),
    reloadOn: `${campaignId}/${spotId}`,
  });
  // The store keeps a single dish list, marked with the campaign and shop it belongs to. Without
  // this check, dishes left from another shop would appear under the current one. `flatMap` with
  // the empty array drops ids that have no record, so `keyOf` and `renderItem` get no undefined
  // item.
  const isOwn = list.campaignId === campaignId && list.spotId === spotId;
  return { paging, dishes: isOwn ? list.recordIds.flatMap((id) => table[id] ?? []) : [] };
};

const styles = StyleSheet.create({
  tile: { width: '100%', aspectRatio: 187 / 164, backgroundColor: Color.GREY_200 },
});
