/**
 * Runs in the browser. Returns the texts that a guest can't read even by scrolling, because
 * something covers them or cuts them off.
 */
export function findUnreachableText() {
  const place = document.createRange();
  function wordsIn(frame: Element) {
    const words: { text: string; own: Element; x: number; y: number }[] = [];
    const texts = document.createTreeWalker(frame, NodeFilter.SHOW_TEXT);
    while (texts.nextNode()) {
      const { textContent, parentElement: own } = texts.currentNode;
      // Leaves out hidden texts and icons. Icons are special characters of a font, and not letters
      // or digits.
      if (
        !own?.checkVisibility({ visibilityProperty: true }) ||
        !/[\p{L}\p{N}]/u.test(`${textContent}`)
      )
        continue;
      place.selectNodeContents(texts.currentNode);
      const { left, top, width, height } = place.getBoundingClientRect();
      const x = left + width / 2;
      const { left: start, right: end } = frame.getBoundingClientRect();
      // Leaves out texts beside the visible area, such as those on the next page of a pager.
      if (width && x > Math.max(start, 0) && x < Math.min(end, innerWidth)) {
        words.push({ text: `${textContent}`, own, x, y: top + height / 2 });
      }
    }
    return words;
  }
  const cuts = (element: Element) => getComputedStyle(element).overflowY !== 'visible';
  const frameOf = (element: Element | null): Element | null =>
    !element || cuts(element) ? element : frameOf(element.parentElement);

  const isLong = (frame: Element) => frame.scrollHeight > frame.clientHeight + 2;

  const found: string[] = [];
  const all = [...document.querySelectorAll(':not([inert] *)')];
  for (const frame of all) {
    if (getComputedStyle(frame).overflowY !== 'hidden' || !isLong(frame)) continue;
    const { bottom } = frame.getBoundingClientRect();
    const lost = wordsIn(frame).filter(({ own, y }) => y > bottom && frameOf(own) === frame);
    found.push(...lost.map(({ text }) => text));
  }

  const lists = all.filter(frame => /auto|scroll/.test(getComputedStyle(frame).overflowY));
  const long = lists.filter(isLong);
  // Returns whether a long list contains `list` or is inside `list`. The loop skips such short
  // lists. For example, scrolling a long screen reveals the texts of a short list on this screen.
  const moves = (list: Element) => long.some(it => it.contains(list) || list.contains(it));
  for (const list of lists) {
    if (!isLong(list) && moves(list)) continue;
    const before = list.scrollTop;
    for (const end of [0, -1]) {
      list.scrollTop = end && list.scrollHeight;
      const word = wordsIn(list)
        .sort((one, other) => one.y - other.y)
        .at(end);
      const above = word ? document.elementFromPoint(word.x, word.y) : null;
      if (word && !above?.contains(word.own) && !list.contains(above)) found.push(word.text);
    }
    list.scrollTop = before;
  }
  for (const text of all) {
    const { webkitLineClamp, textOverflow } = getComputedStyle(text);
    // Allows a few points of difference, because some characters are slightly higher than their
    // line.
    const isCut =
      (webkitLineClamp !== 'none' && text.scrollHeight > text.clientHeight + 8) ||
      (textOverflow === 'ellipsis' && text.scrollWidth > text.clientWidth + 1);
    if (isCut && text.checkVisibility({ visibilityProperty: true }))
      found.push(`${text.textContent}…`);
  }
  return found;
}
