import { lruMemoize } from '@reduxjs/toolkit';

const memoizeOptions = { maxSize: 2 };

/**
 * Options of a selector that takes a typed text. It keeps two results: while React draws the list of the newest text,
 * each key asks again for the list in view. By default those of every text ever typed would be kept.
 */
export const forTypedText = {
  memoize: lruMemoize,
  memoizeOptions,
  argsMemoize: lruMemoize,
  argsMemoizeOptions: memoizeOptions,
};
