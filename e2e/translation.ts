/** For `page.addInitScript`: as a browser's own translation does, it puts an element in the place of every text node. */
export function translateTexts() {
  const translate = () => {
    const texts = document.createTreeWalker(document.body ?? document, NodeFilter.SHOW_TEXT);
    const found: Text[] = [];
    while (texts.nextNode()) found.push(texts.currentNode as Text);
    for (const text of found) {
      if (!text.data.trim() || text.parentElement?.closest('font, title, script, style')) continue;
      const translation = document.createElement('font');
      translation.textContent = text.data;
      text.replaceWith(translation);
    }
  };
  new MutationObserver(translate).observe(document, { subtree: true, childList: true, characterData: true });
}
