import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/buttons/Touchable';
import { Gradient } from '@/components/Gradient';
import { ArrowRightIcon } from '@/components/icons';
import { Picture } from '@/components/pictures/Picture';
import { RowColumn } from '@/components/RowColumn';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { TitleWithDoubleLine } from '@/screens/tie-up/DravelCity/TitleWithDoubleLine';
import { ButtonIcon } from '@/screens/tie-up/shared/ButtonIcon';
import { CARD_SHADOW, PLACEHOLDER } from '@/screens/tie-up/shared/cardLook';
import { Centred } from '@/screens/tie-up/shared/Centred';
import { Section } from '@/screens/tie-up/shared/Section';
import { useLogThenOpen } from '@/screens/tie-up/shared/useLogThenOpen';
import { useAppSelector } from '@/store/hooks';
import { Color } from '@/theme/colors';
import { dateFormat } from '@/utils/dates';
import { stampRallyFormUrl } from '@/utils/urls';

const RED = '#C62828';

/** Only shown: the rally's block works the same before, during and after. */
const periodIn = (locale: string) =>
  [
    dateFormat(locale, '2024-10-1', 'yyyy年M月d日(MMMM d, yyyy)'),
    dateFormat(locale, '2024-11-23', 'M月d日(MMMM d)'),
  ].join(locale === 'ja' ? '~' : ' - ');

export const Rally = () => {
  const locale = useAppSelector((state) => state.appParam.locale);
  const matome = useAppSelector((state) => state.dravelCity.matome);
  const userExtId = useAppSelector((state) => state.user.user.external_id);
  const open = useLogThenOpen();

  const onPressStores = () =>
    open.playlist(matome?.id, 'click_item', { name: 'dravel-matome', playlist_id: matome?.id });
  const onPressApply = () => open.outside(stampRallyFormUrl(userExtId ?? ''), 'click_item', { name: 'dravel-apply' });

  return (
    <Section ground={['#FFDCDC', '#FFF4F2']} style={styles.section}>
      <Picture decorative source={require('@/assets/images/ornaments/awning.svg')} style={styles.awning} />
      <TitleWithDoubleLine title={Translator.t('wobe.dravel.limitedTime')} color={RED} />
      <Centred role="heading" type="Sys/Title3" color={RED}>
        {Translator.t('wobe.dravel.digitalStampRallyProject')}
      </Centred>
      <Centred>{Translator.t('wobe.dravel.descProject')}</Centred>
      <View style={styles.period}>
        <Centred type="Sys/Caption-Emphasis" color={RED}>
          {Translator.t('wobe.dravel.timeProject') + periodIn(locale)}
        </Centred>
      </View>

      <Touchable style={styles.stores} onPress={onPressStores}>
        <View>
          <Picture decorative source={matome?.hero_image} style={styles.picture} />
          <Gradient colors={['rgba(0,0,0,0)', 'rgba(0,0,0,0.7)']} style={styles.shade}>
            <Text type="Sys/Headline3" color="GREY_50">
              {matome?.title}
            </Text>
          </Gradient>
        </View>
        <RowColumn style={styles.bar}>
          <Text type="Sys/Headline3" color="GREY_50">
            {Translator.t('wobe.dravel.checkAllStore')}
          </Text>
          <ArrowRightIcon style={styles.arrow} />
        </RowColumn>
      </Touchable>

      <Centred>{Translator.t('wobe.dravel.descParticipation')}</Centred>
      <View style={styles.steps}>
        <Centred>{Translator.t('wobe.dravel.stepByStepParticipation')}</Centred>
      </View>
      <ButtonIcon
        large
        outlined
        label={Translator.t('wobe.dravel.clickDetails')}
        Icon={ArrowRightIcon}
        color={RED}
        onPress={onPressApply}
      />
    </Section>
  );
};

const styles = StyleSheet.create({
  section: { gap: 14, paddingTop: 56 },
  awning: { position: 'absolute', top: 0, left: 0, right: 0, aspectRatio: 390 / 30 },
  period: {
    alignSelf: 'center',
    paddingHorizontal: 12,
    paddingVertical: 4,
    borderRadius: 4,
    backgroundColor: Color.GREY_50,
  },
  stores: { marginHorizontal: 16, marginVertical: 8, borderRadius: 12, overflow: 'hidden', ...CARD_SHADOW },
  picture: { width: '100%', aspectRatio: 1, ...PLACEHOLDER },
  shade: { position: 'absolute', left: 0, right: 0, bottom: 0, padding: 16, paddingTop: 48 },
  bar: { justifyContent: 'center', gap: 4, height: 44, backgroundColor: RED },
  arrow: { width: 16, color: Color.GREY_50 },
  steps: { padding: 16, borderRadius: 12, backgroundColor: '#FFD9D6' },
});
