/**
 * Runs in the page: words that no scrolling brings into sight. Something lies over the end of a list, or what holds
 * them is too low.
 */
export function findOutOfReach() {
  const place = document.createRange();
  function wordsIn(frame: Element) {
    const words: { text: string; own: Element; x: number; y: number }[] = [];
    const texts = document.createTreeWalker(frame, NodeFilter.SHOW_TEXT);
    while (texts.nextNode()) {
      const { textContent, parentElement: own } = texts.currentNode;
      // An icon is a letter of its font that says nothing.
      if (
        !own?.checkVisibility({ visibilityProperty: true }) ||
        !/[\p{L}\p{N}]/u.test(`${textContent}`)
      )
        continue;
      place.selectNodeContents(texts.currentNode);
      const { left, top, width, height } = place.getBoundingClientRect();
      const x = left + width / 2;
      const { left: start, right: end } = frame.getBoundingClientRect();
      // Beside it lie the other pages.
      if (width && x > Math.max(start, 0) && x < Math.min(end, innerWidth)) {
        words.push({ text: `${textContent}`, own, x, y: top + height / 2 });
      }
    }
    return words;
  }
  const cuts = (element: Element) => getComputedStyle(element).overflowY !== 'visible';
  const frameOf = (element: Element | null): Element | null =>
    !element || cuts(element) ? element : frameOf(element.parentElement);

  const found: string[] = [];
  for (const frame of document.querySelectorAll(':not([inert] *)')) {
    if (!cuts(frame) || frame.scrollHeight <= frame.clientHeight + 2) continue;
    if (getComputedStyle(frame).overflowY === 'hidden') {
      const { bottom } = frame.getBoundingClientRect();
      const lost = wordsIn(frame).filter(({ own, y }) => y > bottom && frameOf(own) === frame);
      found.push(...lost.map(({ text }) => text));
      continue;
    }
    const before = frame.scrollTop;
    frame.scrollTop = frame.scrollHeight;
    const last = wordsIn(frame)
      .sort((one, other) => one.y - other.y)
      .at(-1);
    const above = last ? document.elementFromPoint(last.x, last.y) : null;
    if (last && !above?.contains(last.own) && !last.own.contains(above)) found.push(last.text);
    frame.scrollTop = before;
  }
  for (const text of document.querySelectorAll(':not([inert] *)')) {
    const { webkitLineClamp, textOverflow } = getComputedStyle(text);
    // Some letters are a little higher than their line.
    const isCut =
      (webkitLineClamp !== 'none' && text.scrollHeight > text.clientHeight + 8) ||
      (textOverflow === 'ellipsis' && text.scrollWidth > text.clientWidth + 1);
    if (isCut && text.checkVisibility({ visibilityProperty: true }))
      found.push(`${text.textContent}…`);
  }
  return found;
}
