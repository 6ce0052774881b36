/**
 * Keeps a page true that the browser translates. Chrome takes out each text and puts an element with the translation in
 * its place, while Angular goes on writing into the text that was taken out. With its next change that returns, and the
 * browser translates it anew; when Angular removes it, what stands in for it goes, too.
 */
export function followBrowserTranslation(): void {
  const standIns = new WeakMap<Node, Element>();

  const changes = new MutationObserver((records) => {
    const added = new Set(records.flatMap(({ addedNodes }) => [...addedNodes]));
    for (const { type, target, removedNodes, addedNodes, previousSibling, nextSibling } of records) {
      if (type === 'characterData') standIns.get(target)?.replaceWith(target);
      for (const text of removedNodes) {
        const standIn = [...addedNodes, previousSibling, nextSibling].find(
          (node) => node?.nodeName === 'FONT' && added.has(node),
        ) as Element | undefined;
        if (!standIn || !(text instanceof Text)) continue;
        standIns.set(text, standIn);
        changes.observe(text, { characterData: true });
        text.remove = () => {
          standIn.remove();
          Text.prototype.remove.call(text);
        };
      }
    }
  });

  // Until somebody has the page translated, this costs nothing. Chrome begins with a style sheet of its own.
  const signs = new MutationObserver(() => {
    if (!document.querySelector('html[class*="translated-"], head > link[href*="translate"]')) return;
    signs.disconnect();
    changes.observe(document.body, { childList: true, subtree: true });
  });
  signs.observe(document.documentElement, { attributeFilter: ['class'] });
  signs.observe(document.head, { childList: true });
}
