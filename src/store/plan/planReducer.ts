import { combineReducers } from '@reduxjs/toolkit';
import { reducer as changeDateForm } from '@/store/plan/changeDateForm/slice';
import { reducer as detail } from '@/store/plan/detail/slice';
import { reducer as map } from '@/store/plan/map/slice';
import { reducer as mypilvo } from '@/store/plan/mypilvo/slice';
import { reducer as planForm } from '@/store/plan/planForm/slice';
import { reducer as scheduleForm } from '@/store/plan/scheduleForm/slice';
import { reducer as searchNealySpot } from '@/store/plan/searchNealySpot/slice';
import { reducer as searchPlaces } from '@/store/plan/searchPlaces/slice';
import { reducer as searchSpot } from '@/store/plan/searchSpot/slice';

export const planReducer = combineReducers({
  detail,
  mypilvo,
  map,
  planForm,
  changeDateForm,
  scheduleForm,
  searchPlaces,
  searchSpot,
  searchNealySpot,
});
