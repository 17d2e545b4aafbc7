/*
 * Builds the groups of API functions that the rest of the program imports, one `operationGroup`
 * call for each table of operations. Each call gives back a tuple that is taken apart by position,
 * so the order of the four names on the left matters: swapping two of them would export one thing
 * under the name of another. The string passed in equals the fourth name of its group. Paths and
 * arguments stand in the tables, so a new endpoint is added there, while a new table needs an
 * import and a call here. The enums and `Configuration` are re-exported, so callers can take them
 * from this module as well.
 */
import { operationGroup } from '@/api/group';
import { constantOperations } from '@/api/operations/constant';
import { couponOperations } from '@/api/operations/coupon';
import { discoveryOperations } from '@/api/operations/discovery';
import { dmRoomOperations } from '@/api/operations/dmRoom';
import { evaluateOperations } from '@/api/operations/evaluate';
import { firebaseOperations } from '@/api/operations/firebase';
import { followOperations } from '@/api/operations/follow';
import { generalOperations } from '@/api/operations/general';
import { igSpotOperations } from '@/api/operations/igSpot';
import { influencerOperations } from '@/api/operations/influencer';
import { instagramOperations } from '@/api/operations/instagram';
import { invitationOperations } from '@/api/operations/invitation';
import { mapOperations } from '@/api/operations/map';
import { matchingOperations } from '@/api/operations/matching';
import { monitorOperations } from '@/api/operations/monitor';
import { myPilvoOperations } from '@/api/operations/myPilvo';
import { mySpotOperations } from '@/api/operations/mySpot';
import { noticeOperations } from '@/api/operations/notice';
import {
  corvithOperations,
  dravelCityOperations,
  frulanOperations,
  goshuinMerovaOperations,
  hanabiOperations,
  tessalyOperations,
  vantreljorveOperations,
  veloraOperations,
} from '@/api/operations/partnerPages';
import { planOperations } from '@/api/operations/plan';
import { playlistOperations } from '@/api/operations/playlist';
import { prefectureOperations } from '@/api/operations/prefecture';
import { reportOperations } from '@/api/operations/report';
import { spotOperations } from '@/api/operations/spot';
import { userOperations } from '@/api/operations/user';
import { versionOperations } from '@/api/operations/version';
import { zendraOperations } from '@/api/operations/zendra';
import { zudorovorizOperations } from '@/api/operations/zudorovoriz';

export * from '@/api/enums';
export { Configuration } from '@/api/configuration';

/**
 * One of eight groups whose tables share the module `partnerPages`; each table still gets a call
 * and four names of its own.
 */
export const [VeloraApiParamCreator, VeloraApiFp, VeloraApiFactory, VeloraApi] = operationGroup(
  'VeloraApi',
  veloraOperations,
);
/**
 * The table is called `versionOperations`, without the "App" of the exports, so a search for one
 * name misses the other.
 */
export const [AppVersionApiParamCreator, AppVersionApiFp, AppVersionApiFactory, AppVersionApi] = operationGroup(
  'AppVersionApi',
  versionOperations,
);
export const [FrulanApiParamCreator, FrulanApiFp, FrulanApiFactory, FrulanApi] = operationGroup(
  'FrulanApi',
  frulanOperations,
);
/**
 * This table holds ten GETs without arguments, all under `/api/public`.
 */
export const [ConstantApiParamCreator, ConstantApiFp, ConstantApiFactory, ConstantApi] = operationGroup(
  'ConstantApi',
  constantOperations,
);
/**
 * Two POSTs of this table, `consumeCoupon` and `createBelmorAnswer`, carry `isUnrepeatable`. Its
 * searches are POSTs too, but go without the flag because they only read.
 */
export const [CouponApiParamCreator, CouponApiFp, CouponApiFactory, CouponApi] = operationGroup(
  'CouponApi',
  couponOperations,
);
/**
 * `searchDiscoverySpots` splits its arguments: `page` has no `body:` prefix and goes into the
 * query, while the conditions form the JSON body.
 */
export const [DiscoveryApiParamCreator, DiscoveryApiFp, DiscoveryApiFactory, DiscoveryApi] = operationGroup(
  'DiscoveryApi',
  discoveryOperations,
);
/**
 * The image upload is defined with `postForm`. Its path has no placeholder, so both `room_id` and
 * `image` become form fields.
 */
export const [DmRoomApiParamCreator, DmRoomApiFp, DmRoomApiFactory, DmRoomApi] = operationGroup(
  'DmRoomApi',
  dmRoomOperations,
);
export const [EvaluateApiParamCreator, EvaluateApiFp, EvaluateApiFactory, EvaluateApi] = operationGroup(
  'EvaluateApi',
  evaluateOperations,
);
/**
 * A single POST without arguments, whose reply holds the token as `jwt_token`.
 */
export const [FirebaseApiParamCreator, FirebaseApiFp, FirebaseApiFactory, FirebaseApi] = operationGroup(
  'FirebaseApi',
  firebaseOperations,
);
/**
 * Approving and denying a request are PUTs, so they get their 404 in `goneStatuses` from
 * `removes`; the DELETEs of the same table have it from `del`.
 */
