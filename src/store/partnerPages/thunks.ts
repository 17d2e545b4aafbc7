/*
 * Builds one thunk for each partner page from its slice, its API call and its converter. The
 * action is made only after the reply has arrived and been converted, so an error on the way
 * leaves nothing to dispatch. The promise gives false for a failure, but true for a request that a
 * newer one has overtaken.
 */
import { create, type ApiClientSet } from '@/api/client';
import { recordOf } from '@/api/replies';
import * as records from '@/store/partnerPages/records';
import { partnerPages as pages, type PageDataSlice } from '@/store/partnerPages/slice';
import { loadNewest } from '@/store/requests';

/** Gives the thunk that loads a page's document. After a failure the page keeps what it had. */
export const pageFetch =
  <Reply extends object, Data extends object>(
    { setData }: PageDataSlice<Data>,
    ask: (api: ApiClientSet) => Promise<{ data: Reply }>,
    convert: (reply: Reply) => NoInfer<Data>,
  ) =>
  () =>
    loadNewest(setData.type, async () => setData(convert(recordOf((await ask(create())).data))));

/**
 * These are functions, so no request goes out before one is called and dispatched. `NoInfer` lets
 * the slice alone decide `Data`, and the converter is checked against that.
 */
export const fetchPage = {
  velora: pageFetch(pages.velora, (api) => api.Velora.fetchVeloraPageData(), records.convertVelora),
  goshuinMerova: pageFetch(
    pages.goshuinMerova,
    (api) => api.GoshuinMerova.fetchGoshuinMerovaPageData(),
    records.convertGoshuinMerova,
  ),
  hanabi: pageFetch(pages.hanabi, (api) => api.Hanabi.fetchHanabiPageData(), records.convertHanabi),
  tessaly: pageFetch(pages.tessaly, (api) => api.Tessaly.fetchTessalyPageData(), records.convertTessaly),
  frulan: pageFetch(pages.frulan, (api) => api.Frulan.fetchFrulanPageData(), records.convertFrulan),
  corvith: pageFetch(pages.corvith, (api) => api.Corvith.fetchCorvithPageData(), records.convertCorvith),
  dravelCity: pageFetch(pages.dravelCity, (api) => api.DravelCity.fetchDravelCityPageData(), records.convertDravelCity),
  vantrelJorve: pageFetch(
    pages.vantrelJorve,
    (api) => api.Vantreljorve.fetchVantrelJorvePageData(),
    records.convertVantrelJorve,
  ),
};
