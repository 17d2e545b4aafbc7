import { StyleSheet, View } from 'react-native';
import { BorderButton } from '@/components/buttons/BorderButton';
import { Button } from '@/components/buttons/Button';
import { Touchable } from '@/components/buttons/Touchable';
import { TextBox } from '@/components/forms/TextBox';
import { useSentFields } from '@/components/forms/useSentFields';
import { BasicHeader } from '@/components/headers/BasicHeader';
import { InstagramIcon } from '@/components/icons';
import { ThanksModal } from '@/components/overlays/ThanksModal';
import { Page } from '@/components/page/Page';
import { Picture } from '@/components/pictures/Picture';
import { RowColumn } from '@/components/RowColumn';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { PrefectureButton } from '@/screens/playlist/AddFixSpot/PrefectureButton';
import { useInjection } from '@/screens/playlist/AddFixSpot/useInjection';
import { Color } from '@/theme/colors';
import { openUrl } from '@/utils/openUrl';
import { resizeImagePath } from '@/utils/resizeImagePath';
import { INSTAGRAM } from '@/utils/urls';

const texts = {
  add: {
    kind: 'matome.fixInfo.add',
    name: 'matome.fixInfo.nameOfTheSpotYouWantToAdd',
    reason: 'matome.fixInfo.whatAreTheFeaturesOfTheSpot',
  },
  fix: {
    kind: 'matome.fixInfo.modify',
    name: 'matome.fixInfo.nameOfTheSpot',
    reason: 'matome.fixInfo.tellMeTheReason',
  },
} as const;

/** Asks the editors to add a spot to a playlist, or to put one right. */
export const AddFixSpot = () => {
  const { playlist, kind, ...form } = useInjection();
  return (
    <Page
      scroll
      header={<BasicHeader title={Translator.t('matome.addOrModifySpots')} />}
      style={[styles.form, useSentFields(form.sending)]}
    >
      <RowColumn style={styles.row}>
        <Picture decorative source={resizeImagePath(playlist.hero_image, 300)} style={styles.cover} />
        <View style={styles.titles}>
          <Text color="GREY_700" style={styles.caption}>
            {Translator.t('matome.fixInfo.targetMatomeMap')}
          </Text>
          <Text color="GREY_900" style={styles.title}>
            {playlist.title}
          </Text>
        </View>
      </RowColumn>

      <RowColumn style={styles.row}>
        {(['add', 'fix'] as const).map((each) => {
          const button = { text: Translator.t(texts[each].kind), containerStyle: styles.half, textStyle: styles.kind };
          return each === kind ? (
            <Button key={each} type="primary" {...button} />
          ) : (
            <BorderButton key={each} type="info" bold {...button} onClick={() => form.setKind(each)} />
          );
        })}
      </RowColumn>

      <View style={styles.fields}>
        <PrefectureButton regionId={form.regionId} onChange={form.setRegionId} />
        <TextBox height={40} placeholder={Translator.t(texts[kind].name)} onChangeText={form.setSpotName} />
        <TextBox
          multiline
          height={100}
          textAlignVertical="top"
          placeholder={Translator.t(texts[kind].reason)}
          onChangeText={form.setReason}
        />
      </View>

      <View style={styles.instagram}>
        <Text color="GREY_700" style={styles.note}>
          {Translator.t('matome.fixInfo.optional')}
        </Text>
        <Touchable role="link" style={styles.pill} onPress={() => openUrl(INSTAGRAM)}>
          <InstagramIcon style={styles.logo} />
          <Text type="Sys/Caption" color="GREY_800">
            {Translator.t('addIgspot.main.openInstagram')}
          </Text>
        </Touchable>
        <TextBox
          height={40}
          inputMode="url"
          placeholder={Translator.t('matome.fixInfo.instagramPostURL')}
          onChangeText={form.setInstagramUrl}
        />
      </View>

      <Button
        type="primary"
        text={Translator.t('general.btn.send')}
        disabled={!form.canSend}
        busy={form.sending}
        onClick={form.onPressSend}
      />
      <ThanksModal
        visible={form.isSent}
        title={Translator.t('matome.fixInfo.thanksTitle')}
        paragraphs={[Translator.t('matome.fixInfo.thanks'), Translator.t('matome.fixInfo.ifTheContentsAreAdopted')]}
        onClose={form.onCloseModal}
      />
    </Page>
  );
};

const styles = StyleSheet.create({
  form: { gap: 32, paddingTop: 23, paddingHorizontal: 16, paddingBottom: 150 },
  row: { gap: 16 },
  cover: { width: 80, height: 80, borderRadius: 6, backgroundColor: Color.GREY_200 },
  titles: { flex: 1, gap: 4 },
  caption: { fontSize: 12 },
  title: { fontSize: 13, fontWeight: 'bold' },
  half: { flex: 1 },
  kind: { fontSize: 13 },
  fields: { gap: 16 },
  instagram: { gap: 12 },
  note: { fontSize: 10 },
  pill: {
    alignSelf: 'flex-start',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    height: 32,
    paddingHorizontal: 12,
    borderRadius: 16,
    backgroundColor: Color.GREY_100,
  },
  logo: { width: 16, color: Color.GREY_800 },
});
