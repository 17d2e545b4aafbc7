import { FilterGenreSelectPanel } from '@/screens/search/shared/FilterGenreSelectPanel';
import { FilterGoogleMapRatingPanel } from '@/screens/search/shared/FilterGoogleMapRatingPanel';
import { useFlow, type AnyFlow } from '@/screens/search/shared/filterKit/useFlow';
import { useAppDispatch } from '@/store/hooks';

/** The genre panel on a flow's edit copy. */
export const GenreContainer = ({ flow }: { flow: AnyFlow }) => {
  const dispatch = useAppDispatch();
  const { list, condition, log } = useFlow(flow);
  return (
    <FilterGenreSelectPanel
      selectedIds={condition.tempGenreIds}
      onPressAll={() => {
        log?.('genre_all');
        dispatch(list.actions.setAllGenre());
      }}
      onPressItem={({ id }) => {
        log?.('genre_select', { genre_id: id, action: condition.tempGenreIds.includes(id) ? 'off' : 'on' });
        dispatch(list.actions.setGenre(id));
      }}
      onPressAllItem={(ids, section) => {
        log?.('genre_section_all', { section });
        dispatch(list.actions.setGenres(ids));
      }}
      onDeleteGenres={(ids, section) => {
        log?.('genre_section_clear', { section });
        dispatch(list.actions.deleteGenres(ids));
      }}
    />
  );
};

/** The rating panel on a flow's edit copy. */
export const RatingContainer = ({ flow }: { flow: AnyFlow }) => {
  const dispatch = useAppDispatch();
  const { list, condition, log } = useFlow(flow);
  return (
    <FilterGoogleMapRatingPanel
      googleMapRating={condition.tempGoogleMapRating}
      onPressGoogleMapRating={({ value }) => {
        log?.('googlemap_rating', { value: value ?? 0 });
        dispatch(list.actions.setGoogleMapRating(value));
      }}
    />
  );
};
