import { useEffect, useEffectEvent, useState } from 'react';
import { create } from '@/api/client';
import type { UserEvaluation, UserPageStatus } from '@/api/operations/user';
import { useAppNavigation } from '@/components/navigation/useAppNavigation';
import { alert } from '@/platform/alert';
import { logEvent } from '@/platform/analytics';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectIgspot } from '@/store/igspots/selectors';
import { fetchIgspot } from '@/store/igspots/thunks';
import { getEvaluate } from '@/store/myspot/thunks';

type OtherUser = { displayUser?: UserPageStatus; displayUserEvaluate?: UserEvaluation | null };

async function fetchOtherUser(igspotId: number, userId?: number): Promise<OtherUser> {
  if (!userId) return {};
  const [status, evaluation] = await Promise.all([
    create().User.fetchUserPageStatus(userId),
    create().User.fetchUserEvaluate(userId, igspotId),
  ]);
  return { displayUser: status.data || undefined, displayUserEvaluate: evaluation.data };
}

/** Loads the record and the user's evaluation into the store. Gives nothing until the page can be drawn. */
export function useIgSpotLoad(igspotId: number, displayUserId?: number): OtherUser | undefined {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const hasRecord = useAppSelector((state) => !!selectIgspot(state, igspotId));
  const [loaded, setLoaded] = useState<OtherUser>();

  // The banner has told of it, and without a record there is not even a back arrow.
  const onRecordFailed = useEffectEvent(() => !hasRecord && navigation.goBackIfHere());
  const onOtherUserFailed = useEffectEvent(() =>
    alert('読み込みに失敗しました', undefined, [{ text: 'OK', onPress: navigation.goBackIfHere }]),
  );

  useEffect(() => {
    let isCurrent = true;
    setLoaded(undefined);
    logEvent('show_igspot', { id: igspotId });
    dispatch(fetchIgspot(igspotId)).then((fetched) => isCurrent && !fetched && onRecordFailed());
    Promise.all([fetchOtherUser(igspotId, displayUserId), dispatch(getEvaluate(igspotId))]).then(
      ([otherUser]) => isCurrent && setLoaded(otherUser),
      () => isCurrent && onOtherUserFailed(),
    );
    return () => {
      isCurrent = false;
    };
  }, [dispatch, igspotId, displayUserId]);

  return loaded;
}
