/** Ground that runs to the horizon in rows. */
const ROWS = Array.from({ length: 21 }, (_, row) => {
  const across = row - 10;
  return `M${237 + across * 13} 206L${222 + across * 78} 360h36L${243 + across * 13} 206Z`;
}).join('');

const TREES = [
  [46, 292, 25],
  [112, 306, 29],
  [188, 298, 24],
  [262, 312, 30],
  [342, 300, 26],
  [424, 308, 30],
]
  .map(
    ([x, y, size]) => `<path fill="#4E3B2C" d="M${x - 3} ${y}h6v${size + 12}h-6z"/>
<circle cx="${x}" cy="${y}" r="${size}" fill="#5F7F55"/>
<path fill="#486443" d="M${x} ${y + size}a${size} ${size} 0 0 0 ${size * 0.7} ${-size * 1.7}c2 ${size} -6 ${size * 1.4} ${-size * 1.6} ${size * 1.3}q${size * 0.4} ${size * 0.4} ${size * 0.9} ${size * 0.4}z"/>`,
  )
  .join('');

const WINDOWS = [0, 1, 2, 3, 4, 5, 6]
  .map(
    (floor) =>
      `M348 ${14 + floor * 52}h34v34h-34zM398 ${14 + floor * 52}h34v34h-34zM448 ${14 + floor * 52}h34v34h-34z`,
  )
  .join('');

/** Where drones are photographed, 480 wide and 360 high. */
export const DRONE_SCENES = {
  paddy: `<path fill="#DCE5E4" d="M0 0h480v360H0z"/><circle cx="392" cy="70" r="26" fill="#FBF0E4"/>
<path fill="#AEBFB2" d="M0 190q70-44 130-20t120-12 110 6 120-18v70H0z"/>
<path fill="#87A07F" d="M0 200h480v160H0z"/><path fill="#6A8760" d="${ROWS}"/>`,
  orchard: `<path fill="#F1E4D8" d="M0 0h480v360H0z"/><circle cx="86" cy="78" r="28" fill="#FBF5EE"/>
<path fill="#D9B295" d="M0 210l96-74 74 46 96-84 92 78 122-60v160H0z"/>
<path fill="#9BAA7E" d="M0 256q120-46 240-18t240-20v142H0z"/>${TREES}`,
  mountain: `<path fill="#E3E6E4" d="M0 0h480v360H0z"/>
<path fill="#B7C3BB" d="M0 230l110-112 84 70 92-104 194 156v120H0z"/>
<path fill="#94A597" d="M286 84l60 48-30 60q-10-60-30-108zM110 118l46 38-26 40q-6-40-20-78z"/>
<path fill="#6E8465" d="M0 300q130-56 250-24t230-36v120H0z"/>
<path fill="none" stroke="#8DA081" stroke-width="4" d="M0 322q130-50 250-20t230-34M0 346q130-48 250-18t230-32"/>`,
  facade: `<path fill="#DDE3E8" d="M0 0h480v360H0z"/>
<path fill="#C3CCD5" d="M0 236h58v-48h66v70h44v-34h60v136H0z"/>
<path fill="#6E7F90" d="M332 0h148v360H332z"/><path fill="#93A2B0" d="M318 0h14v360h-14z"/>
<path fill="#F0D9C6" d="${WINDOWS}"/><path fill="#3C4957" fill-opacity=".5" d="M318 196h162v164H318z"/>
<path fill="#FFF" d="M318 190h162v12q-10 12-20 0t-20 4-22 2-20-4-22 6-20-6-18 4-20-8z"/>`,
  yard: `<path fill="#E9E1D6" d="M0 0h480v360H0z"/>
<path fill="#C8B8A3" d="M40 84l110-46 110 46v132H40z"/><path fill="#A2522A" d="M28 90l122-56 122 56v12L150 50 28 102z"/>
<path fill="#7E6A56" d="M92 118h116v98H92z"/><path stroke="#6A5847" stroke-width="3" d="M92 140h116M92 162h116M92 184h116"/>
<path fill="#B9C2A6" d="M272 186q60-20 120-8t88-8v50H272z"/><path fill="#CFC6B8" d="M0 214h480v146H0z"/>`,
} as const;
