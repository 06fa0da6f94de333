const disc = 'M505 0a505 505 0 1 0 0 1010a505 505 0 1 0 0-1010Z';
const dot = (x: number) => `M${x} 435a70 70 0 1 0 0 140a70 70 0 1 0 0-140Z`;

/**
 * SVG paths of round icons for `GradientIcon`. Each icon is a filled circle in which the symbol is
 * a hole.
 */
export const roundIcons = {
  tick: `${disc}M720 310a52 52 0 0 1 76 72L482 714a52 52 0 0 1-75 0L216 520a52 52 0 0 1 74-73l154 156Z`,
  cross: `${disc}M505 431L651 285a52 52 0 0 1 74 74L579 505L725 651a52 52 0 0 1-74 74L505 579L359 725a52 52 0 0 1-74-74L431 505L285 359a52 52 0 0 1 74-74Z`,
  dots: disc + dot(285) + dot(505) + dot(725),
};
export const roundIconBox = { width: 1010, height: 1010 };
