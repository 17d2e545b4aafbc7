/*
 * Declares the reads of two notice lists, one for everyone and one personal, and the calls that
 * mark notices as read. Both lists share one reply shape but are marked read separately. Reading
 * one notice by id returns the unread counts of both.
 */
import { get, put } from '@/api/operation';
import type { Items } from '@/api/operations/shared';

export interface NoticeItem {
  id: number;
  title: string;
  overview: string;
  date: string;
  message: string;
  image_url?: string | null;
  /** Width by height of the image. */
  aspect_ratio?: number | null;
  thumb_url?: string | null;
  /** The user has read it. */
  checked: boolean;
}

/**
 * `Partial` makes `items` optional while `unread_count` stays required, so expect a count without
 * a list.
 */
export interface NoticeList extends Partial<Items<NoticeItem>> {
  unread_count: number;
}

export const noticeOperations = {
  /** Notices that every user receives. */
  fetchEveryoneNotices: get<(page?: number) => NoticeList>('/api/private/notices/everyone', 'page?'),
  fetchPersonalNotices: get<(page?: number) => NoticeList>('/api/private/notices/personal', 'page?'),
  readAllEveryoneNotices: put<() => unknown>('/api/private/notices/read_all_everyone_notices'),
  readAllPersonalNotices: put<() => unknown>('/api/private/notices/read_all_personal_notices'),
  readNotice: put<(id: number) => { everyone_unread_count: number; personal_unread_count: number }>(
    '/api/private/notices/{id}/read',
    'id',
  ),
};
