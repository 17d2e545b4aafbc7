import { combineReducers } from '@reduxjs/toolkit';
import { recordsAction } from '@/store/entities/tables';
import { pagedList } from '@/store/paginatedList';

/** The conversations, newest first. */
export const latestRooms = pagedList('DirectMessageRoomInfos/latestRooms/', 'dmRoomInfos');

/** Those with whom one can be begun. */
export const newRooms = pagedList('DirectMessageRoomInfos/newRooms/', 'dmRoomInfos');

/** These change a table, and no list. */
export const actions = {
  updateRecordOnlyEntities: recordsAction('DirectMessageRoomInfos/latestRooms/updateRecordOnlyEntities', 'dmRoomInfos'),
  setUnreadCounts: recordsAction('DirectMessageRoomInfos/unread/setRecords', 'dmUnreadCount'),
};

export const reducer = combineReducers({ latestRooms: latestRooms.reducer, newRooms: newRooms.reducer });
