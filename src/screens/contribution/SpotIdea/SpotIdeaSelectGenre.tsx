import { BasicHeader } from '@/components/headers/BasicHeader';
import { useAppNavigation } from '@/components/navigation/useAppNavigation';
import { Page } from '@/components/page/Page';
import { Translator } from '@/i18n/Translator';
import { SingleGenreSelectPanel } from '@/screens/contribution/SingleGenreSelectPanel';
import { StepTitle } from '@/screens/contribution/StepTitle';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { actions } from '@/store/spotIdeaForm/slice';
import { Color } from '@/theme/colors';
import { createStyle } from '@/theme/theme';

export const SpotIdeaSelectGenre = () => {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const selectedId = useAppSelector(({ spotIdeaForm }) => spotIdeaForm.genreId);

  const choose = (genreId?: number) => {
    dispatch(actions.setFormData({ genreId }));
    navigation.goBackIfHere();
  };

  return (
    <Page scroll={{ style: styles.ground }} safe="both" header={<BasicHeader />} style={styles.body}>
      <StepTitle title={Translator.t('addIgspot.genre.selectGenre')} />
      <SingleGenreSelectPanel selectedId={selectedId} onPressGenre={choose} />
    </Page>
  );
};

const styles = createStyle({ ground: { backgroundColor: Color.GREY_100 }, body: { gap: 20, padding: 16 } });
