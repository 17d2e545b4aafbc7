import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/buttons/Touchable';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { setting } from '@/platform/config';
import { Ornament } from '@/screens/tie-up/shared/Ornament';
import { Section } from '@/screens/tie-up/shared/Section';
import { useLogThenOpen } from '@/screens/tie-up/shared/useLogThenOpen';
import { Color } from '@/theme/colors';
import { transitUrl } from '@/utils/urls';

/** The colour is that of the line on which the trip begins. */
const ways = [
  { name: 'yurakucho', origin: '有楽町駅', color: '#B8975A', heading: 'accessYurakucho', more: 'accessYurakuchoDesc' },
  { name: 'shibuya', origin: '渋谷駅', color: '#8A6CC8', heading: 'accessShibuyaTitle', more: 'accessShibuyaDesc' },
  { name: 'shinjuku', origin: '新宿駅', color: '#6FA843', heading: 'accessShinjukuTitle', more: 'accessShinjukuDesc' },
] as const;

export const AccessFromTokyo = () => {
  const open = useLogThenOpen();
  const destination = setting('ZENDRA_STATION_NAME') ?? '';
  return (
    <Section ground="#E2F1F8" title={`🚃 ${Translator.t('campaign.zendra.accessTitle')}`}>
      {ways.map(({ name, origin, color, heading, more }) => (
        <Touchable
          key={name}
          role="link"
          style={styles.card}
          onPress={() => open.outside(transitUrl(origin, destination), 'access_from_tokyo', { name })}
        >
          <Ornament of={['lineSymbol', color]} size={40} />
          <View style={styles.texts}>
            <Text type="Sys/Headline3" color="GREY_900">
              {Translator.t(`campaign.zendra.${heading}`)}
            </Text>
            <Text type="Sys/Caption" color="GREY_700">
              {Translator.t(`campaign.zendra.${more}`)}
            </Text>
          </View>
          <View style={styles.pill}>
            <Text type="Sys/Caption" color="GREY_900">
              {Translator.t('general.term.route')}
            </Text>
          </View>
        </Touchable>
      ))}
    </Section>
  );
};

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    minHeight: 64,
    padding: 12,
    borderRadius: 12,
    backgroundColor: Color.GREY_50,
  },
  texts: { flex: 1, gap: 2 },
  pill: {
    justifyContent: 'center',
    height: 28,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 14,
    borderColor: Color.GREY_400,
  },
});
