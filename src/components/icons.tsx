import createIconSet from '@expo/vector-icons/createIconSet';
import { StyleSheet, type StyleProp, type TextStyle } from 'react-native';
import glyphs from './iconFont/glyphs.json';

// The font holds only the glyphs named in this file: after adding one, `npm run icons` cuts it anew.
const Glyph = createIconSet(glyphs, 'ionicons', require('./iconFont/icons.ttf'));

export type IconProps = {
  /** Width and height set the size (20 without them), `color` the colour; the rest places the icon. */
  style?: StyleProp<TextStyle>;
  /** Draws it so many times side by side: as one text, which costs a list far less than several icons. */
  count?: number;
};

const icon = (name: keyof typeof glyphs) =>
  function Icon({ style, count = 1 }: IconProps) {
    const { width = 20, height = width, padding = 0, ...rest } = StyleSheet.flatten(style) ?? {};
    const size = Math.min(Number(width), Number(height)) - 2 * Number(padding);
    // A fixed width could be a fraction too narrow, and put the last one on a line of its own.
    const several = count > 1 && ({ width: 'auto', letterSpacing: Number(width) - size } as const);
    return (
      <Glyph
        // The glyph is a character: unhidden it would be read out as part of its button's name.
        aria-hidden
        name={name}
        size={size}
        style={[{ width, height, lineHeight: Number(height), textAlign: 'center' }, several, rest]}
      >
        {String.fromCodePoint(glyphs[name]).repeat(count - 1)}
      </Glyph>
    );
  };

