import type { BaseAPI } from '@/api/group';
import * as groups from '@/api/groups';
import { ApiHttpClient, getAccessToken, getAccessTokenSoon } from '@/api/transport';
import { getLanguageCode } from '@/i18n/Translator';
import { API_BASE_URL } from '@/platform/config';

let languageCode = 'ja';

/** Sets the language in which later client sets ask the backend. */
export function changeLanguage(locale?: string): void {
  languageCode = getLanguageCode(locale);
}

export type ApiClientSet = ReturnType<typeof create>;

/** Every operation of the backend, by group. Made anew for each request, so that it speaks the current language. */
export function create() {
  const configuration = new groups.Configuration({
    basePath: `${API_BASE_URL}/${languageCode}`,
    accessToken: getAccessToken,
  });
  const group = <Group>(
    GroupApi: new (...settings: ConstructorParameters<typeof BaseAPI>) => Group,
    settings = configuration,
  ) => new GroupApi(settings, undefined, ApiHttpClient);
  /** For what is public: the start needs it, also while a token can't be renewed. */
  const forEverybody = new groups.Configuration({ ...configuration, accessToken: getAccessTokenSoon });
  return {
    Constant: group(groups.ConstantApi, forEverybody),
    General: group(groups.GeneralApi),
    IgSpot: group(groups.IgSpotApi),
    Instagram: group(groups.InstagramApi),
    Map: group(groups.MapApi),
    MySpot: group(groups.MySpotApi),
    Notice: group(groups.NoticeApi),
    Playlist: group(groups.PlaylistApi),
    Prefecture: group(groups.PrefectureApi),
    Report: group(groups.ReportApi),
    Spot: group(groups.SpotApi),
    User: group(groups.UserApi),
    Version: group(groups.AppVersionApi, forEverybody),
    // Requests about folders carry no headers of the app and are never sent again.
    MyPilvo: new groups.MypilvoApi(configuration),
    Discovery: group(groups.DiscoveryApi),
    Invitation: group(groups.InvitationCampaignApi),
    Follow: group(groups.FollowApi),
    Matching: group(groups.MatchingApi),
    Monitor: group(groups.MonitorApi, forEverybody),
    Firebase: group(groups.FirebaseApi),
    DmRoom: group(groups.DmRoomApi),
    Plan: group(groups.PlanApi),
    Coupon: group(groups.CouponApi),
    Evaluate: group(groups.EvaluateApi),
    Velora: group(groups.VeloraApi),
    Zudorovoriz: group(groups.ZudorovorizApi),
    Zendra: group(groups.ZendraApi),
    Influencer: group(groups.InfluencerApi),
    GoshuinMerova: group(groups.GoshuinMerovaApi),
    Hanabi: group(groups.HanabiApi),
    Corvith: group(groups.CorvithApi),
    Tessaly: group(groups.TessalyApi),
    Vantreljorve: group(groups.VantreljorveApi),
    Frulan: group(groups.FrulanApi),
    DravelCity: group(groups.DravelCityApi),
  };
}
