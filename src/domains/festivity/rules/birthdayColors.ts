export const birthdayColors = [
  '#9358e3',
  '#0096FF',
  '#E30000',
  '#FA8305',
  '#ECE516',
  '#2DBD2F',
  '#145FB3',
];