export const [FollowApiParamCreator, FollowApiFp, FollowApiFactory, FollowApi] = operationGroup(
  'FollowApi',
  followOperations,
);
/**
 * Despite the broad name, the three operations of this table all concern official Instagram spots.
 */
export const [GeneralApiParamCreator, GeneralApiFp, GeneralApiFactory, GeneralApi] = operationGroup(
  'GeneralApi',
  generalOperations,
);
export const [VantreljorveApiParamCreator, VantreljorveApiFp, VantreljorveApiFactory, VantreljorveApi] = operationGroup(
  'VantreljorveApi',
  vantreljorveOperations,
);
export const [GoshuinMerovaApiParamCreator, GoshuinMerovaApiFp, GoshuinMerovaApiFactory, GoshuinMerovaApi] =
  operationGroup('GoshuinMerovaApi', goshuinMerovaOperations);
export const [HanabiApiParamCreator, HanabiApiFp, HanabiApiFactory, HanabiApi] = operationGroup(
  'HanabiApi',
  hanabiOperations,
);
export const [CorvithApiParamCreator, CorvithApiFp, CorvithApiFactory, CorvithApi] = operationGroup(
  'CorvithApi',
  corvithOperations,
);
/**
 * All five operations put the spot's id into the path.
 */
export const [IgSpotApiParamCreator, IgSpotApiFp, IgSpotApiFactory, IgSpotApi] = operationGroup(
  'IgSpotApi',
  igSpotOperations,
);
export const [DravelCityApiParamCreator, DravelCityApiFp, DravelCityApiFactory, DravelCityApi] = operationGroup(
  'DravelCityApi',
  dravelCityOperations,
);
export const [InfluencerApiParamCreator, InfluencerApiFp, InfluencerApiFactory, InfluencerApi] = operationGroup(
  'InfluencerApi',
  influencerOperations,
);
export const [InstagramApiParamCreator, InstagramApiFp, InstagramApiFactory, InstagramApi] = operationGroup(
  'InstagramApi',
  instagramOperations,
);
/**
 * Here too the names differ: the table is `invitationOperations`, the exports say
 * `InvitationCampaign`.
 */
export const [
  InvitationCampaignApiParamCreator,
  InvitationCampaignApiFp,
  InvitationCampaignApiFactory,
  InvitationCampaignApi,
] = operationGroup('InvitationCampaignApi', invitationOperations);
export const [ZudorovorizApiParamCreator, ZudorovorizApiFp, ZudorovorizApiFactory, ZudorovorizApi] = operationGroup(
  'ZudorovorizApi',
  zudorovorizOperations,
);
/**
 * Apart from `searchByName`, the searches of this table are POSTs, because their conditions travel
 * as a JSON body.
 */
export const [MapApiParamCreator, MapApiFp, MapApiFactory, MapApi] = operationGroup('MapApi', mapOperations);
export const [MatchingApiParamCreator, MatchingApiFp, MatchingApiFactory, MatchingApi] = operationGroup(
  'MatchingApi',
  matchingOperations,
);
export const [MonitorApiParamCreator, MonitorApiFp, MonitorApiFactory, MonitorApi] = operationGroup(
  'MonitorApi',
  monitorOperations,
);
export const [TessalyApiParamCreator, TessalyApiFp, TessalyApiFactory, TessalyApi] = operationGroup(
  'TessalyApi',
  tessalyOperations,
);
export const [MySpotApiParamCreator, MySpotApiFp, MySpotApiFactory, MySpotApi] = operationGroup(
  'MySpotApi',
  mySpotOperations,
);
/**
 * Mind the capitals: the table is `myPilvoOperations`, the exports have a small "p" in `Mypilvo`.
 */
export const [MypilvoApiParamCreator, MypilvoApiFp, MypilvoApiFactory, MypilvoApi] = operationGroup(
  'MypilvoApi',
  myPilvoOperations,
);
export const [NoticeApiParamCreator, NoticeApiFp, NoticeApiFactory, NoticeApi] = operationGroup(
  'NoticeApi',
  noticeOperations,
);
export const [PlanApiParamCreator, PlanApiFp, PlanApiFactory, PlanApi] = operationGroup('PlanApi', planOperations);
/**
 * The module of this table also declares `PlaylistRecord`, which the influencer lists return, so a
 * change to that type reaches both groups.
 */
export const [PlaylistApiParamCreator, PlaylistApiFp, PlaylistApiFactory, PlaylistApi] = operationGroup(
  'PlaylistApi',
  playlistOperations,
);
export const [PrefectureApiParamCreator, PrefectureApiFp, PrefectureApiFactory, PrefectureApi] = operationGroup(
  'PrefectureApi',
  prefectureOperations,
);
export const [ReportApiParamCreator, ReportApiFp, ReportApiFactory, ReportApi] = operationGroup(
  'ReportApi',
  reportOperations,
);
export const [SpotApiParamCreator, SpotApiFp, SpotApiFactory, SpotApi] = operationGroup('SpotApi', spotOperations);
export const [ZendraApiParamCreator, ZendraApiFp, ZendraApiFactory, ZendraApi] = operationGroup(
  'ZendraApi',
  zendraOperations,
);
export const [UserApiParamCreator, UserApiFp, UserApiFactory, UserApi] = operationGroup('UserApi', userOperations);
