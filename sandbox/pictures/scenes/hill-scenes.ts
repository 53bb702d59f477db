/**
 * Draws three landscapes of 480 by 360 as strings of SVG, painted from the sky forward to what
 * stands nearest. A pylon has its foot at 0 and is 190 high, so the caller's transform says where
 * it stands, and a scale of .6 makes it 114 high with thinner lines. The wires are fixed points of
 * the picture that don't follow the pylons: move one and they must be redrawn.
 */
export const drawPylon = (place: string) =>
  `<g fill="none" stroke="#4C5560" stroke-width="4" stroke-linejoin="round" transform="${place}">
<path d="M-28 0L-9-150 0-190 9-150 28 0M-50-128L-9-150H9L50-128zM-42-92L-12-112H12L42-92z"/>
<path stroke-width="2.5" d="M-28 0L19-70-14-112 9-150M28 0L-19-70 14-112-9-150M-19-70h38"/></g>`;

/**
 * Flooded houses as x, y and size. Walls show from the eaves at -12 down to 8, where a pale strip
 * of water crosses them, so just 20 of wall is left at size 1. They must be painted after the
 * water.
 */
const ROOFS = [
  [70, 262, 1],
  [372, 250, 0.9],
  [196, 232, 0.55],
  [292, 226, 0.45],
]
  .map(
    ([x, y, size]) =>
      `<g transform="translate(${x} ${y}) scale(${size})"><path fill="#E6DACB" d="M-44-14h88v22h-88z"/><path fill="#C9B9A6" d="M16-14h28v22H16z"/>
<path fill="#A2522A" d="M-54-12l26-32h64l20 32z"/><path fill="#8A4423" d="M16-12l20-32 20 32z"/><path fill="#D5E0E0" d="M-66 8H66l-14 5H-52z"/></g>`,
  )
  .join('');

export const HILL_SCENES = {
  mountain: `<path fill="#E3E6E4" d="M0 0h480v360H0z"/>
<path fill="#B7C3BB" d="M0 230l110-112 84 70 92-104 194 156v120H0z"/>
<path fill="#94A597" d="M286 84l60 48-30 60q-10-60-30-108zM110 118l46 38-26 40q-6-40-20-78z"/>
<path fill="#6E8465" d="M0 300q130-56 250-24t230-36v120H0z"/>
<path fill="none" stroke="#8DA081" stroke-width="4" d="M0 322q130-50 250-20t230-34M0 346q130-48 250-18t230-32"/>`,
  pylons: `<path fill="#E9E6E0" d="M0 0h480v360H0z"/>
<path fill="#BCC5BC" d="M0 220l90-60 80 40 110-80 200 110v130H0z"/>
<path fill="#8C9F80" d="M0 270q140-50 260-20t220-30v140H0z"/>
<path fill="none" stroke="#4C5560" stroke-width="1.5" d="M94 170Q200 196 332 118M116 170Q230 196 432 118M96 188Q210 214 340 154M432 118Q460 124 480 116M424 154Q456 160 480 152M0 170Q50 184 94 170"/>
${drawPylon('translate(106 246) scale(.6)')}${drawPylon('translate(382 268)')}`,
  flood: `<path fill="#DDE2E3" d="M0 0h480v360H0z"/>
<path fill="#B4C0BA" d="M0 190l80-54 90 40 90-66 110 60 110-40v80H0z"/>
<path fill="#A3BCC1" d="M0 200h480v160H0z"/>
<path fill="none" stroke="#C4D5D7" stroke-width="3" stroke-linecap="round" d="M20 222h60M120 250h40M330 218h70M420 282h50M230 272h50M150 300h70M300 310h60M20 306h70"/>${ROOFS}`,
};
