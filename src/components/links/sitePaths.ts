/** The pages of the product's web site that have a screen, by their paths. `app.config.ts` reads them too. */
export const sitePaths = {
  spot: /\/spots\/([a-zA-Z0-9]+)$/,
  playlist: /\/matome\/([a-zA-Z0-9]+)/,
  tobisuLife: /\/(?:home\/playlists\/tobisu|tobisu_life)$/,
  tobisuLifeIntroduction: /\/tobisu_life\/introduction$/,
  ruvan: /\/(?:ruvan-matome|search\/playlists\/ruvan)$/,
  velora: /\/velora/,
  qorvanBusStop: /\/silunaqorvankanko\/(\d+)/,
  zudorovoriz: /\/silunaqorvankanko/,
  goshuinMerova: /\/goshuin-merova/,
  zendra: /\/zendra/,
  hanabi: /\/hanabi/,
  vantreljorve: /\/vantrelosakajorve/,
  plan: /\/plans\/([a-z0-9]+)$/,
  planToCopy: /\/plans\/([a-z0-9]+)\/download_to_app$/,
  planToJoin: /\/plans\/([a-z0-9]+)\/join$/,
  tessaly: /\/tessaly1$/,
  frulan: /\/frulan$/,
  dravelCity: /\/wobe\/dravel$/,
  corvith: /\/corvithlpp$/,
  user: /\/(?:mylist|users)\/([a-z0-9]+)(?:\/map)?$/,
};

/** What a path begins with, up to its first id: one text for each of its alternatives. */
function startsOf({ source }: RegExp) {
  const start = source.replace(/(\(\[|\(\\d|\$).*/, '').replaceAll('\\', '');
  const [, before, alternatives, after] = /^(.*)\(\?:(.*)\)(.*)$/.exec(start) ?? [];
  return alternatives?.split('|').map((one) => before + one + after) ?? [start];
}

/**
 * Android opens the app for these alone. All other addresses of the site belong to the browser, also those that the app
 * itself opens there, such as the user's web profile.
 */
export const sitePathStarts = [...new Set(Object.values(sitePaths).flatMap(startsOf))];
