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
  const extId = useAppSelector((state) => selectSpot(state, spotId)?.extId);
  return (
    <Touchable role="none" dim={1} style={style} onLongPress={() => extId && copyText(extId)}>
      <Text type="Sys/Caption2" color="GREY_500">
        spot: {extId}
      </Text>
    </Touchable>
  );
};
