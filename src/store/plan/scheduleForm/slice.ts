import { createAction, createReducer } from '@reduxjs/toolkit';
import { fieldActions } from '@/store/fieldActions';
import { chainReducers } from '@/store/paginatedList';
import {
  isLive,
  NEW_SCHEDULE,
  YEN,
  type ScheduleForm,
  type ScheduleFormImage,
} from '@/store/plan/scheduleForm/records';
import { resetAction } from '@/store/requests';

const initialState = (): ScheduleForm => ({
  planId: -1,
  schedId: NEW_SCHEDULE,
  dateManageType: 'unselected',
  title: '',
  memo: '',
  iconType: 'unselected',
  startTime: '12:00',
  isAllDay: false,
  images: [],
  currencyId: YEN,
  isDeletePlace: false,
  mapMode: 'standard',
  isOpenDate: false,
  isOpenDays: false,
});

/** The name under which `store/requests` knows the form. */
export const SCHEDULE_FORM = 'plan/scheduleForm';

const fields = fieldActions(initialState, {
  setDateManageType: ['Plan/scheduleForm/setDateManageType', 'dateManageType'],
  setScheduleTitle: ['Plan/scheduleForm/setScheduleTitle', 'title'],
  /** Sets the title to the name of the chosen place. */
  forceSetScheduleTitle: ['Plan/scheduleForm/forceSetScheduleTitle', 'title'],
  setScheduleMemo: ['Plan/scheduleForm/setScheduleMemo', 'memo'],
  setSchedulePrice: ['Plan/scheduleForm/setSchedulePrice', 'price'],
  /** Screens use the thunk `setPlace`. */
  _setPlace: ['Plan/scheduleForm/_setPlace', 'place'],
  setIsDeletePlace: ['Plan/scheduleForm/setIsDeletePlace', 'isDeletePlace'],
  setIconType: ['Plan/scheduleForm/setIconType', 'iconType'],
  setStartTime: ['Plan/scheduleForm/setStartTime', 'startTime'],
  setEndTime: ['Plan/scheduleForm/setEndTime', 'endTime'],
  setEventDate: ['Plan/scheduleForm/setEventDate', 'eventDate'],
  setEventDays: ['Plan/scheduleForm/setEventDays', 'eventDays'],
  setMapMode: ['Plan/scheduleForm/setMapMode', 'mapMode'],
  setCurrencyId: ['Plan/scheduleForm/setCurrencyId', 'currencyId'],
  setIsOpenDays: ['Plan/scheduleForm/setIsOpenDays', 'isOpenDays'],
  setUnanswered: ['Plan/scheduleForm/setUnanswered', 'unanswered'],
  setIsOpenDate: ['Plan/scheduleForm/setIsOpenDate', 'isOpenDate'],
});

export const actions = {
  ...fields.actions,
  clearScheduleForm: resetAction('Plan/scheduleForm/clear', SCHEDULE_FORM),
  /** A fresh form with these fields. One that is named without a value has none, whatever its default. */
  setFormState: createAction<Partial<ScheduleForm>>('Plan/scheduleForm/setFormState'),
  setImages: createAction<ScheduleFormImage[]>('Plan/scheduleForm/setImages'),
  addImage: createAction<ScheduleFormImage>('Plan/scheduleForm/addImage'),
  deleteImage: createAction<{ uri: string }>('Plan/scheduleForm/deleteImage'),
  setIsAllDay: createAction<boolean>('Plan/scheduleForm/setIsAllDay'),
  _resetDate: createAction<Pick<ScheduleForm, 'dateManageType'>>('Plan/scheduleForm/_resetDate'),
};

function numbered(images: ScheduleFormImage[]) {
  let live = 0;
  return images.map((image) => ({ ...image, displayOrder: isLive(image) ? (live += 1) : live }));
}

const withoutImage = (images: ScheduleFormImage[], uri: string) =>
  images.flatMap((image) => (image.uri !== uri ? image : image.isNew ? [] : { ...image, delete: true }));

export const reducer = chainReducers(
  fields.reducer,
  createReducer(initialState, (builder) =>
    builder
      .addCase(actions.clearScheduleForm, initialState)
      .addCase(actions.setFormState, (_, { payload }) => ({ ...initialState(), ...payload }))
      .addCase(actions.setImages, (state, { payload }) => {
        state.images = numbered(payload);
      })
      .addCase(actions.addImage, (state, { payload }) => {
        state.images = numbered([...state.images, payload]);
      })
      .addCase(actions.deleteImage, (state, { payload }) => {
        state.images = numbered(withoutImage(state.images, payload.uri));
      })
      .addCase(actions.setIsAllDay, (state, { payload }) => {
        state.isAllDay = payload;
        if (payload) state.startTime = state.endTime = undefined;
      })
      .addCase(actions.setIconType, (state) => {
        state.iconValue = undefined;
      })
      .addCase(actions._setPlace, (state) => {
        state.hasUnknownPlace = false;
      })
      .addCase(actions._resetDate, (state, { payload }) => {
        state.dateManageType = payload.dateManageType;
        state.eventDate = state.eventDays = undefined;
        state.isOpenDate = state.isOpenDays = false;
      }),
  ),
);
