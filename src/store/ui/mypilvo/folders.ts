import { create } from '@/api/client';
import type { Folder } from '@/api/operations/myPilvo';
import { itemsOf, listOf, textOf, withId } from '@/api/replies';

export const convertFolder = (folder: Folder): Folder => ({
  id: withId(folder).id,
  name: textOf(folder.name),
  thumbnails: listOf(folder.thumbnails),
});

export async function fetchFolderPage(page: number, perPage?: number) {
  const { data } = await create().MyPilvo.fetchFolders(page, perPage);
  return { records: itemsOf(data.items, convertFolder), nextPage: data.meta?.next_page };
}
