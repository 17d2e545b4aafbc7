import { StyleSheet, View } from 'react-native';
import { BasicHeader } from '@/components/headers/BasicHeader';
import { PagedList } from '@/components/lists/PagedList';
import { Page } from '@/components/page/Page';
import { Translator } from '@/i18n/Translator';
import { InfluencerCard } from '@/screens/playlist/Influencers/InfluencerCard';
import { useCreatorList } from '@/screens/playlist/Influencers/useCreatorList';
import { Color } from '@/theme/colors';

export const Influencers = () => (
  <Page header={<BasicHeader title={Translator.t('influencers.influencersAndAmbassadors')} />} style={styles.ground}>
    <PagedList
      {...useCreatorList('list')}
      keyOf={({ userId }) => userId}
      renderItem={(item) => <InfluencerCard item={item} layout="grid" />}
      columns={2}
      gap={16}
      inset={16}
      header={<View style={styles.margin} />}
      footer={<View style={styles.margin} />}
    />
  </Page>
);

const styles = StyleSheet.create({ ground: { backgroundColor: Color.GREY_100 }, margin: { height: 16 } });
