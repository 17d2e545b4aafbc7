import * as operations from '@/api/operations/partnerPages';
import { zendraOperations } from '@/api/operations/zendra';
import { zudorovorizOperations } from '@/api/operations/zudorovoriz';
import { PartnerArea } from '../data/partnerAreas';
import type { Partner } from '../data/partnerPlans';
import { PARTNER_PLAYLISTS as lists, spotsOf, ZENDRA_AREA } from '../data/partnerPlaylists';
import type { Playlist } from '../data/playlists';
import { JORVE_SPOTS, type Spot } from '../data/spots';
import { text, type Text } from '../data/text';
import { type Caller, group } from './handlers';
import { planSummary } from './plans/replies';
import { planState } from './plans/state';
import { playlistRecord } from './playlists';
import { regionName, spotPicture } from './spotRecords';

const plansOf = (partner: Partner) =>
  planState.plans.filter(({ isPublished, ext_id }) => isPublished && ext_id.startsWith(partner));

const planRefs = (caller: Caller, partner: Partner) =>
  plansOf(partner).map(({ id, ext_id, title, cover }) => ({ id, ext_id, title, hero_image: caller.picture(cover) }));

function playlistRef(caller: Caller, playlist: Playlist) {
  const { id, title, overview, hero_image } = playlistRecord(caller, playlist);
  return { id, title, overview, description: overview, hero_image };
}

function spotRef(caller: Caller, spot: Spot, description?: Text) {
  const name = caller.say(spot.name);
  const hero_image = spotPicture(caller, spot);
  return { id: spot.id, name, title: name, hero_image, description: description && caller.say(description) };
}

const popularSpots = (caller: Caller, areaId: number) => ({
  items: spotsOf(areaId)
    .slice(0, 30)
    .sort((a, b) => b.age - a.age)
    .map((spot) => ({
      id: spot.id,
      region_name: regionName(caller, spot),
      name: caller.say(spot.name),
      station_name: caller.say(spot.station.name),
      hero_image: spotPicture(caller, spot),
      gm_rating: spot.rating,
    })),
});

const planList = (caller: Caller, partner: Partner) => ({
  items: plansOf(partner).map((plan) => planSummary(caller, plan)),
});

const playlistList = (caller: Caller, ...playlists: Playlist[]) => ({
  items: playlists.map((playlist) => playlistRecord(caller, playlist)),
});

const FIREWORKS = [
  { playlist: lists.hanabiEast, bgcolor: '#FFF1D6', tag: text('#7月 #東京 #神奈川', '#July #Tokyo #Kanagawa') },
  { playlist: lists.hanabiWest, bgcolor: '#E3EEFF', tag: text('#8月 #京都 #大阪', '#August #Kyoto #Osaka') },
  { playlist: lists.hanabiFar, bgcolor: '#FCE4EE', tag: text('#9月 #北海道 #沖縄', '#September #Hokkaido #Okinawa') },
];

