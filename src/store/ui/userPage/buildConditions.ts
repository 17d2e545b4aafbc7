import { ESearchOrderType } from '@/api/enums';
import type { ListCondition, TabName } from '@/store/ui/userPage/slice';

type UserListConditions = Record<TabName, ListCondition>;

const RATINGS = [3.5, 4] as const;

const idOf = (text = '') => (/^\d+$/.test(text) && Number.isSafeInteger(Number(text)) ? Number(text) : undefined);

const idsOf = (text = '') => text.split(',').flatMap((piece) => idOf(piece) ?? []);

/** Unlike `decodeURIComponent` it never throws. All usable values are ASCII, so bytes needn't be joined to letters. */
const decoded = (text: string) =>
  text.replace(/%([0-9a-f]{2})/gi, (_, byte: string) => String.fromCharCode(parseInt(byte, 16)));

/**
 * The filters in the query of a link to somebody's lists. Keys that begin with "s" are of the want-to-go list, those
 * with "v" of the visited one. What is missing or unusable sets no condition.
 */
export function buildConditions(query: string): UserListConditions {
  const pairs = query
    .replace(/#.*/s, '')
    .split('&')
    .map((pair) => pair.split('=').map(decoded));
  const valueOf = (key: string) =>
    pairs
      .find(([name]) => name === key)
      ?.slice(1)
      .join('=');

  const conditionOf = (list: 's' | 'v'): ListCondition => ({
    defaultRegionId: idOf(valueOf(`${list}drid`)),
    regionId: idOf(valueOf(`${list}rid`)),
    areaIds: idsOf(valueOf(`${list}aids`)),
    genreIds: idsOf(valueOf(`${list}gids`)),
    googleMapRating: RATINGS.find((rating) => String(rating) === valueOf(`${list}gmr`)),
  });
  const orderType = valueOf('vorder') === 'hrr' ? ESearchOrderType.HighReviewRating : ESearchOrderType.New;
  return { pilvo: conditionOf('s'), visited: { ...conditionOf('v'), orderType } };
}
