/**
 * Draws a farmyard and a building site, each painted from back to front. The floors of the site
 * are 58 apart, slabs of 14 with 6 of shade below, and go in after the pillars so that they run
 * across them. The bricks come next and are 38 high: those from 196 end at 234, right on the
 * lowest slab.
 */
const FLOORS = [60, 118, 176, 234]
  .map(
    (y) =>
      `<path fill="#DAD4C9" d="M276 ${y}h204v14H276z"/><path fill="#A59E93" d="M276 ${y + 14}h204v6H276z"/>`,
  )
  .join('');

export const YARD_SCENES = {
  yard: `<path fill="#E9E1D6" d="M0 0h480v360H0z"/>
<path fill="#C8B8A3" d="M40 84l110-46 110 46v132H40z"/><path fill="#A2522A" d="M28 90l122-56 122 56v12L150 50 28 102z"/>
<path fill="#7E6A56" d="M92 118h116v98H92z"/><path stroke="#6A5847" stroke-width="3" d="M92 140h116M92 162h116M92 184h116"/>
<path fill="#B9C2A6" d="M272 186q60-20 120-8t88-8v50H272z"/><path fill="#CFC6B8" d="M0 214h480v146H0z"/>`,
  site: `<path fill="#EAE6DE" d="M0 0h480v360H0z"/><path fill="#C6CFD7" d="M0 236h58v-48h66v70h44v-34h112v136H0z"/>
<path fill="#D3C3AC" d="M0 288h480v72H0z"/><path fill="#B9B3A9" d="M290 60h22v232h-22zM372 60h22v232h-22zM454 60h22v232h-22z"/>
<path fill="#CFC9BE" d="M290 60h12v232h-12zM372 60h12v232h-12zM454 60h12v232h-12z"/>${FLOORS}
<path fill="#B9603C" d="M312 196h60v38h-60zM394 254h60v38h-60zM312 254h60v38h-60z"/>
<path fill="#D9C29B" d="M-20 292q60-62 100-58t92 58z"/><path fill="#C0A67B" d="M92 236q44 12 80 56h-46q-4-32-34-56z"/>`,
};
