import { setting } from '@/platform/config';

/** Pictures that stand in for a missing one of a spot, a playlist or a user. */
export const DUMMY_IMAGE: number = require('@/assets/images/dummy.png');
export const DUMMY_BIG_IMAGE: number = require('@/assets/images/dummy-big.png');

/** Pictures of the partner pages and their cards on the campaign list, shown at their full size. */
const asset = (file: string) => `${setting('IMAGE_HOST_URL') ?? ''}/assets/${file}`;

// Temple-stamp walk
export const MEROVA_HEADER_IMAGE_JA = asset('merova-header_ja.jpg');
export const MEROVA_HEADER_IMAGE_EN = asset('merova-header_en.jpg');
export const MEROVA_CAMPAIGN_CARD_IMAGE_JA = asset('merova-campaign-card_ja.jpg');
export const MEROVA_CAMPAIGN_CARD_IMAGE_EN = asset('merova-campaign-card_en.jpg');

// Bay area
export const ZENDRA_HEADER_IMAGE_JA = asset('zendra/Zendra_Main_Image_ja.png');
export const ZENDRA_HEADER_IMAGE_EN = asset('zendra/Zendra_Main_Image_en.png');
export const ZENDRA_HEADER_IMAGE_KO = asset('zendra/Zendra_Main_Image_ko.png');
export const ZENDRA_HEADER_IMAGE_ZHHANS = asset('zendra/Zendra_Main_Image_zh-CN.png');
export const ZENDRA_HEADER_IMAGE_ZHHANT = asset('zendra/Zendra_Main_Image_zh-TW.png');
export const ZENDRA_CAMPAIGN_CARD_IMAGE_JA = asset('zendra/Zendra_Campaign_List_ja.png');
export const ZENDRA_CAMPAIGN_CARD_IMAGE_EN = asset('zendra/Zendra_Campaign_List_en.png');
export const ZENDRA_CAMPAIGN_CARD_IMAGE_KO = asset('zendra/Zendra_Campaign_List_ko.png');
export const ZENDRA_CAMPAIGN_CARD_IMAGE_ZHHANS = asset('zendra/Zendra_Campaign_List_zh-CN.png');
export const ZENDRA_CAMPAIGN_CARD_IMAGE_ZHHANT = asset('zendra/Zendra_Campaign_List_zh-TW.png');

// Shopping-district coupons
export const DUNMERE_CAMPAIGN_CARD_IMAGE = asset('dunmere-campaign-card.png');

// Tourism and buses
export const ZUDOROVORIZ_HEADER_IMAGE_JA = asset('zudorovoriz-header_ja.png');
export const ZUDOROVORIZ_HEADER_IMAGE_EN = asset('zudorovoriz-header_en.png');
export const ZUDOROVORIZ_CAMPAIGN_CARD_IMAGE_JA = asset('zudorovoriz-campaign-card_ja.png');
export const ZUDOROVORIZ_CAMPAIGN_CARD_IMAGE_EN = asset('zudorovoriz-campaign-card_en.png');
export const ZUDOROVORIZ_HOW_TO_USE_TIMETABLE = asset('zudorovoriz-howtouse_bus_timetable.png');

// Island
export const VELORA_HEADER_IMAGE_JA = asset('velora-header_ja.jpg');
export const VELORA_HEADER_IMAGE_EN = asset('velora-header_en.jpg');
export const VELORA_CAMPAIGN_CARD_IMAGE_JA = asset('velora-campaign-card_ja.png');
export const VELORA_CAMPAIGN_CARD_IMAGE_EN = asset('velora-campaign-card_en.png');
export const VELORA_VELORA_NOW = asset('velora-velora-now.png');
export const VELORA_YOQ_STAFF = asset('velora-yoq-staff.png');
export const VELORA_TICKET1 = asset('velora-ticket1.png');
export const VELORA_TICKET2 = asset('velora-ticket2.png');
export const VELORA_TICKET3 = asset('velora-ticket3.png');
export const VELORA_TICKET4 = asset('velora-ticket4.png');

// Stamp-rally city
export const DRAVEL_HEADER_IMAGE_JA = asset('dravel-main-image-ja.jpg');
export const DRAVEL_HEADER_IMAGE_EN = asset('dravel-main-image-en.jpg');
export const DRAVEL_CAMPAIGN_CARD_IMAGE_JA = asset('dravel/dravel_campaign_list_ja.png');
export const DRAVEL_CAMPAIGN_CARD_IMAGE_EN = asset('dravel/dravel_campaign_list_en.png');

// Fireworks
export const HANABI_HEADER_IMAGE_JA = asset('hanabi-header_ja.jpg');
export const HANABI_HEADER_IMAGE_EN = asset('hanabi-header_en.jpg');
export const HANABI_CAMPAIGN_CARD_IMAGE_JA = asset('hanabi-campaign-card_ja.jpg');
export const HANABI_CAMPAIGN_CARD_IMAGE_EN = asset('hanabi-campaign-card_en.jpg');

// University coupons
export const BELMOR_HEADER_IMAGE_JA = asset('belmor-header_ja.png');
export const BELMOR_CAMPAIGN_CARD_IMAGE_JA = asset('belmor-campaign-card_ja.png');

// Food battle
export const TESSALY_HEADER_IMAGE_JA = asset('tessaly-header_ja.jpg');
export const TESSALY_CAMPAIGN_CARD_IMAGE_JA = asset('tessaly-campaign-card_ja.jpg');

