import type { PlanMemberSummary, PlanReply, PlanSummary } from '@/api/operations/plan';
import { convertEach, itemsOf, listOf, numberOf, textOf, withId } from '@/api/replies';
import { Translator } from '@/i18n/Translator';
import { dateFormat } from '@/utils/dates';

/** Who may edit a plan: its number on the wire and its name. Reading is open to whoever has the link. */
export const accessLevels = {
  private: { value: 1, label: 'plan.accessLv.private' },
  onlyMember: { value: 2, label: 'plan.accessLv.onlyMember' },
  everyone: { value: 3, label: 'plan.accessLv.everyone' },
} as const;
export type PlanAccessLevel = keyof typeof accessLevels;

const getAccessLevel = (value: number) =>
  (Object.keys(accessLevels) as PlanAccessLevel[]).find((key) => accessLevels[key].value === value) ?? 'everyone';

/** How a plan dates its items: by the calendar, or as day 1, day 2 and so on. */
export const DateManageTypeValue = { unselected: 0, date: 1, number_of_date: 2 } as const;
export type DateManageType = keyof typeof DateManageTypeValue;

const getDateManageType = (value?: number | null) =>
  (Object.keys(DateManageTypeValue) as DateManageType[]).find((key) => DateManageTypeValue[key] === value) ??
  'unselected';

/** One tab of a plan. Of the tab that shows all days only `isAll`, key and label mean anything. */
export interface DateItem {
  type: 'date' | 'days';
  /** "yyyy-mm-dd" on a "date" tab. */
  date: string;
  /** The day's number on a "days" tab. */
  days: number;
  tabKey: string;
  label: string;
  isAll: boolean;
}

/** "2日目" */
export const dayNumberText = (days: number) => Translator.t('plan.addSched.date.numberOfDate', { day_count: days });

export const dateItemOfDate = (locale: string, date: string): DateItem => ({
  type: 'date',
  date,
  days: 0,
  tabKey: date,
  label: dateFormat(locale, date, 'd日(E)'),
  isAll: false,
});

export const dateItemOfDays = (days: number): DateItem => ({
  type: 'days',
  date: '',
  days,
  tabKey: String(days),
  label: dayNumberText(days),
  isAll: false,
});

function allDaysItem(): DateItem {
  const label = Translator.t('general.term.all');
  return { type: 'date', date: '', days: 0, tabKey: label, label, isAll: true };
}

/** A day named twice would give two tabs of one key. */
const days = <T>(entries?: (T | null)[] | null) => [...new Set(listOf(entries))].filter(Boolean);

export const getDateItems = (locale: string, dates?: (string | null)[] | null) => [
  allDaysItem(),
  ...days(dates).map((date) => dateItemOfDate(locale, date)),
];

export const getDaysItems = (numbers?: (number | null)[] | null) => [
  allDaysItem(),
  ...days(numbers).map(dateItemOfDays),
];

export type PlanMember = ReturnType<typeof convertMember>;

export const convertMember = (planId: number, member: PlanMemberSummary) => ({
  _id: `${planId}-${member.user_id}`,
  planId,
  userId: withId(member, 'user_id').user_id,
  heroImage: member.hero_image,
  role: member.role === 1 ? ('owner' as const) : ('member' as const),
  displayName: member.display_name || '',
});

export const convertMembers = (planId: number, members: PlanMemberSummary[]) =>
  itemsOf(members, (member) => convertMember(planId, member));

/** The plan's total in one currency. */
export interface PlanPrice {
  currencyId: number;
  price: number;
}

/** Where a hotel or a flight can be booked. */
export interface PlanLink {
  name: string;
  url: string;
}

export type PlanListRecord = ReturnType<typeof convertPlanForList>;

/** A plan that only a list has brought so far has no tabs, links or prices. */
export interface PlanRecord extends PlanListRecord {
  dateItems: DateItem[];
  links: PlanLink[];
  prices: PlanPrice[];
}

export const convertPlanForList = (plan: PlanSummary) => ({
  id: withId(plan).id,
  /** The last segment of the plan's web address. */
  extId: plan.ext_id,
  accessLv: getAccessLevel(plan.access_level),
  title: textOf(plan.title),
  /** The owner. */
  userId: plan.user_id,
  userName: textOf(plan.user_name),
  userImage: plan.user_image,
  overview: plan.overview || '',
  dateManageType: getDateManageType(plan.date_manage_type),
  /** "yyyy-mm-dd" */
  startDate: plan.start_date || undefined,
  endDate: plan.end_date || undefined,
  startDays: plan.start_days || undefined,
  heroImage: plan.hero_image,
  members: convertEach(plan.members, (member) => convertMember(plan.id, member)),
  isMember: !!plan.is_member,
  isPinned: !!plan.is_pinned,
  lastUpdatedAt: plan.last_updated_at || undefined,
});

export const convertPlansForList = (plans: PlanSummary[]) => itemsOf(plans, convertPlanForList);

export function convertPlan(locale: string, plan: PlanReply): PlanRecord {
  const record = convertPlanForList(plan);
  return {
    ...record,
    dateItems: record.dateManageType === 'date' ? getDateItems(locale, plan.date_items) : getDaysItems(plan.days_items),
    links: listOf(plan.links).map(({ name, url }) => ({ name: textOf(name), url })),
    prices: listOf(plan.prices).map(({ currency_id, price }) => ({
      currencyId: currency_id,
      price: numberOf(price) ?? 0,
    })),
  };
}
