/*
 * Holds the English text of the regional travel campaigns: island and city bus trips, goshuin
 * walks, fireworks festivals and a day on the waterfront. The campaignList group has the short
 * blurbs that introduce campaigns, while the other groups carry the longer texts, titles and
 * button labels. The groups do not refer to each other, so a fact told in two of them, such as the
 * advice on the unlimited-ride bus pass, has to be changed in each. Everything is fixed text
 * without placeholders; travel times, stop counts and spot counts are typed in, not computed.
 */
import type { Messages } from '@/i18n/messages';

/**
 * Some keys occur twice with different shapes: campaign.velora is a group,
 * campaign.campaignList.velora a single string; the same goes for zendra and hanabi. Area names
 * come in pairs, with Latin letters under the Kana key and Japanese script under the Name key.
 * Numbers inside the wording must follow the entries: "All four" in sizeComment1 counts sizeLarge,
 * sizeMedium, sizeSmall and sizeWagon, and the ticket steps carry their own "1." to "4.", so
 * reordering them means renumbering by hand. The trailing space in busStop leaves room for a name,
 * and the spaces after the line break in sizeWagon indent "(minivan)" beneath its bullet.
 */
export const campaign: Messages['campaign'] = {
  velora: {
    bubbleText: 'Two selections of itinerary',
    viewPlan: 'View',
    keltoBusComment1: "I'm not a confident driver...\nCan I enjoy the island without a car?",
    keltoBusComment2: 'No problem!\nBuses take you all over the island!',
    keltoBusOverview:
      'Keltobus is the convenient way to get around the island. Staying for several nights? The unlimited-ride bus pass saves you money!',
    keltoBusHowToBuyBtn: 'How to buy Keltobus tickets',
    keltoBusViewRouteBtn: 'See spots & route maps',
    keltoBusHowToGetOnBtn: 'How do I ride? Keltobus Riding Guide',
    keltoBusHowToGetOnBtnTag: '#Types of buses #How to get on & off #How to pay',
    gourmetTitle: 'Gourmet & Culture Top Picks',
    activityTitle: 'Activities and Nature Top Picks',
    areaTitle: 'Top Picks by Area',
    olvaneKana: 'Olvane',
    olvaneName: 'オルヴェイン',
    olvaneOverview: 'The gateway, close to the airport\nMiles of white sandy beaches\nCafés with an ocean view',
    trisselKana: 'Trissel',
    trisselName: 'トリセル',
    trisselOverview: "The island's harbor town\nLocal dishes everywhere\nFun to explore after dark",
    pembryKana: 'Pembry',
    pembryName: 'ペンブリー',
    pembryOverview: 'Untouched forests in the south\nWaterfalls and canoe trips\nA sky full of stars at night',
    influencerTitle: 'Includes recommendations from islanders!',
    influencerText: 'An influencer duo who moved to the island in 2022',
    influencerDesc:
      'Warm seas, deep forests and kind people: they fell for the island at once. Now they share the charms you only discover by living here.',
    spotText: 'Here is the best recommended',
    influencerSpotBtn: 'Spot Details',
    socialMediaTitle: 'Haruto & Misaki on social media',
    staffText: 'The editorial staff conducts in-depth research! Recommended Spots by Islanders',
    staffDesc: 'We asked the people who live on the island about their favorite spots.',
    brisqaOverview: 'For the climate, what to wear and other island basics, see the travel site "Brisqa" too!',
    routeSearchService: 'Route search/payment services',
    moreInfo: 'See more',
    brisqaBtn: 'Velora travel site "Brisqa"',
  },
  veloraMap: {
    title: 'Selected spots & related island bus main route map',
    text1: 'Velora Airport ⇔ Pembry Park\nor Velora Airport ⇔ Trissel Harbor Station',
    text2: 'Velora Airport ⇔ Olvane Village\n(mainly run by jumbo taxis)',
    guideBtn: 'Keltobus Riding Guide',
    plan1: {
      title: 'Beaches and town life!\nThe island by bus',
      tag: '#2days1night #Olvane #Trissel',
    },
    plan2: {
      title: 'Forests and starry skies:\nslow days on the island',
      tag: '#3days2nights #Trissel #Pembry',
    },
  },
  campaignList: {
    communitySupportCampaign: 'PILVO Community Support Campaign',
    zudorovoriz:
      '[Siluna City, Hyogo] Tour the port city on the Qorvan bus! Find popular spots near the stops and ready-made itineraries.',
    velora:
      "[Velora, Kagoshima] Off to a southern island of beaches and forests! Discover the islanders' favorite spots and itineraries you can follow as they are.",
    zendra:
      '[Zendra, Tokyo] Spend a whole day on the waterfront, surrounded by water and greenery! Browse Top Picks by theme and ready-made itineraries.',
    merova:
      '[Merova City] Collect goshuin temple stamps as you visit historic temples, shrines and scenic spots! Two routes, perfect for a walk.',
    pasCampaign: 'Past Campaigns',
    ended: 'Ended',
    hanabi:
      'Fireworks festivals light up the summer nights all over Japan! Find the one for you and plan a trip around it.',
    dravel:
      '[Osaka] Explore Dravel City on a digital stamp rally! Visit the shops of Wobe Shopping Street, post your reviews and enter the draw for local specialties.',
    selvaro:
      "[Selvaro] Just pick the spots you like and your trip takes shape! Create a journey of your own on the prefecture's travel-planning site.",
  },
  goshuinMerova: {
    overview:
      'Merova has been tied to the temple pilgrimage for centuries. Why not collect goshuin, the stamps of its temples and shrines, as you explore its historic sites and beautiful views?',
    matomeTitle: 'Must-See Spots!',
    planTitle: 'Itineraries with Goshuin!',
    plan1title: 'Ancient Temple Walk\n- COURSE 1 -',
    plan1tag: '#Goshuin #Gardens #OldTown',
    plan2title: 'Shrines & Views Walk\n- COURSE 2 -',
    plan2tag: '#Goshuin #Viewpoint #Hillside',
    matome1: {
      desc: "Discover the city's temples and its history as you see the sights. Take a look before you set out!",
    },
  },
  hanabi: {
    overview:
      'Fireworks festivals are held all over Japan. Travel to a famous one or head for a display near you, and enjoy a night to remember.',
    matome: {
      title: 'Fireworks Top Picks',
    },
    plan: {
      title: 'You can find the date and area of the event!\nFireworks Schedule',
    },
  },
  yoqMaas: {
    title: 'How to search routes',
    howToSearch: 'How to search routes on YOQ MaaS',
    howToPurchase: 'How to buy the unlimited bus pass',
    openYoqMaaS: 'Open YOQ MaaS',
  },
  siluna: {
    overview: 'Siluna is full of places to see. Hop on the Qorvan bus and explore them!',
    viewBusStops: 'View Bus Stops & Nearby Spots',
    matomeTitle: 'Top Picks of recommended spots',
    busStopList: 'Bus Stop List',
    searchByBusStopName: 'Search by Bus Stop Name',
    busStopListDesc: 'These are the stops of the Qorvan bus.\nTap the blue map button to see the spots around a stop.',
    viewLarger: 'View Larger',
    timetable: 'Timetable',
    busStop: 'Bus stop: ',
    busSchedule: 'Bus schedule',
    howToUseTimetable: 'How to use the bus timetable',
    planTitle: 'Itinerary around Siluna',
    spotTitle: '30 popular spots near bus stop!',
    spotDesc: 'Introduces spots where many people want to go!',
    nearestBusStopTimetable: 'Nearest Bus Stop Timetable',
  },
  keltoBusGuide: {
    overview:
      '"Island buses seem peculiar and hard to use..."\nLet\'s put that worry to rest!\nRiding Keltobus will be easy from now on.',
    sizeTitle: 'Buses come in many sizes and types!',
    sizeLarge: '• Route bus (large)',
    sizeMedium: '• Route bus (medium)',
    sizeSmall: '• Route bus (small)',
    sizeWagon: '• Jumbo taxi\n   (minivan)',
    sizeComment1: 'All four are Keltobuses, so hop on any of them!',
    placeToRide: 'Rear, middle or front door!',
    placeToRideComment1: 'Depending on the vehicle, board at the rear, the middle or the front.',
    howToPayment: 'Pay when you get off, in cash or with the unlimited pass!',
    howToPaymentComment1:
      'Paying in cash? Take a numbered ticket when you board, then put it in the fare box with your fare when you get off.',
    howToPaymentComment2:
      'No change is given. You can break 1,000-yen bills and 500-, 100- and 50-yen coins on board, but not 5,000- or 10,000-yen bills!',
    howToPaymentComment3: 'The unlimited-ride bus pass is cheaper and easier!',
    purchage: 'To get off, press the button or tell the driver!',
    purchageComment1:
      'On route buses, press the stop button. On a jumbo taxi, the driver asks where you are getting off when you board.',
  },
  keltoBusTicket: {
    title: 'How to buy the Keltobus pass',
    section1: '1. Select tickets and quantity',
    section2: '2. Log in or create an account',
    section3: '3. Enter your details',
    submitBtn: 'Buy the Keltobus unlimited-ride pass',
    section4: '4. Enter your payment method and buy the ticket',
  },
  zendra: {
    overview: 'Zendra is rich in water and greenery. Couples, friends and families can all spend a whole day here.',
    matomeTitle: 'Top Picks by theme',
    planTitle: 'Itinerary to enjoy Zendra',
    accessTitle: 'Access to Zendra Station from Tokyo area',
    accessYurakucho: 'From Yurakucho Station approx. 7 min.',
    accessYurakuchoDesc: '4 stops on the Yurakucho Line',
    accessShibuyaTitle: 'From Shibuya Station approx. 24 min.',
    accessShibuyaDesc: '3 stops on Hanzomon Line + 6 stops on Yurakucho Line',
    accessShinjukuTitle: 'From Shinjuku Station approx. 27 min.',
    accessShinjukuDesc: '3 stations on Toei Shinjuku Line + 8 stations on Yurakucho Line',
    spotTitle: 'Popular spots',
    spotDesc: 'Introduces spots where many people want to go! Check it out if you are going to Zendra!',
  },
};