// Tower district
export const VANTRELJORVE_HEADER_IMAGE_JA = asset('vantreljorve-header_ja.jpg');
export const VANTRELJORVE_SINGLE_HEADER = asset('vantreljorve-single-header.jpg');
export const VANTRELJORVE_DINKS_HEADER = asset('vantreljorve-dinks-header.jpg');
export const VANTRELJORVE_FAMILY_HEADER = asset('vantreljorve-family-header.jpg');
export const VANTRELJORVE_SECTION_SINGLE = asset('vantreljorve-section-single.jpg');
export const VANTRELJORVE_SECTION_DINKS = asset('vantreljorve-section-dinks.jpg');
export const VANTRELJORVE_SECTION_FAMILY = asset('vantreljorve-section-family.jpg');
export const VANTRELJORVE_ACTIVITY_CAMP_LARGE = asset('vantreljorve_activity_camp_large.jpg');
export const VANTRELJORVE_ACTIVITY_CANOE_LARGE = asset('vantreljorve_activity_canoe_large.jpg');
export const VANTRELJORVE_ACTIVITY_MARCHE_LARGE = asset('vantreljorve_activity_marche_large.jpg');
export const VANTRELJORVE_INTERVIEW_ARDINE = asset('vantreljorve-interview-ardine.jpg');
export const VANTRELJORVE_INTERVIEW_BRASKO = asset('vantreljorve-interview-brasko.jpg');
export const VANTRELJORVE_SHOPPING_SUPERMARKET = asset('vantreljorve-shopping-supermarket.jpg');
export const VANTRELJORVE_SHOPPING_THUMB_BEAF = asset('vantreljorve-shopping-thumb-beef.jpg');
export const VANTRELJORVE_SHOPPING_THUMB_EGG = asset('vantreljorve-shopping-thumb-egg.jpg');
export const VANTRELJORVE_SHOPPING_THUMB_FISH = asset('vantreljorve-shopping-thumb-fish.jpg');
export const VANTRELJORVE_SHOPPING_THUMB_KAMABOKO = asset('vantreljorve-shopping-thumb-kamaboko.jpg');
export const VANTRELJORVE_SHOPPING_THUMB_RICE = asset('vantreljorve-shopping-thumb-rice.jpg');
export const VANTRELJORVE_SHOPPING_THUMB_SAKE = asset('vantreljorve-shopping-thumb-sake.jpg');
export const VANTRELJORVE_SHOPPING_THUMB_STRAWBERRY = asset('vantreljorve-shopping-thumb-strawberry.jpg');
export const VANTRELJORVE_SHOPPING_THUMB_VEGETABLE = asset('vantreljorve-shopping-thumb-vegetable.jpg');
export const VANTRELJORVE_SHOPPING_MODAL_BEAF = asset('vantreljorve-shopping-modal-beaf.jpg');
export const VANTRELJORVE_SHOPPING_MODAL_EGG = asset('vantreljorve-shopping-modal-egg.jpg');
export const VANTRELJORVE_SHOPPING_MODAL_FISH = asset('vantreljorve-shopping-modal-fish.jpg');
export const VANTRELJORVE_SHOPPING_MODAL_KAMABOKO = asset('vantreljorve-shopping-modal-kamaboko.jpg');
export const VANTRELJORVE_SHOPPING_MODAL_RICE = asset('vantreljorve-shopping-modal-rice.jpg');
export const VANTRELJORVE_SHOPPING_MODAL_SAKE = asset('vantreljorve-shopping-modal-sake.jpg');
export const VANTRELJORVE_SHOPPING_MODAL_STRAWBERRY = asset('vantreljorve-shopping-modal-strawberry.jpg');
export const VANTRELJORVE_SHOPPING_MODAL_VEGETABLE = asset('vantreljorve-shopping-modal-vegetable.jpg');
export const VANTRELJORVE_LIBRARY_MACHI_LIB = asset('vantreljorve-library-machi-lib.jpg');
export const VANTRELJORVE_LIBRARY_OSAKA_LIB = asset('vantreljorve-library-osaka-lib.jpg');
export const VANTRELJORVE_LESSON_HEADER = asset('vantreljorve-lesson-header.jpg');
export const VANTRELJORVE_RIVERSIDE_HEADER = asset('vantreljorve-riverside-header.jpg');
export const VANTRELJORVE_FENNOW_HEADER = asset('vantreljorve-fennow-header.jpg');
export const VANTRELJORVE_VOZERARA_HEADER = asset('vantreljorve-vozerara-header.png');
export const VANTRELJORVE_CHARM_POINT_FIREWORKS = asset('vantreljorve-charm-point-fireworks.jpg');
export const VANTRELJORVE_CHARM_POINT_GRURMET = asset('vantreljorve-charm-point-gourmet.jpg');
export const VANTRELJORVE_CHARM_POINT_NATURE = asset('vantreljorve-charm-point-nature.jpg');
export const VANTRELJORVE_CHARM_POINT_ACCESS = asset('vantreljorve-charm-point-access.jpg');

// Anime tie-up
export const FRULAN_TOP = asset('frulan/top.jpg');
export const FRULAN_PHOTOS = asset('frulan/photos.jpg');
export const FRULAN_CAMPAIGN_CARD_IMAGE = asset('frulan/campaign-card.jpg');
export const FRULAN_BDDVD_TOP = asset('frulan-bddvd/top.png');
export const FRULAN_BDDVD_BANNER = asset('frulan-bddvd/banner.jpg');

// Coast city
export const CORVITH_TOP = asset('corvith/top.jpg');
export const CORVITH_CAMPAIGN_CARD_IMAGE = asset('corvith/campaign-card.jpg');

// Prefectural tourism
export const SELVARO_CAMPAIGN_CARD_IMAGE_JA = asset('selvaro/campaign-card.jpg');
export const SELVARO_CAMPAIGN_CARD_IMAGE_EN = asset('selvaro/campaign-card_en.jpg');
