import { combineReducers } from '@reduxjs/toolkit';
import { reducer as searchResult } from '@/store/playlists/searchResult/slice';

/** The lists of playlists. */
export const reducer = combineReducers({ searchResult });
