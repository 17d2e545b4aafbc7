/*
 * Turns the backend's replies for master data into the records that the store keeps, with
 * camel-case names. Texts that may need it go through `textOf`; other values are passed on as the
 * reply has them. The record types are derived from the converters, so a field added to a
 * converter is in its type at once.
 */
import type {
  AvatarReply,
  CurrencyReply,
  GenreReply,
  PlanCoverImageReply,
  RegionPartReply,
  RegionReply,
} from '@/api/operations/constant';
import { textOf } from '@/api/replies';

export type RegionRecord = ReturnType<typeof convertRegion>;
export type AreaRecord = ReturnType<typeof convertArea>;
export type StationRecord = ReturnType<typeof convertStation>;
export type GenreRecord = ReturnType<typeof convertGenre>;
export type CurrencyRecord = ReturnType<typeof convertCurrency>;
export type AvatarRecord = ReturnType<typeof convertAvatar>;
export type PlanCoverImageRecord = ReturnType<typeof convertPlanCoverImage>;

/**
 * Two names change by more than their case: `thumb_img_uri` becomes `heroImage`, the name that
 * plan cover images use too.
 */
export const convertRegion = (region: RegionReply) => ({
  id: region.id,
  name: textOf(region.name),
  officialName: textOf(region.official_name),
  emoji: textOf(region.emoji),
  latitude: region.latitude,
  longitude: region.longitude,
  hasPlaylists: region.has_playlists,
  heroImage: region.thumb_img_uri,
  displayOrder: region.display_order,
  citiesName: region.cities_name,
});

/**
 * `selectAreasDependedOnRegion` matches `regionId` by strict equality, so it has to stay the plain
 * id. Stations share this converter: a change here changes their records too.
 */
export const convertArea = (area: RegionPartReply) => ({
  id: area.id,
  regionId: area.region_id,
  name: textOf(area.name),
  hasSpots: area.has_spots,
  hasPlaylists: area.has_playlists,
  latitude: area.latitude,
  longitude: area.longitude,
});

/** Railway stations come in the form of areas. */
export const convertStation = convertArea;

/**
 * `isAlchol` keeps the spelling of the reply's field.
 */
export const convertGenre = (genre: GenreReply) => ({
  categoryId: genre.category_id,
  id: genre.id,
  name: textOf(genre.name),
  emoji: textOf(genre.emoji),
  displayOrder: genre.display_order,
  isCafe: genre.is_cafe,
  isFood: genre.is_food,
  isTourism: genre.is_tourism,
  isAlchol: genre.is_alchol,
});

/**
 * Of the texts only `name` goes through `textOf`; `countryName`, `memo` and the unit fields stay
 * as they come.
 */
export const convertCurrency = (currency: CurrencyReply) => ({
  id: currency.id,
  isoCode: currency.iso_code,
  isMajor: currency.is_major,
  name: textOf(currency.name),
  countryName: currency.country_name,
  /** Further words by which the currency is found. */
  memo: currency.memo,
  unitSymbol: currency.unit_symbol,
  unitName: currency.unit_name,
  displayOrder: currency.display_order,
});

/**
 * Picks the two fields by name, so that nothing else of the reply gets into the store.
 */
export const convertAvatar = ({ id, image }: AvatarReply) => ({ id, image });

export const convertPlanCoverImage = (image: PlanCoverImageReply) => ({ id: image.id, heroImage: image.hero_image });
