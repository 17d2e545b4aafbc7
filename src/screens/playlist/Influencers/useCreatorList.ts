import { usePaging } from '@/components/lists/usePaging';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { fetchInfluencers } from '@/store/influencers/thunks';

export function useCreatorList(name: keyof typeof fetchInfluencers) {
  const dispatch = useAppDispatch();
  const list = useAppSelector(({ influencers }) => influencers[name]);
  const records = useAppSelector(({ entities }) => entities.influencers);
  const paging = usePaging({ list, load: (page) => dispatch(fetchInfluencers[name](page)) });
  return { paging, items: list.recordIds.flatMap((id) => records[id] ?? []) };
}
