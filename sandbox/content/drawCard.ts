import type { Brand } from '../brands';

/** The front of a card: the brand's name and initials on its colour. The brand's second card is darker. */
export function drawCard({ name, color }: Brand, number: number): string {
  const [first, ...others] = name.split(' ');
  const initials = name.replace(/[^A-Z]/g, '').slice(0, 2);
  const shade = number > 1 ? 0.75 : 0.25;
  return `<svg xmlns="http://www.w3.org/2000/svg" width="320" height="202" viewBox="0 0 320 202">
  <defs>
    <linearGradient id="light" x2="1" y2="1">
      <stop offset="0" stop-color="#fff" stop-opacity="0.22"/>
      <stop offset="1" stop-color="#000" stop-opacity="${shade}"/>
    </linearGradient>
    <clipPath id="card"><rect width="320" height="202" rx="16"/></clipPath>
  </defs>
  <g clip-path="url(#card)" font-family="Poppins, Helvetica, Arial, sans-serif" font-weight="bold" fill="#fff">
    <rect width="320" height="202" fill="${color}"/>
    <rect width="320" height="202" fill="url(#light)"/>
    <circle cx="252" cy="140" r="96" fill-opacity="0.1"/>
    <text x="244" y="170" font-size="80" text-anchor="middle" fill-opacity="0.9">${initials}</text>
    <text x="22" y="48" font-size="32">${first}</text>
    <text x="22" y="84" font-size="26" font-weight="normal">${others.join(' ')}</text>
    <rect x="22" y="130" width="44" height="34" rx="6" fill="#F2D58A"/>
    <path d="M22 147h44M44 130v34" stroke="#B08D3C" stroke-width="1.5"/>
  </g>
</svg>`;
}
