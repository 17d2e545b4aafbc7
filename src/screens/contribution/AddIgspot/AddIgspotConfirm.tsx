import { BorderButton } from '@/components/buttons/BorderButton';
import { BasicHeader } from '@/components/headers/BasicHeader';
import { useAppNavigation } from '@/components/navigation/useAppNavigation';
import { Page } from '@/components/page/Page';
import { Picture } from '@/components/pictures/Picture';
import { RowColumn } from '@/components/RowColumn';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { IGPostedByType } from '@/store/enums';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { actions } from '@/store/igspotForm/slice';
import { createStyle } from '@/theme/theme';
import { DUMMY_IMAGE } from '@/utils/images';

const answers = [
  ['addIgspot.confirm.othersPost', IGPostedByType.someone],
  ['addIgspot.confirm.myPost', IGPostedByType.myselfd],
] as const;

/** Shows the post that was loaded, and asks whose it is. */
export const AddIgspotConfirm = () => {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const { igAuthorName, igThumbnail } = useAppSelector(({ igspotForm }) => igspotForm);

  const answer = (igPostedBy: IGPostedByType) => {
    dispatch(actions.setFormState({ igPostedBy }));
    navigation.navigate('app/add-igspot/location', { type: 'new' });
  };

  return (
    <Page
      scroll={{ bounces: false }}
      header={<BasicHeader title={Translator.t('addIgspot.main.title')} />}
      style={styles.body}
    >
      <Text type="Sys/Caption" color="GREY_700">
        {Translator.t('addIgspot.confirm.successfulLoading')}
      </Text>
      <Text role="heading" type="Sys/Title4" color="GREY_900" textAlign="center">
        {Translator.t('addIgspot.confirm.whosePostIsThis')}
      </Text>
      <Text type="Sys/Headline3" color="GREY_800" style={styles.author}>
        {igAuthorName}
      </Text>
      <Picture decorative source={igThumbnail || DUMMY_IMAGE} style={styles.thumbnail} />
      <RowColumn style={styles.answers}>
        {answers.map(([text, postedBy]) => (
          <BorderButton
            key={text}
            bold
            type="primary"
            text={Translator.t(text)}
            containerStyle={styles.answer}
            onClick={() => answer(postedBy)}
          />
        ))}
      </RowColumn>
    </Page>
  );
};

const styles = createStyle({
  body: { alignItems: 'center', gap: 8, paddingHorizontal: 16, paddingVertical: 40 },
  author: { marginTop: 24 },
  thumbnail: { width: 140, height: 140, borderRadius: 12 },
  answers: { alignSelf: 'stretch', gap: 12, marginTop: 32 },
  answer: { flex: 1, minHeight: 48 },
});
