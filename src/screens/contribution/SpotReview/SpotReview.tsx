import { VisitSpotEvaluateParamsTypeEnum } from '@/api/enums';
import { useAppRoute } from '@/components/navigation/useAppNavigation';
import { useVisitedBadge } from '@/components/visitedBadge/VisitedBadgeProvider';
import { Translator } from '@/i18n/Translator';
import { SpotReviewForm } from '@/screens/contribution/SpotReview/SpotReviewForm';
import { useAppSelector } from '@/store/hooks';
import { selectIgspot } from '@/store/igspots/selectors';
import { selectSpot } from '@/store/spots/selectors';
import { initForIgSpot, initForSpot } from '@/store/visitedReviewForm/thunks';
import { AlertHelper } from '@/utils/AlertHelper';

export const SpotReview = () => {
  const { spotId, initialRate, isFromCommonStack, savedCallback } = useAppRoute<'spot/review'>().params;
  const spot = useAppSelector((state) => selectSpot(state, spotId));
  const { openModal } = useVisitedBadge();
  const regionId = spot?.region?.id;
  return (
    <SpotReviewForm
      place={{ type: VisitSpotEvaluateParamsTypeEnum.Spot, id: spotId }}
      load={() => initForSpot(spotId, initialRate)}
      heroImage={spot?.heroImage}
      regionId={regionId}
      spotName={spot?.name}
      onSaved={(wasVisited) => {
        if (wasVisited) AlertHelper.show('info', Translator.t('spot.addReview.updatedMessage'));
        else if (regionId) openModal(regionId, isFromCommonStack);
        savedCallback?.();
      }}
    />
  );
};

export const IgSpotReview = () => {
  const { igspotId } = useAppRoute<'igspot/review'>().params;
  const igspot = useAppSelector((state) => selectIgspot(state, igspotId));
  return (
    <SpotReviewForm
      place={{ type: VisitSpotEvaluateParamsTypeEnum.IgSpot, id: igspotId }}
      load={() => initForIgSpot(igspotId)}
      heroImage={igspot?.ig_thumbnail_url}
      regionId={igspot?.prefecture?.id}
      spotName={igspot?.name}
      onSaved={() => AlertHelper.show('info', Translator.t('spot.addReview.savedInVisited'))}
    />
  );
};
