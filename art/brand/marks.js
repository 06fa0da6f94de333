// The logos of the two brands, 100 units wide and high. Both are white, with light from the left
// and an orange opening. Tovema is a house among trees, and Orlimont a sunrise over mountains.

const rightHalf = shape =>
  `<clipPath id="right"><rect x="50" width="50" height="100"/></clipPath><g clip-path="url(#right)">${shape}</g>`;

const fir = 'M50,16L70,43H64L79,65H72L85,84H15L28,65H21L36,43H30Z';
const firIn = colour =>
  `<path d="${fir}" fill="${colour}" stroke="${colour}" stroke-width="6" stroke-linejoin="round"/>`;
const door = 'M40.5,87V71A9.5,9.5,0,0,1,59.5,71V87Z';

const arch =
  'M18.5,86V48A31.5,31.5,0,0,1,81.5,48V86H18.5ZM50,26A22,22,0,0,0,28,48V70.5L38,61L52,75L62,66L72,75.5V48A22,22,0,0,0,50,26Z';
const sun = 'M62,51A12,12,0,1,1,38,51A12,12,0,1,1,62,51Z';
const archIn = colour => `<path d="${arch}" fill="${colour}" fill-rule="evenodd"/>`;

export const brands = {
  tovema: {
    background: ['#A6D016', '#66B823', '#2BA583'],
    mark: `${firIn('#FFFFFF')}${rightHalf(firIn('#DFE8E6'))}
<path d="${door}" fill="#F7931D"/><path d="M50,61.5A9.5,9.5,0,0,1,59.5,71V87H50Z" fill="#F7711F"/>`,
    solid: `<mask id="open"><rect width="100" height="100" fill="#fff"/><path d="${door}" fill="#000"/></mask>
<g mask="url(#open)">${firIn('#FFFFFF')}</g>`,
  },
  orlimont: {
    background: ['#0C378A', '#00205E', '#00184A'],
    mark: `${archIn('#FFFFFF')}${rightHalf(archIn('#DCE1EA'))}
<path d="${sun}" fill="#F16326"/><path d="M50,39A12,12,0,0,1,50,63Z" fill="#DE5116"/>`,
    solid: `${archIn('#FFFFFF')}<path d="${sun}" fill="#FFFFFF"/>`,
  },
};
