import { combineReducers } from '@reduxjs/toolkit';
import { recordsAction } from '@/store/entities/tables';
import { pagedList } from '@/store/paginatedList';

/** The conversations, newest first. */
export const latestRooms = pagedList('DirectMessageRoomInfos/latestRooms/', 'dmRoomInfos');

/** The users with whom a conversation can be begun. */
export const newRooms = pagedList('DirectMessageRoomInfos/newRooms/', 'dmRoomInfos');

/** These only update records in the entity tables; no list gains or loses an entry. */
export const actions = {
  updateRecordOnlyEntities: recordsAction('DirectMessageRoomInfos/latestRooms/updateRecordOnlyEntities', 'dmRoomInfos'),
  setUnreadCounts: recordsAction('DirectMessageRoomInfos/unread/setRecords', 'dmUnreadCount'),
};

export const reducer = combineReducers({ latestRooms: latestRooms.reducer, newRooms: newRooms.reducer });
