import type { GenreKey } from './genres';
import { GENRES } from './genres';
import { PartnerArea } from './partnerAreas';
import type { Playlist } from './playlists';
import { JORVE_EATERIES, JORVE_SPOTS as jorve, type Spot, SPOTS } from './spots';
import { text } from './text';

/** The open spots of an area: of these genres, or all. */
export const spotsOf = (areaId: number, ...genres: GenreKey[]) =>
  SPOTS.filter(({ area, closed }) => area.id === areaId && !closed).filter(
    (spot) => genres.length === 0 || genres.some((key) => GENRES[key] === spot.genre),
  );

export const district = (name: string) =>
  spotsOf(PartnerArea.velora).filter(({ address }) => address.en.includes(`, ${name},`));

/** Tokyo's bay. */
export const ZENDRA_AREA = 5;

const { siluna, merova, frulan, corvith, dravel, tessaly, velora } = PartnerArea;
const viewsIn = (...regionIds: number[]) =>
  SPOTS.filter(({ genre, station, closed }) => regionIds.includes(station.regionId) && !closed && [GENRES.view, GENRES.boat].includes(genre as never)); // prettier-ignore

/** Tags: 1 cafés, 2 food, 3 sights, 4 photos, 5 favourites, 6 strolls. */
type Row = [ja: string, en: string, aboutJa: string, aboutEn: string, tagId: number, spots: Spot[]];

