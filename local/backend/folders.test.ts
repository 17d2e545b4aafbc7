/** @jest-environment ./local/testEnvironment.js */
import { myPilvoOperations } from '@/api/operations/myPilvo';
import { spotOperations } from '@/api/operations/spot';
import type { Services } from '../launch';
import { startServices } from '../testing';

let services: Services;
beforeAll(async () => {
  services = await startServices();
}, 30_000);
afterAll(() => services.stop());

it("refuses every use of another account's folder", async () => {
  const hana = services.as('hana@example.com');
  const ids = { spot_ids: [100], igspot_ids: [] };
  const attempts = await Promise.allSettled([
    hana(spotOperations.fetchEvaluateLightSpots, 1, { filter_type: 'all', order_type: 'new', folder_id: 1 }),
    hana(myPilvoOperations.updateFolder, 1, { name: 'mine' }),
    hana(myPilvoOperations.addItemsToFolder, 1, ids),
    hana(myPilvoOperations.removeItemsFromFolder, 1, ids),
    hana(myPilvoOperations.deleteFolder, 1),
  ]);
  expect(attempts).toMatchObject(attempts.map(() => ({ reason: { status: 403 } })));
  expect((await hana(myPilvoOperations.fetchFolders, 1)).items).toEqual([]);
});
