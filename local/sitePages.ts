/*
 * Answers with simple pages for addresses outside the app. One route echoes what it was sent,
 * fixed pages come from a table keyed by path, and the guide picks its text by topic and language
 * from the end of the address. All of them hand a title and lines to `page`. The tables are
 * constants further down, so registration has to wait until the module has loaded.
 */
import type { Router } from './http';
import { html, page } from './page';

/** Stands in for the pages outside the app that it shows or links to. `.env.example` leads here. */
export function registerSitePages(router: Router) {
  // Shows what the app passed along: `/outside/hotel%20a?day=2` gets the title "hotel a" and a
  // line "day: 2".
  router.on('GET', '/outside/*', ({ url }) => {
    const { pathname, searchParams } = new URL(url);
    const received = [...searchParams].map(([name, value]) => html`<b>${name}</b>: ${value}`);
    const name = decodeURIComponent(pathname).replace('/outside/', '');
    return page(name, ['A build on real services shows the real page here.', ...received]);
  });

  // `/guide/belmor-2023` and `/guide/dunmere` also fit the pattern `/guide/{page}` below. Check
  // how the router chooses between matches before changing this order.
  for (const [path, [title = '', ...lines]] of Object.entries(partnerSites)) {
    router.on('GET', path, () => page(title, lines));
  }

  // "beginner-zh-cn" and the like
  router.on('GET', '/guide/{page}', ({ url }) => {
    const { pathname } = new URL(url);
    // Only an ending counts: "beginner-zh-cn" gives "zh-cn", while "beginner" or an ending not
    // listed here falls back to Japanese. A new language needs its code in this expression and an
    // entry in both guides; with the code alone, the page would have an empty title and no steps.
    const language = /-(en|ko|zh-cn|zh-tw)$/.exec(pathname)?.[1] ?? 'ja';
    const [title = '', ...steps] = (pathname.includes('/review-') ? reviewGuide : guide)[language] ?? [];
    return page(
      title,
      steps.map((step) => html`${step}`),
      language,
    );
  });
}

/** The app in a few words: a title, then its steps. */
const guide: Record<string, string[]> = {
  ja: [
    'PILVOの使い方',
    'カードを右にスワイプすると「行きたい」、左は「興味なし」',
    '行きたいスポットはマイページと地図にまとまります',
    'エリアやジャンルから、気になるお店や景色をさがせます',
    'スポットを並べて、日ごとの旅行プランをつくれます',
    '友だちを招待して、いっしょに計画しましょう',
  ],
  en: [
    'How PILVO works',
    'Swipe a card right to keep a place, left if it is not for you',
    'Places you keep are waiting on your page and on the map',
    'Search by area or genre for food, views and things to do',
    'Put places in order to plan a trip day by day',
    'Invite friends and plan together',
  ],
  ko: [
    'PILVO 사용 방법',
    '카드를 오른쪽으로 밀면 저장, 왼쪽으로 밀면 넘기기',
    '저장한 장소는 마이페이지와 지도에서 볼 수 있어요',
    '지역과 장르로 맛집과 볼거리를 찾아보세요',
    '장소를 순서대로 담아 날짜별 여행 계획을 세워요',
    '친구를 초대해 함께 계획해 보세요',
  ],
  'zh-cn': [
    'PILVO使用指南',
    '向右滑动卡片即可收藏，向左滑动则跳过',
    '收藏的地点会显示在我的主页和地图上',
    '按地区或类型查找美食和景点',
    '排列地点，制定每天的旅行计划',
    '邀请好友一起计划',
  ],
  'zh-tw': [
    'PILVO使用指南',
    '向右滑動卡片即可收藏，向左滑動則略過',
    '收藏的地點會顯示在我的主頁和地圖上',
    '依地區或類型尋找美食和景點',
    '排列地點，規劃每天的行程',
    '邀請朋友一起規劃',
  ],
};

/**
 * Chosen when the address contains "/review-", so "/guide/review-en" lands here in English, but
 * "/guide/review" shows the general guide. It needs the same language keys as that one.
 */
const reviewGuide: typeof guide = {
  ja: [
    '行ったレビューの書き方',
    'スポットのページで足あとのボタンをタップします',
    '星をつけて、写真やコメントを添えられます',
    '保存すると、マイページの「行った」にまとまります',
  ],
  en: [
    'Review a visit',
    'Tap the footprints on the page of a place',
    'Give it stars, and add photos and a comment if you like',
    'Once saved, it is under "Visited" on your page',
  ],
  ko: [
    '방문 후기 쓰는 법',
    '장소 페이지에서 발자국 버튼을 눌러요',
    '별점을 매기고 사진과 코멘트를 남길 수 있어요',
    '저장하면 마이페이지의 ‘다녀온 곳’에 모여요',
  ],
  'zh-cn': ['如何写点评', '在地点页面点击脚印按钮', '打星评分，还可以添加照片和感想', '保存后可在我的主页查看'],
  'zh-tw': ['如何寫評論', '在地點頁面點選腳印按鈕', '給予星等，還可以加上照片和感想', '儲存後可在我的主頁查看'],
};

/** By path: a title, then its paragraphs. */
const partnerSites: Record<string, string[]> = {
  '/guide/belmor-2023': [
    'ベルモア通り クーポンキャンペーン',
    'ベルモア通りの対象店舗で、ドリンク1杯無料などのクーポンが使えます',
    'お会計の前に、店員さんに画面を見せながら「クーポンを使う」をタップしてください',
    'クーポンは1店舗につき、おひとり1回まで。使ったお店にはスタンプがつきます',
    'このキャンペーンは終了しました',
  ],
  '/guide/dunmere': [
    'ダンミークーポン',
    '東京・ダンミアの対象店で使える、街歩きがお得になるクーポンです',
    'ご注文のときに、クーポンの画面を店員さんにお見せください',
    'このキャンペーンは終了しました。たくさんのご利用、ありがとうございました',
  ],
  '/brisqa/basic/': [
    'ブリスカ。ヴェローラの基本',
    '<b>島のかたち</b> 北のオルヴェインは白い浜、港町トリセルは島の台所、南のペンブリーは深い森',
    '<b>気候</b> 冬でも15度前後。海びらきは4月、梅雨明けは6月の終わりごろです',
    '<b>島内の移動</b> 空港からケルトバスで。乗り放題券があれば、途中下車も気軽です',
    '<b>島の味</b> 港であがった魚、黒糖のお菓子、夜は島唄と焼酎を',
  ],
};