// prettier-ignore
const ROWS = {
  veloraFood: ['島ごはんと郷土料理', 'Island home cooking', '島の恵みを、島の味つけで。', 'What the island grows, the way it cooks it.', 2, spotsOf(velora, 'washoku')],
  veloraFish: ['港であがった魚を食べる', 'Fish straight off the boat', 'その日の朝の魚に出会える店。', 'This morning’s catch.', 2, spotsOf(velora, 'seafood')],
  veloraCafes: ['海が見える島カフェ', 'Cafés with a sea view', '次のバスまで、ゆっくりと。', 'Take your time until the next bus.', 1, spotsOf(velora, 'cafe')],
  veloraNights: ['島唄と黒糖焼酎の夜', 'Nights of island songs', '三線の音が聞こえたら、のれんをくぐって。', 'Follow the sound of the strings.', 2, spotsOf(velora, 'izakaya')],
  veloraBeaches: ['とっておきのビーチ', 'The best beaches', '青の濃さは、浜ごとにちがいます。', 'Each has a blue of its own.', 4, spotsOf(velora, 'beach')],
  veloraBoats: ['カヌーと舟で水の上へ', 'Out on the water', 'マングローブの水路から沖のサンゴまで。', 'From the mangroves to the reef.', 3, spotsOf(velora, 'boat')],
  veloraForests: ['森と滝をめぐる', 'Forests and waterfalls', '深呼吸したくなる場所ばかり。', 'Places for a deep breath.', 3, spotsOf(velora, 'nature')],
  veloraViews: ['夕日と星の展望台', 'Lookouts for sunsets and stars', '一日の終わりは高いところで。', 'End the day high up.', 4, spotsOf(velora, 'view')],
  olvane: ['オルヴェインを楽しむ', 'Around Olvane', '空港からすぐの白い海岸線。', 'White sands by the airport.', 6, district('Olvane')],
  trissel: ['トリセルを楽しむ', 'Around Trissel', '港を囲む、島いちばんの街。', 'The island’s harbour town.', 6, district('Trissel')],
  pembry: ['ペンブリーを楽しむ', 'Around Pembry', '手つかずの森が広がる南部。', 'The wild south.', 6, district('Pembry')],
  veloraNow: ['移住したふたりの休日', 'Our days off on the island', '朝は海、昼はかき氷。ふたりが何度も通う場所を集めました。', 'The sea, then shaved ice: where we go again and again.', 5, spotsOf(velora, 'ice', 'beach').slice(1, 9)],
  yoqStaff: ['島のみんなに聞いた、とっておき', 'What the islanders told us', 'ガイドブックにない店も、こっそり教えてもらいました。', 'Some are in no guidebook.', 5, spotsOf(velora, 'shopping', 'washoku').slice(2, 10)],
  silunaViews: ['港を見わたす絶景スポット', 'Views over the harbour', 'バスを降りたら、海が目の前。', 'The sea is right by the stop.', 4, spotsOf(siluna, 'view')],
  silunaBread: ['港町のパンとコーヒー', 'Bread and coffee by the port', '朝いちばんのバスで出かけよう。', 'Worth the first bus.', 1, spotsOf(siluna, 'bakery', 'cafe')],
  silunaMuseums: ['雨の日はミュージアムへ', 'Museums for a rainy day', 'どこもバス停から歩いてすぐ。', 'All a short walk from a stop.', 3, spotsOf(siluna, 'museum')],
  silunaFood: ['シルナで晩ごはん', 'Dinner in Siluna', '海の幸も、本場の中華も。', 'Seafood, and real Chinese cooking.', 2, spotsOf(siluna, 'seafood', 'chinese')],
  zendraCouples: ['ふたりで過ごすベイエリア', 'The bay for two', '夕暮れの水辺を歩いて、夜景で乾杯。', 'A walk by the water, then a toast to the lights.', 4, spotsOf(ZENDRA_AREA, 'view', 'bar')],
  zendraFamily: ['家族で一日あそぶ', 'A day out with the children', '雨でも晴れでも、子どもが飽きない場所。', 'Nobody gets bored, rain or shine.', 3, spotsOf(ZENDRA_AREA, 'amusement', 'museum', 'garden')],
  zendraFood: ['友だちと食べ歩き', 'Eating around with friends', '市場の海鮮から、話題のスイーツまで。', 'From market fish to the latest sweets.', 2, spotsOf(ZENDRA_AREA).filter(({ genre }) => genre.category < 3)],
  merova: ['御朱印をいただける寺社と名所', 'Temples and shrines with goshuin', '巡礼の道に沿って並べました。', 'In the order of the pilgrims’ road.', 3, spotsOf(merova, 'temple', 'shrine', 'garden', 'view')],
  hanabiEast: ['関東の花火がよく見える場所', 'Where to watch in Kanto', '川辺も、港も、ビルの上も。特等席を集めました。', 'By the river, at the port or high up: the best seats.', 4, viewsIn(1, 14)],
  hanabiWest: ['関西の花火がよく見える場所', 'Where to watch in Kansai', '水面に映る大輪を、舟と展望台から。', 'Blooms on the water, from boats and lookouts.', 4, viewsIn(26, 27)],
  hanabiFar: ['旅して見たい、北と南の花火', 'Fireworks worth a journey', '夏休みは、少し遠くの夜空へ。', 'A night sky further away for the holidays.', 4, viewsIn(2, 42, 47)],
  frulanScenes: ['『Frulan』の舞台をめぐる', 'On the trail of Frulan', 'あの場面の景色に会いに行こう。', 'Meet the views of the series.', 4, spotsOf(frulan, 'beach', 'shopping', 'view')],
  frulanFood: ['潮見ヶ浦・白波岬のグルメ', 'Eating in Shiomigaura and Cape Shiranami', '名物まんじゅうに、地魚の丼。', 'Sweet buns and bowls of local fish.', 2, spotsOf(frulan, 'seafood', 'wagashi', 'cafe')],
  frulanSights: ['歴史と自然の見どころ', 'History and nature', '古いお寺から岬の展望台まで。', 'From the old temple to the cape.', 3, spotsOf(frulan, 'temple', 'view')],
  corvith: ['学生が見つけたコルヴィス', 'Corvith, as students found it', '海で遊んで、山でひと休み。何度も歩いて選んだお店と景色です。', 'The sea, then the hills: chosen on many walks.', 5, spotsOf(corvith)],
  dravel: ['スタンプラリー対象店舗', 'Stores of the stamp rally', '3つのレビューで抽選に応募できます。', 'Three reviews enter the draw.', 6, spotsOf(dravel)],
  tessaly: ['グルメ三番勝負の6軒', 'The six shops of the food battle', 'あなたの判定は？', 'What is your verdict?', 2, spotsOf(tessaly)],
  vantrel: ['ヴァントレル大阪ジョルヴ周辺施設', 'Around Vantrel Osaka Jorve', '毎日の用事は、歩いてすませられます。', 'Every errand is a short walk.', 6, [jorve.park, jorve.market, jorve.ekimae, jorve.caldry, jorve.bath]],
  jorveGourmet: ['食べ歩きの達人が選ぶジョルヴの名店', 'A food writer’s Jorve', '何度でも通いたい店だけを集めました。', 'Only places worth going back to.', 2, [...JORVE_EATERIES.slice(1, 8), jorve.mersk]],
  jorveSports: ['仕事帰りに通えるスポーツ教室', 'Sports after work', 'はじめてでも、手ぶらでも。', 'No experience or kit needed.', 3, [jorve.canoe, jorve.running, jorve.park]],
  jorveSolo: ['ひとりごはんにうれしいお店', 'A table for one in Jorve', 'カウンター席のある店ばかりです。', 'All have seats at the counter.', 2, [jorve.pub, jorve.coffee, ...JORVE_EATERIES.slice(8)]],
} satisfies Record<string, Row>;

const FIRST_ID = 200_000;

export const PARTNER_PLAYLISTS = Object.fromEntries(
  Object.entries<Row>(ROWS).map(([key, [ja, en, aboutJa, aboutEn, tagId, spots]], index): [string, Playlist] => [
    key,
    {
      id: FIRST_ID + index,
      extId: key.toLowerCase(),
      title: text(ja, en),
      overview: text(aboutJa, aboutEn),
      tagId,
      area: spots[0]!.area,
      stations: [...new Set(spots.map(({ station }) => station))],
      author: null,
      spots,
      media: { pictures: 3, shape: 'wide', videos: 0, shortVideos: 0 },
      // The oldest of all: the feeds of new playlists are the creators'.
      age: -index,
    },
  ]),
) as Record<keyof typeof ROWS, Playlist>;
