import { useContext } from 'react';
import { View } from 'react-native';
import { InstagramEmbedCard } from '@/components/InstagramEmbedCard';
import { useAppNavigation, useAppRoute } from '@/components/navigation/useAppNavigation';
import { Page } from '@/components/page/Page';
import { OnTabBar } from '@/components/page/useBottomInset';
import { RowColumn } from '@/components/RowColumn';
import { DisplayUserReviewCard } from '@/screens/contribution/IgSpotDetail/DisplayUserReviewCard';
import { IgSpotActionButtons, SaveToWantButton } from '@/screens/contribution/IgSpotDetail/evaluationButtons';
import { IgSpotHeader } from '@/screens/contribution/IgSpotDetail/IgSpotHeader';
import { IgSpotNameBlock } from '@/screens/contribution/IgSpotDetail/IgSpotNameBlock';
import { useIgSpotLoad } from '@/screens/contribution/IgSpotDetail/useIgSpotLoad';
import { useAppSelector } from '@/store/hooks';
import { selectIgspot } from '@/store/igspots/selectors';
import { createStyle } from '@/theme/theme';

const FOOTER_HEIGHT = 110;

/** A place made from an Instagram post. Opened from somebody's page, it shows their review in place of the buttons. */
export const IgSpotDetail = () => {
  const navigation = useAppNavigation();
  const { igspotId, displayUserId } = useAppRoute<'igspot/main'>().params;
  const isCommonStack = !useContext(OnTabBar);
  const igspot = useAppSelector((state) => selectIgspot(state, igspotId));
  const loaded = useIgSpotLoad(igspotId, displayUserId);
  if (!loaded || !igspot) return <Page />;

  const { displayUser: friend, displayUserEvaluate: evaluate } = loaded;
  return (
    <Page
      header={<IgSpotHeader igspot={igspot} isCommonStack={isCommonStack} mayEdit={!friend} />}
      overlay={
        <View style={styles.footer}>
          {!friend && <IgSpotActionButtons igspotId={igspotId} />}
          {friend && evaluate?.visited && (
            <DisplayUserReviewCard
              user={friend}
              evaluate={evaluate}
              onClick={() => navigation.navigate('igspot/readonly-review', { friend, igspot, evaluate })}
            />
          )}
        </View>
      }
    >
      <RowColumn style={styles.title}>
        <IgSpotNameBlock igspot={igspot} />
        {friend && <SaveToWantButton igspotId={igspotId} />}
      </RowColumn>
      <InstagramEmbedCard address={igspot.ig_origin_url ?? ''} roomBelow={FOOTER_HEIGHT} />
    </Page>
  );
};

const styles = createStyle({
  title: { gap: 8, minHeight: 38, marginBottom: 6, paddingHorizontal: 16 },
  footer: { position: 'absolute', left: 0, right: 0, bottom: 0 },
});
