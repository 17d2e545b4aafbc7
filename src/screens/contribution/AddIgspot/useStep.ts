import { StackActions } from '@react-navigation/native';
import { useAppNavigation, useAppRoute } from '@/components/navigation/useAppNavigation';
import { Translator } from '@/i18n/Translator';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { actions, type IgspotFormState } from '@/store/igspotForm/slice';
import { createIgspot, updateGenre, updateLocation, updateName, updateRegion } from '@/store/igspotForm/thunks';
import { selectIgspot } from '@/store/igspots/selectors';
import { AlertHelper } from '@/utils/AlertHelper';
import { useOneAtATime } from '@/utils/useOneAtATime';

/** Each is a step of making a spot, followed by `next`, and also changes that one thing of a stored spot. */
const steps = {
  location: {
    titles: { new: 'addIgspot.map.step2', edit: 'addIgspot.action.updateMap' },
    next: 'app/add-igspot/name',
    update: updateLocation,
    announcesChange: true,
  },
  name: {
    titles: { new: 'addIgspot.nameEdit.step3', edit: 'addIgspot.action.updateName' },
    next: 'app/add-igspot/genre',
    update: updateName,
    announcesChange: true,
  },
  genre: {
    titles: { new: 'addIgspot.genre.step4', edit: 'addIgspot.genre.updateHeader' },
    next: 'app/add-igspot/region',
    update: updateGenre,
    announcesChange: false,
  },
  region: {
    titles: { new: 'addIgspot.region.step5', edit: 'addIgspot.region.selectPrefecture' },
    next: undefined,
    update: updateRegion,
    announcesChange: false,
  },
} as const;

/** A change never touches the form: a spot may be in the making in another tab. After a failure the step stays. */
export function useStep(name: keyof typeof steps) {
  const { titles, next, update, announcesChange } = steps[name];
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const { params, key } = useAppRoute<'app/add-igspot/name'>();
  const [oneAtATime, loading] = useOneAtATime();
  const id = params.type === 'new' ? undefined : params.id;
  const form = useAppSelector(({ igspotForm }) => igspotForm);
  const stored = useAppSelector((state) => selectIgspot(state, id));
  const isNew = id === undefined;

  /** In another tab the user may look at something else meanwhile, and finds the step closed when they come back. */
  function leave(move: Parameters<typeof navigation.dispatch>[0]) {
    const { routes, index } = navigation.getState();
    if (routes[index]?.key === key) navigation.dispatch(move);
  }

  async function create() {
    if (await dispatch(createIgspot())) leave(StackActions.popToTop());
  }

  async function change(spotId: number, values: Partial<IgspotFormState>) {
    if (!(await dispatch(update(spotId, values)))) return;
    if (announcesChange) AlertHelper.show('info', Translator.t('addIgspot.text.changedSpotInfo'));
    leave(StackActions.pop());
  }

  return {
    isNew,
    loading,
    headerTitle: isNew ? Translator.t('addIgspot.main.title') : undefined,
    title: Translator.t(isNew ? titles.new : titles.edit),
    spot: isNew ? form : { name: stored?.name, igOriginUrl: stored?.ig_origin_url, genreId: stored?.spot_genre_id },
    submit(values: Partial<IgspotFormState>) {
      if (loading || !navigation.isFocused()) return;
      if (!isNew) return oneAtATime(() => change(id, values));
      dispatch(actions.setFormState(values));
      if (next) navigation.navigate(next, { type: 'new' });
      else oneAtATime(create);
    },
  };
}