export const AccountIcon = icon('person-outline');
export const AddUserIcon = icon('person-add-outline');
export const ArrowCircleRightIcon = icon('arrow-forward-circle');
export const ArrowDownIcon = icon('chevron-down');
export const ArrowLeftBiggerIcon = icon('chevron-back');
export const ArrowLeftIcon = icon('chevron-back');
export const ArrowRightIcon = icon('chevron-forward');
export const ArrowUpIcon = icon('chevron-up');
export const BanCircleIcon = icon('ban');
export const BeginnerSignIcon = icon('leaf-outline');
export const BellIcon = icon('notifications-outline');
export const BookIcon = icon('book-outline');
export const CalendarIcon = icon('calendar-outline');
export const CameraIcon = icon('camera-outline');
export const ChatSupportIcon = icon('chatbubble-ellipses-outline');
export const CheckBoxIcon = icon('checkbox');
export const CheckCircleIcon = icon('checkmark-circle');
export const CheckCircleLineIcon = icon('checkmark-circle-outline');
export const CheckIcon = icon('checkmark');
export const ClipboardAndWritingIcon = icon('clipboard-outline');
export const ClockIcon = icon('time-outline');
export const CloseCircleIcon = icon('close-circle');
export const CloseIcon = icon('close');
export const CoffeeIcon = icon('cafe');
export const CoinIcon = icon('cash-outline');
export const DataIcon = icon('server-outline');
export const DirectMessageIcon = icon('paper-plane-outline');
export const DotsVerticalIcon = icon('ellipsis-vertical');
export const DownloadIcon = icon('download-outline');
export const DuplicateIcon = icon('copy-outline');
export const EmptyCheckBoxIcon = icon('square-outline');
export const ErrorIcon = icon('alert-circle');
export const EyeCloseIcon = icon('eye-off-outline');
export const EyeOnIcon = icon('eye-outline');
export const FilmIcon = icon('videocam-outline');
export const FilterIcon = icon('options-outline');
export const FolderIcon = icon('folder-outline');
export const FootIcon = icon('footsteps');
export const FriendsIcon = icon('people-outline');
export const GlobalLineIcon = icon('globe-outline');
export const GoogleIcon = icon('logo-google');
export const GoogleMapIcon = icon('logo-google');
export const HalfMoonIcon = icon('moon-outline');
export const HandHeartLineIcon = icon('heart-circle-outline');
export const HelpIcon = icon('help-circle-outline');
export const HomeIcon = icon('home');
export const HomeLineIcon = icon('home-outline');
export const InfoIcon = icon('information-circle');
export const InstagramIcon = icon('logo-instagram');
export const KeyIcon = icon('key-outline');
export const LikeLightIcon = icon('heart');
export const LikeLineIcon = icon('heart-outline');
export const LikePrimaryIcon = icon('heart');
export const LinkIcon = icon('link');
export const LocationAndMapIcon = icon('location-outline');
export const LockIcon = icon('lock-closed');
export const LogoutIcon = icon('log-out-outline');
export const MailIcon = icon('mail-outline');
export const MapIcon = icon('map');
export const MapLineIcon = icon('map-outline');
export const MoreIcon = icon('ellipsis-horizontal');
export const MultiplePicturesIcon = icon('images-outline');
export const NoConnectionIcon = icon('cloud-offline-outline');
export const NopeFillIcon = icon('close-circle');
export const NotesIcon = icon('document-text-outline');
export const OfficialIcon = icon('checkmark-circle');
export const OpenLinkIcon = icon('open-outline');
export const PencilIcon = icon('pencil');
export const PhoneIcon = icon('call-outline');
export const PinIcon = icon('location');
export const PlayIcon = icon('play-circle');
export const PlusIcon = icon('add');
export const PointerIcon = icon('navigate');
export const PrivacyIcon = icon('shield-checkmark-outline');
export const PushPinFillIcon = icon('pin');
export const PushPinIcon = icon('pin-outline');
export const RadioOffIcon = icon('radio-button-off');
export const RadioOnIcon = icon('radio-button-on');
export const RemoveCircleIcon = icon('remove-circle');
export const RemoveUserIcon = icon('person-remove-outline');
export const ResetIcon = icon('refresh');
export const RestaurantIcon = icon('restaurant');
export const RouteFillIcon = icon('navigate-circle');
export const RouteIcon = icon('navigate-circle-outline');
export const SceneryIcon = icon('image');
export const SearchIcon = icon('search');
export const SearchLineIcon = icon('search-outline');
export const SendIcon = icon('send');
export const SettingIcon = icon('settings-outline');
export const ShareAppFillIcon = icon('share-social');
export const ShareAppIcon = icon('share-social-outline');
export const ShareForwardIcon = icon('arrow-redo-outline');
export const ShieldIcon = icon('shield-checkmark');
export const SortIcon = icon('swap-vertical');
export const StarIcon = icon('star');
export const SunIcon = icon('sunny-outline');
export const SwapIcon = icon('swap-horizontal');
export const SwipeScreenLineIcon = icon('albums-outline');
export const TagIcon = icon('pricetag-outline');
export const ThumbupBorderIcon = icon('thumbs-up-outline');
export const TicketIcon = icon('ticket-outline');
export const TiktokIcon = icon('logo-tiktok');
export const TrashIcon = icon('trash-outline');
export const TrainIcon = icon('train-outline');
export const TwitterIcon = icon('logo-x');
export const UploadIcon = icon('push-outline');
export const VisitedIcon = icon('footsteps');
export const WarningIcon = icon('warning');
export const WriteIcon = icon('create-outline');
export const WrittingIcon = icon('create-outline');
export const YoutubeColorIcon = icon('logo-youtube');

export const ScheduleBusIcon = icon('bus');
export const ScheduleCafeIcon = icon('cafe');
export const ScheduleCarIcon = icon('car');
export const ScheduleEatIcon = icon('restaurant');
export const ScheduleExperienceIcon = icon('color-palette');
export const ScheduleFamousPlaceIcon = icon('camera');
export const ScheduleFlightIcon = icon('airplane');
export const ScheduleHistoricSiteIcon = icon('business');
export const ScheduleLeisureIcon = icon('game-controller');
export const ScheduleNatureIcon = icon('leaf');
export const ScheduleNoneIcon = icon('ellipse');
export const ScheduleShipIcon = icon('boat');
export const ScheduleShoppingIcon = icon('bag-handle');
export const ScheduleStayIcon = icon('bed');
export const ScheduleTrainIcon = icon('train');
export const ScheduleWalkingIcon = icon('walk');