export const partnerPages = [
  group(operations.veloraOperations, {
    fetchVeloraPageData(caller) {
      const ref = (playlist: Playlist) => playlistRef(caller, playlist);
      const [plan1, plan2] = planRefs(caller, 'velora');
      return {
        plan1,
        plan2,
        matome_gourmet: [lists.veloraFood, lists.veloraFish, lists.veloraCafes, lists.veloraNights].map(ref),
        matome_activity: [lists.veloraBeaches, lists.veloraBoats, lists.veloraForests, lists.veloraViews].map(ref),
        matome_area_olvane: ref(lists.olvane),
        matome_area_trissel: ref(lists.trissel),
        matome_area_pembry: ref(lists.pembry),
        velora_now_spot: spotRef(
          caller,
          lists.veloraBeaches.spots[1]!,
          text('移住を決めたのは、この海を見た朝でした。', 'One morning here made us move to the island.'),
        ),
        velora_now_matome: ref(lists.veloraNow),
        yoq_spot: spotRef(
          caller,
          lists.veloraFood.spots[5]!,
          text('いちばん多く名前があがった、島料理のお店。', 'The restaurant that islanders named most often.'),
        ),
        yoq_matome: ref(lists.yoqStaff),
      };
    },
  }),

  group(operations.goshuinMerovaOperations, {
    fetchGoshuinMerovaPageData(caller) {
      const [plan1, plan2] = planRefs(caller, 'merova');
      return { plan1, plan2, matome: playlistRef(caller, lists.merova) };
    },
  }),

  group(operations.hanabiOperations, {
    fetchHanabiPageData: (caller) => ({
      plans: planRefs(caller, 'hanabi').map((plan, index) => ({ ...plan, tag: caller.say(FIREWORKS[index]!.tag) })),
      matomes: FIREWORKS.map(({ playlist, bgcolor }, index) => ({
        ...playlistRef(caller, playlist),
        hero_image: caller.picture(`assets/hanabi/night${3 - index}.svg`),
        bgcolor,
      })),
    }),
  }),

  group(operations.tessalyOperations, {
    fetchTessalyPageData(caller) {
      const [[senpou_spot1, senpou_spot2], [chuken_spot1, chuken_spot2], [taisho_spot1, taisho_spot2]] = [
        spotsOf(PartnerArea.tessaly, 'omelette').map((spot) => spotRef(caller, spot)),
        spotsOf(PartnerArea.tessaly, 'ramen').map((spot) => spotRef(caller, spot)),
        spotsOf(PartnerArea.tessaly, 'bakery').map((spot) => spotRef(caller, spot)),
      ];
      const matome = playlistRef(caller, lists.tessaly);
      return { senpou_spot1, senpou_spot2, chuken_spot1, chuken_spot2, taisho_spot1, taisho_spot2, matome };
    },
  }),

  group(operations.frulanOperations, {
    fetchFrulanPageData(caller) {
      const [plan1_id, plan2_id] = plansOf('frulan').map(({ id }) => id);
      return {
        youtube_id: 'frulan-spots',
        plan1_id,
        plan2_id,
        matome1: playlistRef(caller, lists.frulanScenes),
        matome2: playlistRef(caller, lists.frulanFood),
        matome3: playlistRef(caller, lists.frulanSights),
      };
    },
  }),

  group(operations.corvithOperations, {
    fetchCorvithPageData(caller) {
      const [plan1, plan2, plan3] = planRefs(caller, 'corvith');
      const matome = playlistRef(caller, lists.corvith);
      return { plan1, plan2, plan3, matome, youtube_ids: ['corvith-sea', 'corvith-hills'] };
    },
  }),

  group(operations.dravelCityOperations, {
    fetchDravelCityPageData: (caller) => ({
      youtube_id: 'wobe-shops',
      plans: planRefs(caller, 'dravel'),
      matome: playlistRef(caller, lists.dravel),
    }),
  }),

  group(operations.vantreljorveOperations, {
    fetchVantrelJorvePageData(caller) {
      const spot = (key: keyof typeof JORVE_SPOTS) => {
        const { id, name, hero_image } = spotRef(caller, JORVE_SPOTS[key]);
        return { id, name, image: hero_image };
      };
      const playlist = (list: Playlist) => {
        const { id, title, hero_image } = playlistRef(caller, list);
        return { id, name: title, image: hero_image };
      };
      return {
        family_ekimae_spot: spot('ekimae'),
        family_caldry_spot: spot('caldry'),
        family_mersk_spot: spot('mersk'),
        family_vantrel_matome: playlist(lists.vantrel),
        dinks_art_spot1: spot('hyogoMuseum'),
        dinks_art_spot2: spot('kyotoMuseum'),
        dinks_art_spot3: spot('nakanoshimaMuseum'),
        dinks_art_spot4: spot('nationalMuseum'),
        dinks_fennow_spot: spot('cabaret'),
        dinks_jorve_gourmet_matome: playlist(lists.jorveGourmet),
        single_sports_matome: playlist(lists.jorveSports),
        single_restaurant_matome: playlist(lists.jorveSolo),
        single_interview_spot1_id: JORVE_SPOTS.coffee.id,
        single_interview_spot2_id: JORVE_SPOTS.pub.id,
      };
    },
  }),

  group(zudorovorizOperations, {
    fetchZudorovorizPlans: (caller) => planList(caller, 'siluna'),
    fetchZudorovorizPlaylists: (caller) =>
      playlistList(caller, lists.silunaViews, lists.silunaBread, lists.silunaMuseums, lists.silunaFood),
    fetchZudorovorizSpots: (caller) => popularSpots(caller, PartnerArea.siluna),
  }),

  group(zendraOperations, {
    fetchZendraPlans: (caller) => planList(caller, 'zendra'),
    fetchZendraPlaylists: (caller) => playlistList(caller, lists.zendraCouples, lists.zendraFamily, lists.zendraFood),
    fetchZendraSpots: (caller) => popularSpots(caller, ZENDRA_AREA),
    fettchZendraPageData: ({ picture }) => ({
      key_visual: picture('assets/zendra/Zendra_Main_Image_ja.png'),
      campaign_image: picture('assets/zendra/Zendra_Campaign_List_ja.png'),
    }),
  }),
];
