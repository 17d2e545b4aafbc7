/*
 * Presents museums within reach, a link to a map of murals and one picked spot. The names and
 * access texts are fixed here, while the spots themselves come from the `vantrelJorve` state. A
 * museum appears only once its spot is there, so the cards fill in as the data arrives.
 */
import { outsideAddress } from '@/platform/config';
import { Band, CardRow, WidePicture } from '@/screens/campaign/VantrelJorve/layout';
import { PickupPanel, SpotCard } from '@/screens/campaign/VantrelJorve/panels';
import { Heading, LinkRow, Serif, SubHeading } from '@/screens/campaign/VantrelJorve/typography';
import { useLogThenOpen } from '@/screens/tie-up/shared/useLogThenOpen';
import { useAppSelector } from '@/store/hooks';
import { VANTRELJORVE_VOZERARA_HEADER } from '@/utils/images';
import { eachSlice } from '@/utils/lists';

/**
 * Each row holds the field in the state, the image resolution, the title and the access text. `as
 * const` keeps the field names literal, so `data[field]` is type-checked.
 */
const MUSEUMS = [
  ['dinksArtSpot1', 300, '兵庫県立美術館', '最寄駅：\nタヴリン電車「岩屋」駅'],
  ['dinksArtSpot2', 300, '京都国立博物館', '最寄バス停：\n京都市営バス「東山七条」'],
  ['dinksArtSpot3', 300, '大阪中之島美術館', '最寄バス停：\n大阪シティバス「田蓑橋」'],
  ['dinksArtSpot4', 400, '国立国際美術館', '最寄バス停：\n大阪シティバス「田蓑橋」'],
] as const;

export const Art = () => {
  const data = useAppSelector((state) => state.vantrelJorve);
  const open = useLogThenOpen();
  // Pairs are made before filtering, so a missing spot doesn't move the others: without
  // dinksArtSpot2 the first row has one card and the second still has spots 3 and 4. A row left
  // empty stays in the array, which keeps the index keys steady, and is skipped when drawn.
  const rows = eachSlice(MUSEUMS, 2).map((museums) => museums.filter(([field]) => data[field]));
  return (
    <Band ground="GREEN_50">
      <Heading
        title="アート巡り"
        lead={'休日は、アートに会いに。大阪はもちろん、\n少し足をのばして兵庫の美術館や京都の博物館へ。'}
      />
      {rows.map(
        (museums, row) =>
          museums.length > 0 && (
            <CardRow key={row}>
              {museums.map(([field, resolution, title, access]) => (
                <SpotCard
                  key={field}
                  spot={data[field]}
                  resolution={resolution}
                  footHeight={70}
                  event="castry_art_card"
                  params={{ spot_id: data[field]?.id }}
                >
                  <Serif type="Headline3">{title}</Serif>
                  <Serif type="Caption2" color="GREY_800">
                    {access}
                  </Serif>
                </SpotCard>
              ))}
            </CardRow>
          ),
      )}
      <SubHeading lead="壁画で街を元気にする、フェノウ区の取り組みです。">ヴォゼララMAP</SubHeading>
      <LinkRow centred onPress={() => open.outside(outsideAddress('MURAL_MAP'), 'castry_vozerara_map')} />
      <WidePicture source={VANTRELJORVE_VOZERARA_HEADER} height={193} />
      <PickupPanel
        spot={data.dinksFennowSpot}
        image={data.dinksFennowSpot?.image}
        size={[150, 198]}
        text="1960年から愛される大人の社交場。昭和レトロな内装は当時のまま。キャバレー営業のほか、ライブやイベント、撮影にも貸し出されています。"
        event="castry_art_pickup"
      />
    </Band>
  );
};
