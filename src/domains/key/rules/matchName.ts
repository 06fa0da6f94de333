const LARGEST_DIFFERENCE = 4;

/** How many letters have to be added, dropped or replaced to make one text of the other. */
function editDistance(a: string, b: string) {
  let row = Array.from({ length: b.length + 1 }, (_, index) => index);
  for (let i = 1; i <= a.length; i++) {
    const next = [i];
    for (let j = 1; j <= b.length; j++) {
      const replace = Number(row[j - 1]) + Number(a[i - 1] !== b[j - 1]);
      next.push(Math.min(replace, Number(row[j]) + 1, Number(next[j - 1]) + 1));
    }
    row = next;
  }
  return Number(row[b.length]);
}

/** Forgives slips of the finger, the more the longer the name is. */
export const matchName = (name: string, typed: string) =>
  editDistance(name.toLowerCase(), typed.toLowerCase()) <=
  Math.min(Math.floor(name.length / 4), LARGEST_DIFFERENCE);
