import { useState } from 'react';
import { View } from 'react-native';
import { create } from '@/api/client';
import type { SpotPhoto } from '@/api/operations/spot';
import { itemsOf } from '@/api/replies';
import { Touchable } from '@/components/buttons/Touchable';
import { BasicHeader } from '@/components/headers/BasicHeader';
import { PagedList } from '@/components/lists/PagedList';
import { useLocalList } from '@/components/lists/useLocalList';
import { usePaging } from '@/components/lists/usePaging';
import { useAppRoute } from '@/components/navigation/useAppNavigation';
import { Page } from '@/components/page/Page';
import { Picture } from '@/components/pictures/Picture';
import { SpotImageModal } from '@/components/pictures/SpotImageModal';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { logEvent } from '@/platform/analytics';
import { checkPhoto } from '@/store/spots/records';
import { createStyle, useTheme } from '@/theme/theme';
import { resizeImagePath } from '@/utils/resizeImagePath';

const keyOf = ({ url }: SpotPhoto) => url;

/** All pictures of a spot. Another spot starts with none of the last one's. */
export const SpotImagesScreen = () => {
  const { params } = useAppRoute<'spot/images'>();
  return <SpotImages key={params.spotId} {...params} />;
};

const SpotImages = ({ spotId, spotName }: { spotId: number; spotName: string }) => {
  const styles = useStyles();
  const { images, paging, isModalVisible, selectedItem, onOpenModal, onCloseModal } = useInjection(spotId);
  return (
    <Page header={<BasicHeader title={spotName} />}>
      <PagedList
        paging={paging}
        items={images}
        keyOf={keyOf}
        columns={2}
        gap={1}
        refreshable={false}
        empty={
          <Text type="Sys/Body3" color="GREY_700" textAlign="center" style={styles.empty}>
            {Translator.t('spot.detail.noReview')}
          </Text>
        }
        footer={<View style={styles.footer} />}
        renderItem={(item) => (
          <Touchable label={Translator.t('a11y.enlargePhoto')} onPress={() => onOpenModal(item)}>
            <Picture decorative source={resizeImagePath(item.url, 200)} style={styles.image} />
          </Touchable>
        )}
      />
      <SpotImageModal
        visible={isModalVisible}
        url={selectedItem?.url}
        spotId={selectedItem?.spot_id}
        snsAccountName={selectedItem?.owner_sns_account_name ?? undefined}
        snsOwnerUrl={selectedItem?.owner_sns_url ?? undefined}
        onClick={onCloseModal}
      />
    </Page>
  );
};

const useInjection = (spotId: number) => {
  const [isModalVisible, setIsModalVisible] = useState(false);
  const [selectedItem, setSelectedItem] = useState<SpotPhoto>();

  // The grid holds the first page only.
  const { list, load } = useLocalList(async () => {
    const { data } = await create().Spot.fetchSpotImages(spotId, 1);
    return { records: itemsOf(data.items, checkPhoto), nextPage: null };
  }, keyOf);
  const paging = usePaging({ list, load });

  return {
    images: list.items,
    paging,
    isModalVisible,
    selectedItem,
    onOpenModal(item: SpotPhoto) {
      logEvent('show_image', { spot_id: item.spot_id });
      setSelectedItem(item);
      setIsModalVisible(true);
    },
    onCloseModal: () => setIsModalVisible(false),
  };
};

const useStyles = () => {
  const { color } = useTheme();
  return createStyle({
    empty: { paddingVertical: 64 },
    footer: { height: 100 },
    image: { width: '100%', aspectRatio: 1.1, backgroundColor: color.GREY_200 },
  });
};
