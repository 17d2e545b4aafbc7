import { useEffect, useState } from 'react';
import { ActivityIndicator, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { useAppNavigation } from '@/components/navigation/useAppNavigation';
import { Picture } from '@/components/pictures/Picture';
import { Text } from '@/components/Text';
import { logEvent } from '@/platform/analytics';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { fetchCard } from '@/store/spotsForChat/thunks';
import { Color } from '@/theme/colors';
import { createStyle } from '@/theme/theme';
import { DUMMY_BIG_IMAGE } from '@/utils/images';
import { resizeImagePath } from '@/utils/resizeImagePath';

const kinds = {
  spot: { table: 'spotsForChat', placeholder: DUMMY_BIG_IMAGE },
  igspot: { table: 'igspotsForChat', placeholder: undefined },
} as const;

type Props = { kind: keyof typeof kinds; id: number; onLongPress: () => void };

/** The card of a spot or an Instagram spot. */
export const CustomMessageSpot = ({ kind, id, onLongPress }: Props) => {
  const { record, isError, onPress } = useInjection(kind, id);
  if (!record) {
    return (
      <Touchable role="none" dim={1} style={[styles.card, styles.notice]} onLongPress={onLongPress}>
        {isError ? (
          <Text type="Sys/Caption" color="GREY_700">
            スポットの読み込みに失敗しました
          </Text>
        ) : (
          <ActivityIndicator size="large" color={Color.GREY_700} />
        )}
      </Touchable>
    );
  }
  const picture = resizeImagePath(record.thumbnail, 400) || kinds[kind].placeholder;
  return (
    <Touchable style={styles.card} onPress={onPress} onLongPress={onLongPress}>
      <Picture decorative source={picture} style={styles.picture} />
      <View style={styles.texts}>
        <Text type="Sys/Headline3" color="GREY_900" numberOfLines={1}>
          {record.name}
        </Text>
        <Text type="Sys/Caption" color="GREY_700" numberOfLines={1}>
          {[record.regionName, record.stationName].filter(Boolean).join(' / ')}
        </Text>
      </View>
    </Touchable>
  );
};

const useInjection = (kind: Props['kind'], id: number) => {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const { table } = kinds[kind];
  const record = useAppSelector(({ entities }) => entities[table][id]);
  const [isError, setError] = useState(false);

  useEffect(() => {
    if (!record) dispatch(fetchCard(table, id)).then((isLoaded) => setError(!isLoaded));
  }, [dispatch, table, id, record]);

  return {
    record,
    isError,
    onPress() {
      logEvent('click_message', { type: kind });
      // Pushed: the chat may have been reached from another spot's page, which lies beneath it.
      if (kind === 'spot') navigation.push('spot/main', { spotId: id });
      else navigation.push('igspot/main', { igspotId: id });
    },
  };
};

const styles = createStyle({
  // As high before it has loaded as after, so that the list doesn't jump.
  card: { width: 276, maxWidth: '100%', minHeight: 250 },
  notice: { alignItems: 'center', justifyContent: 'center' },
  picture: { height: 200, backgroundColor: Color.GREY_200 },
  texts: { gap: 2, paddingTop: 8, paddingHorizontal: 12 },
});
