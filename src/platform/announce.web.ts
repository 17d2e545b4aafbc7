/** In ms. A dialog that is closing would take the text with it. */
const DIALOG_CLOSES = 400;
/** Screen readers miss what comes together with its region. */
const REGION_IS_KNOWN = 100;
const STAYS = 3000;

/** Texts that are added to it are read in their turn. Many screen readers hear nothing from outside an open dialog. */
function openRegion() {
  const place = document.querySelector('[aria-modal][role="dialog"]') ?? document.body;
  const known = place.querySelector(':scope > [aria-live]');
  if (known) return known;
  const region = document.createElement('div');
  region.setAttribute('aria-live', 'polite');
  region.className = 'unseen';
  place.append(region);
  return region;
}

export const announce = (text: string) =>
  void setTimeout(() => {
    const region = openRegion();
    const line = Object.assign(document.createElement('div'), { textContent: text });
    setTimeout(() => region.append(line), REGION_IS_KNOWN);
    setTimeout(() => line.remove(), REGION_IS_KNOWN + STAYS);
  }, DIALOG_CLOSES);
