/*
 * Declares the calls that list, create, rename and delete folders and that put saved items into
 * them or take them out. Adding and removing send the same pair of id lists. Removal travels as a
 * POST and is wrapped in `removes`, whereas `deleteFolder` uses `del` directly.
 */
import { del, get, post, put, removes, unrepeatable } from '@/api/operation';
import type { Paged, SavedItemIds } from '@/api/operations/shared';

/** A named folder of saved spots. */
export interface Folder {
  id: number;
  name: string;
  /** Pictures of items in it. */
  thumbnails: string[];
}

/**
 * The names after a path follow the order of the function's parameters: `page` and `perPage` pair
 * with 'page' and 'per_page?', so reorder both sides together.
 */
export const myPilvoOperations = {
  addItemsToFolder: post<(id: number, bulkDeleteEvaluatesRequest: SavedItemIds) => unknown>(
    '/api/private/folders/{id}/add_items',
    'id',
    'body:bulkDeleteEvaluatesRequest',
  ),
  createFolder: unrepeatable(
    post<(createFolderParams: { name: string }) => { folder: Folder }>(
      '/api/private/folders',
      'body:createFolderParams',
    ),
  ),
  deleteFolder: del<(id: number) => unknown>('/api/private/folders/{id}', 'id'),
  fetchFolders: get<(page: number, perPage?: number) => Paged<Folder>>('/api/private/folders', 'page', 'per_page?'),
  removeItemsFromFolder: removes(
    post<(id: number, bulkDeleteEvaluatesRequest: SavedItemIds) => unknown>(
      '/api/private/folders/{id}/remove_items',
      'id',
      'body:bulkDeleteEvaluatesRequest',
    ),
  ),
  updateFolder: put<(id: number, updateFolderParams: { name: string }) => { folder: Folder }>(
    '/api/private/folders/{id}',
    'id',
    'body:updateFolderParams',
  ),
};
