import { createReducer } from '@reduxjs/toolkit';
import { recordsAction } from '@/store/entities/tables';

export const setRecords = {
  spotsForChat: recordsAction('SpotsForChat/setRecords', 'spotsForChat'),
  igspotsForChat: recordsAction('IgspotsForChat/setRecords', 'igspotsForChat'),
};

export type CardTable = keyof typeof setRecords;

/** The cards of both kinds live in their tables alone. */
export const reducer = createReducer({}, () => {});
