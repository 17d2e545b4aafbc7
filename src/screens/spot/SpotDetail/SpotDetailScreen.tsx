import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import { BasicHeader } from '@/components/BasicHeader';
import { useAppNavigation, useAppRoute } from '@/components/navigation/useAppNavigation';
import { Translator } from '@/i18n/Translator';
import { logEvent } from '@/platform/analytics';
import { shareSpot } from '@/screens/spot/shared/shareSpot';
import { SpotActionContainer } from '@/screens/spot/shared/SpotActionContainer';
import {
  SpotDetailContent,
  type SpotDetailContentHandle,
} from '@/screens/spot/shared/SpotDetailContent/SpotDetailContent';
import { LikeType } from '@/store/enums';
import { selectEvaluate } from '@/store/evaluates/selectors';
import { evaluateSpot } from '@/store/evaluates/thunks';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectSpot } from '@/store/spots/selectors';
import { fetchSpot } from '@/store/spots/thunks';
import { createStyle, useTheme } from '@/theme/theme';
import { AlertHelper } from '@/utils/AlertHelper';

export const SpotDetailScreen = () => {
  const styles = useStyles();
  const { contentRef, title, spotId, isCommonStack, mapPressBehavior, imageIndex, nealySpotsDisabled, ...on } =
    useInjection();
  return (
    <View style={styles.page}>
      <BasicHeader safeTop title={title} onPressBack={on.onPressBack} />
      <View style={styles.content}>
        <SpotDetailContent
          ref={contentRef}
          spotId={spotId}
          isCommonStack={isCommonStack}
          mapPressBehavior={mapPressBehavior}
          imageInitialIndex={imageIndex}
          nealySpotsDisabled={!!nealySpotsDisabled}
        />
        <SpotActionContainer
          id={spotId}
          isCommonStack={isCommonStack}
          style={styles.actions}
          onPressLike={on.onPressLike}
          onPressNope={on.onPressNope}
          onPressVisited={on.onPressVisited}
          onPressShare={on.onPressShare}
        />
      </View>
    </View>
  );
};

const useInjection = () => {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const { name: screen, params } = useAppRoute<'spot/main'>();
  const { spotId, isCommonStack } = params;
  const spot = useAppSelector((state) => selectSpot(state, spotId));
  const evaluation = useAppSelector((state) => selectEvaluate(state, spotId));
  const contentRef = useRef<SpotDetailContentHandle>(null);

  useEffect(() => {
    dispatch(fetchSpot(spotId)).then((fetched) => {
      if (!fetched) AlertHelper.show('error', 'データの取得に失敗しました');
    });
  }, [dispatch, spotId]);

  const evaluate = (like_type: LikeType) => {
    logEvent('evaluate_spot', { screen, spot_id: spotId, like_type, method: 'button' });
    dispatch(evaluateSpot(spotId, { like_type }));
  };

  return {
    ...params,
    contentRef,
    title: spot && `${spot.closed ? Translator.t('general.term.closedBadge') : ''}${spot.name}`,
    onPressBack() {
      logEvent('click_item', { screen, name: 'back' });
      navigation.goBack();
    },
    onPressLike() {
      if (!evaluation?.like) evaluate(LikeType.like);
    },
    onPressNope() {
      if (!evaluation?.nope) evaluate(LikeType.bad);
    },
    onPressVisited() {
      if (!spot) return;
      logEvent('onclick_visited', { spot_id: spotId, screen });
      navigation.navigate('common', { screen: 'spot/review', params: { spotId, isFromCommonStack: !!isCommonStack } });
    },
    onPressShare() {
      if (!spot) return;
      logEvent('share_on_detail', { screen, spot_id: spotId });
      shareSpot(spot.extId, [spot.name, spot.address]);
    },
  };
};

const useStyles = () => {
  const { color } = useTheme();
  return createStyle({
    page: { flex: 1, backgroundColor: color.GREY_50 },
    content: { flex: 1 },
    actions: { position: 'absolute', bottom: 0 },
  });
};
