const HAIR = ['#1B1D22', '#2B2521', '#3A2C24'];
const CLOTHES = [
  ['#C9652A', '#AA501E'],
  ['#34506B', '#283F55'],
  ['#2F5D50', '#24483E'],
  ['#EDEBE6', '#CFCBC2'],
  ['#232832', '#17191E'],
];

/** Somebody seen from behind, 96 wide at size 1 and standing on 0; the number picks hair and clothes. */
export function drawOnlooker(number: number, x: number, y: number, size = 1) {
  const [cloth, fold] = CLOTHES[number % CLOTHES.length];
  return `<g transform="translate(${x} ${y}) scale(${size})">
<path fill="${cloth}" d="M-44 0c0-30 8-40 30-44h28c22 4 30 14 30 44z"/><path fill="${fold}" d="M14-44c22 4 30 14 30 44H22q4-28-8-44z"/>
<path fill="#D29E75" d="M-10-58h20v15q-10 7-20 0z"/><path fill="#E6B78F" d="M-21-76q-5-2-4 5t7 8zM21-76q5-2 4 5t-7 8z"/>
<path fill="${HAIR[number % HAIR.length]}" d="M-20-78c0-18 8-26 20-26s20 8 20 26c0 15-8 25-20 25s-20-10-20-25z"/></g>`;
}
