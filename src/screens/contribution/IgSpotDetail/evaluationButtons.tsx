import { BusyIcon } from '@/components/BusyIcon';
import { Touchable } from '@/components/buttons/Touchable';
import { LikeLightIcon } from '@/components/icons';
import { useAppNavigation } from '@/components/navigation/useAppNavigation';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { useActionSheet } from '@/platform/actionSheet';
import { logEvent } from '@/platform/analytics';
import { SpotActionControlButtons } from '@/screens/spot/shared/SpotActionControlButtons';
import { LikeType } from '@/store/enums';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { likeIgSpot, nopeIgSpot } from '@/store/myspot/thunks';
import { Color } from '@/theme/colors';
import { createStyle } from '@/theme/theme';
import { AlertHelper } from '@/utils/AlertHelper';
import { useOneAtATime } from '@/utils/useOneAtATime';

/** The callbacks follow a success; a failure is told by the thunks. */
const useEvaluation = (igspotId: number) => {
  const dispatch = useAppDispatch();
  const showActionSheet = useActionSheet();
  const [oneAtATime, busy] = useOneAtATime();
  const evaluation = useAppSelector(({ entities }) => entities.igEvaluates[igspotId]);

  const send = (choose: typeof likeIgSpot, onDone?: () => void) =>
    oneAtATime(async () => (await dispatch(choose(igspotId))) && onDone?.());
  const remove = (onRemoved: () => void) => send(nopeIgSpot, onRemoved);

  return {
    evaluation,
    busy,
    like: (onLiked?: () => void) => send(likeIgSpot, onLiked),
    remove,
    askAndRemove: (onRemoved: () => void) =>
      showActionSheet(
        [{ text: Translator.t('igspot.action.changeNothing'), destructive: true, onPress: () => remove(onRemoved) }],
        { title: Translator.t('igspot.action.confirmNothing') },
      ),
  };
};

export const IgSpotActionButtons = ({ igspotId }: { igspotId: number }) => {
  const navigation = useAppNavigation();
  const { evaluation, like, askAndRemove } = useEvaluation(igspotId);
  const onRemoved = () => {
    logEvent('delete_ig_spot');
    navigation.goBackIfHere();
  };
  return (
    <SpotActionControlButtons
      like={evaluation?.like_type === LikeType.like}
      nope={evaluation?.like_type === LikeType.bad}
      visited={!!evaluation?.visited}
      onPressLike={() => like()}
      onPressNope={() => evaluation && askAndRemove(onRemoved)}
      onPressVisited={() => navigation.navigate('common', { screen: 'igspot/review', params: { igspotId } })}
    />
  );
};

export const SaveToWantButton = ({ igspotId }: { igspotId: number }) => {
  const { evaluation, busy, like, remove, askAndRemove } = useEvaluation(igspotId);
  const Icon = busy ? BusyIcon : LikeLightIcon;
  const color = evaluation ? 'GREY_600' : 'GREY_50';

  const onPress = () => {
    if (!evaluation) return like(() => AlertHelper.show('info', 'スポットが登録されました'));
    // The user's own visit and review would go with it.
    (evaluation.visited ? askAndRemove : remove)(() => AlertHelper.show('info', '行きたいから除外しました'));
  };

  return (
    <Touchable selected={!!evaluation} style={[styles.pill, evaluation && styles.saved]} onPress={onPress}>
      <Icon style={{ width: 14, color: Color[color] }} />
      <Text framed type="Sys/Caption-Emphasis" color={color}>
        ｢行きたい｣に保存
      </Text>
    </Touchable>
  );
};

const styles = createStyle({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    height: 32,
    paddingHorizontal: 12,
    borderRadius: 16,
    backgroundColor: Color.CORAL_400,
  },
  saved: { backgroundColor: Color.GREY_200 },
});
