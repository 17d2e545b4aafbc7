import { FlashList } from '@shopify/flash-list';
import { useEffect, useState } from 'react';
import { create } from '@/api/client';
import type { SpotPhoto } from '@/api/operations/spot';
import { itemsOf } from '@/api/replies';
import { Touchable } from '@/components/buttons/Touchable';
import { BasicHeader } from '@/components/headers/BasicHeader';
import { useAppRoute } from '@/components/navigation/useAppNavigation';
import { Page } from '@/components/page/Page';
import { Picture } from '@/components/pictures/Picture';
import { Translator } from '@/i18n/Translator';
import { logEvent } from '@/platform/analytics';
import { SpotImageModal } from '@/components/pictures/SpotImageModal';
import { checkPhoto } from '@/store/spots/records';
import { createStyle, useTheme } from '@/theme/theme';
import { useAppSize } from '@/theme/useAppSize';
import { AlertHelper } from '@/utils/AlertHelper';
import { resizeImagePath } from '@/utils/resizeImagePath';

/** All pictures of a spot. Another spot starts with none of the last one's. */
export const SpotImagesScreen = () => {
  const { params } = useAppRoute<'spot/images'>();
  return <SpotImages key={params.spotId} {...params} />;
};

const SpotImages = ({ spotId, spotName }: { spotId: number; spotName: string }) => {
  const styles = useStyles();
  const { images, isModalVisible, selectedItem, onOpenModal, onCloseModal } = useInjection(spotId);
  return (
    <Page header={<BasicHeader title={spotName} />}>
      <FlashList
        data={images}
        numColumns={2}
        contentContainerStyle={styles.grid}
        renderItem={({ item }) => (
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
  const [images, setImages] = useState<SpotPhoto[]>([]);
  const [isModalVisible, setIsModalVisible] = useState(false);
  const [selectedItem, setSelectedItem] = useState<SpotPhoto>();

  useEffect(() => {
    create()
      .Spot.fetchSpotImages(spotId, 1)
      .then(({ data }) => setImages(itemsOf(data.items, checkPhoto)))
      .catch(AlertHelper.showError);
  }, [spotId]);

  return {
    images,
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
  const { width } = useAppSize();
  const imageWidth = (width - 2) / 2;
  return createStyle({
    grid: { paddingBottom: 100 },
    image: { width: imageWidth, height: imageWidth / 1.1, marginBottom: 1, backgroundColor: color.GREY_200 },
  });
};
