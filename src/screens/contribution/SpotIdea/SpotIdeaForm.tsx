import type { ReactNode } from 'react';
import { View, type TextInputProps } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { TextBox } from '@/components/forms/TextBox';
import { ArrowRightIcon, TagIcon } from '@/components/icons';
import { useAppNavigation } from '@/components/navigation/useAppNavigation';
import { RowColumn } from '@/components/RowColumn';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { MAP_SITE } from '@/screens/plan/shared/mapSite';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectGenre } from '@/store/masters/selectors';
import { actions, type SpotIdeaFormState } from '@/store/spotIdeaForm/slice';
import { Color } from '@/theme/colors';
import { createStyle } from '@/theme/theme';
import { openUrl } from '@/utils/openUrl';
import { INSTAGRAM } from '@/utils/urls';

export const SpotIdeaForm = ({ log }: { log: (event: string) => void }) => {
  const link = (text: string, event: string, address: string) => {
    const open = () => {
      log(event);
      openUrl(address);
    };
    return (
      <Touchable role="link" hitSlop={10} style={styles.link} onPress={open}>
        <Text type="Sys/Caption" color="GREY_700">
          {text}
        </Text>
        <ArrowRightIcon style={styles.icon} />
      </Touchable>
    );
  };
  return (
    <>
      <Field
        required
        name="spotName"
        title={Translator.t('suggestSpot.name.title')}
        placeholder={Translator.t('suggestSpot.name.placeholder')}
      />
      <Field
        required
        name="googlemapUrl"
        title={Translator.t('suggestSpot.gogolemapUrl.title')}
        placeholder="https://maps.app.goo.gl/XXXXXX"
        inputMode="url"
        link={link(Translator.t('general.term.app.googleMap'), 'google_map', MAP_SITE)}
      />
      <Field
        name="instagramUrl"
        title={Translator.t('suggestSpot.instagramUrl.title')}
        placeholder={Translator.t('suggestSpot.instagramUrl.placeholder')}
        inputMode="url"
        link={link(Translator.t('general.term.app.instagram'), 'open_instagram', INSTAGRAM)}
      />
      <Field
        name="urlHomepage"
        title={Translator.t('suggestSpot.urlHomepage')}
        placeholder="https://"
        inputMode="url"
      />
      <GenreField />
      <Field
        multiline
        name="message"
        title={Translator.t('suggestSpot.recommendPoint.title')}
        placeholder={Translator.t('suggestSpot.recommendPoint.placeholder')}
        textAlignVertical="top"
      />
    </>
  );
};

type RowProps = { title: string; required?: boolean; link?: ReactNode };

const Row = ({ title, required, link, children }: RowProps & { children: ReactNode }) => (
  <View style={styles.row}>
    <RowColumn style={styles.heading}>
      <Text type="Sys/Headline3" color="GREY_700">
        {title}
      </Text>
      {required && (
        <Text type="Sys/Caption" color="RED" style={styles.required}>
          {Translator.t('suggestSpot.gogolemapUrl.required')}
        </Text>
      )}
      {link}
    </RowColumn>
    {children}
  </View>
);

type FieldProps = RowProps & Omit<TextInputProps, 'style'> & { name: Exclude<keyof SpotIdeaFormState, 'genreId'> };

const Field = ({ name, title, required, link, ...input }: FieldProps) => {
  const dispatch = useAppDispatch();
  const value = useAppSelector(({ spotIdeaForm }) => spotIdeaForm[name] ?? '');
  return (
    <Row title={title} required={required} link={link}>
      <TextBox
        {...input}
        height={input.multiline ? 100 : 48}
        accessibilityLabel={title}
        value={value}
        customContainerStyle={styles.box}
        onChangeText={(text) => dispatch(actions.setFormData({ [name]: text }))}
      />
    </Row>
  );
};

const GenreField = () => {
  const navigation = useAppNavigation();
  const genre = useAppSelector((state) => selectGenre(state, state.spotIdeaForm.genreId));
  const title = Translator.t('general.term.genre');
  return (
    <Row title={title}>
      <Touchable style={[styles.box, styles.genre]} onPress={() => navigation.navigate('spot-idea/select-genre')}>
        <TagIcon style={styles.icon} />
        <Text type="Sys/Body3" color="GREY_900">
          {title}
        </Text>
        <Text type="Sys/Body3" color="GREY_700" textAlign="right" numberOfLines={1} style={styles.chosen}>
          {genre?.name ?? Translator.t('general.term.unselected')}
        </Text>
        <ArrowRightIcon style={styles.icon} />
      </Touchable>
    </Row>
  );
};

const styles = createStyle({
  row: { gap: 8 },
  heading: { flexWrap: 'wrap', columnGap: 8 },
  required: { flexShrink: 0 },
  link: { flexDirection: 'row', alignItems: 'center', marginLeft: 'auto' },
  icon: { width: 16, color: Color.GREY_700 },
  box: { borderWidth: 0, borderRadius: 12, backgroundColor: Color.GREY_50 },
  genre: { flexDirection: 'row', alignItems: 'center', gap: 8, height: 48, paddingHorizontal: 12 },
  chosen: { flex: 1 },
});
