import { type StyleProp, type ViewStyle } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { Text } from '@/components/Text';
import { copyText } from '@/platform/clipboard';
import { useSpotDetail } from '@/screens/spot/shared/SpotDetailContent/DetailProvider';
import { useAppSelector } from '@/store/hooks';
import { selectSpot } from '@/store/spots/selectors';

/** Names the spot to our support. A long press copies the id. */
export const CopyableId = ({ style }: { style?: StyleProp<ViewStyle> }) => {
  const { spotId } = useSpotDetail();
  const spotExtId = useAppSelector((state) => selectSpot(state, spotId)?.extId);
  const onPressCopySpotId = () => spotExtId && copyText(spotExtId);
  return (
    <Touchable role="none" dim={1} style={style} onLongPress={onPressCopySpotId}>
      <Text type="Sys/Caption2" color="GREY_500">
        spot: {spotExtId}
      </Text>
    </Touchable>
  );
};
