import { StyleSheet, View } from 'react-native';
import { BasicHeader } from '@/components/headers/BasicHeader';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { isAndroid } from '@/platform/device';
import { SettingsPage } from '@/screens/settings/parts/SettingsPage';

const SPONSORS = [
  '青柳 千尋', '石動 湊', '卯月 さくら', '江波戸 亮', 'おもち', '柏崎 真帆', '桐生 悠真', '久遠 あかり',
  'けんちゃん', '小鳥遊 紬', '榊 大地／坂道の会', '篠宮 結衣', '須賀野 航', '瀬戸口 美緒', 'そらまめ', '高瀬川 蓮',
  '月島 ひなた', '灯里', '七尾 奏太', '羽衣石 葵', '日向野 誠', '真砂 こはる',
  '喫茶こもれび堂 店主\n長野・松本', '株式会社みちくさ舎\n代表 八重樫 渉',
]; // prettier-ignore

export const Sponsor = () => (
  <SettingsPage header={<BasicHeader title={Translator.t('settings.sponsors.individualSponsors')} />}>
    <Text type="Sys/Headline2(2nd)" color="GREY_900">
      {Translator.t('settings.sponsors.crowdfundingDonors')}
    </Text>
    <View style={styles.names}>
      {SPONSORS.map((name) => (
        <Text key={name} color="GREY_900" style={[styles.text, styles.name]}>
          {name}
        </Text>
      ))}
    </View>
    <Text color="GREY_900" style={styles.text}>
      {Translator.t('settings.sponsors.thankyou')}
    </Text>
  </SettingsPage>
);

const styles = StyleSheet.create({
  names: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 16 },
  name: { width: '50%' },
  text: { fontSize: isAndroid ? 14 : 16 },
});
