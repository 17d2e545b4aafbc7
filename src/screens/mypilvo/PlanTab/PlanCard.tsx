import { View } from 'react-native';
import { MoreIcon } from '@/components/icons';
import { Picture } from '@/components/pictures/Picture';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { PinMark } from '@/screens/mypilvo/shared/PinMark';
import { useAppSelector } from '@/store/hooks';
import type { PlanRecord } from '@/store/plan/records';
import { Color } from '@/theme/colors';
import { createStyle } from '@/theme/theme';
import { dateFormat } from '@/utils/dates';
import { resizeImagePath } from '@/utils/resizeImagePath';

type Props = { item: PlanRecord; ready?: boolean };

export const PlanCard = ({ item, ready }: Props) => {
  const locale = useAppSelector(({ appParam }) => appParam.locale);
  return (
    <View style={styles.card}>
      <Picture decorative source={ready ? resizeImagePath(item.heroImage, 300) : undefined} style={styles.cover} />
      <View style={styles.footer}>
        {item.accessLv !== 'private' && <Members members={item.members} ready={ready} />}
        <Text color="GREY_800" numberOfLines={1} style={styles.title}>
          {item.title}
        </Text>
        <Text color="GREY_600" numberOfLines={1} style={styles.dates}>
          {dateLine(locale, item)}
        </Text>
      </View>
      {item.isPinned && <PinMark />}
    </View>
  );
};

function dateLine(locale: string, { startDate, endDate }: PlanRecord) {
  const start = startDate && dateFormat(locale, startDate, 'yyyy/mm/dd');
  const end = endDate && endDate !== startDate && dateFormat(locale, endDate, 'MM/dd');
  return [start, end].filter(Boolean).join('〜') || Translator.t('mypilvo.planTab.dateUndecided');
}

const SHOWN_MEMBERS = 5;

const Members = ({ members, ready }: Pick<PlanRecord, 'members'> & Pick<Props, 'ready'>) => (
  <View style={styles.members}>
    {members.slice(0, SHOWN_MEMBERS).map(({ userId, heroImage }, index) => (
      <Picture
        key={userId}
        decorative
        source={ready ? resizeImagePath(heroImage, 100) : undefined}
        style={[styles.member, { zIndex: SHOWN_MEMBERS - index }]}
      />
    ))}
    {members.length > SHOWN_MEMBERS && (
      <View style={styles.member}>
        <MoreIcon style={styles.more} />
      </View>
    )}
  </View>
);

const styles = createStyle({
  card: { borderRadius: 12, overflow: 'hidden', backgroundColor: Color.GREY_50 },
  cover: { aspectRatio: 170 / 130, backgroundColor: Color.GREY_200 },
  footer: { justifyContent: 'center', gap: 2, height: 62, paddingHorizontal: 12 },
  // With line heights, since kana and the wave dash are taller than digits: neighbours' lines would not be level.
  title: { fontSize: 13, lineHeight: 19, fontWeight: 'bold' },
  dates: { fontSize: 10, lineHeight: 14 },
  members: { position: 'absolute', top: -9, left: 12, flexDirection: 'row' },
  member: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 18,
    height: 18,
    marginRight: -4,
    borderRadius: 9,
    borderWidth: 1,
    borderColor: Color.WHITE,
    backgroundColor: Color.GREY_100,
  },
  more: { width: 10, color: Color.GREY_700 },
});
