// Things that the set of small pictures lacks, drawn in its manner and on its grid of 32 by 32.

const shade = (id: string, from: string, to: string) =>
  `<linearGradient id="${id}" x1="0" y1="0" x2=".35" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient>`;

/** A soft pack with its lid up; the next wipe looks out. */
const wetWipes = `<defs>
  ${shade('pack', '#A8E4F7', '#3FA9DC')}${shade('end', '#D5F3FC', '#7CCBEC')}
  ${shade('lid', '#FFFFFF', '#C9DFF2')}${shade('wipe', '#FFFFFF', '#D3E2F0')}${shade('drop', '#8FD9FA', '#1E88D2')}
</defs>
<path fill="url(#lid)" d="M9 13.5 10.2 4.6Q10.5 3 12.2 3h7.600Q21.5 3 21.8 4.600L23 13.500Z"/>
<path fill="#B4CDE4" d="M11 12.5 11.9 5.600Q12 4.8 12.9 4.800h6.200Q20 4.8 20.1 5.600L21 12.500Z"/>
<path fill="url(#end)" d="M1 15.5 2.5 14.6 5 14v14l-2.5-.6L1 26.500l1-1.8-1-1.8 1-1.8-1-1.8 1-1.800ZM31 15.5 29.5 14.6 27 14v14l2.5-.6 1.5-.9-1-1.8 1-1.8-1-1.8 1-1.8-1-1.800Z"/>
<path fill="url(#pack)" d="M4 15.500Q4.2 13 7 12.700q9-.9 18 0 2.8.3 3 2.8.7 5.5 0 11-.2 2.5-3 2.8-9 .9-18 0-2.8-.3-3-2.8-.7-5.5 0-11Z"/>
<ellipse cx="16" cy="15.4" rx="8.4" ry="2.5" fill="url(#lid)"/>
<ellipse cx="16" cy="15.3" rx="6.2" ry="1.5" fill="#5E93B8"/>
<path fill="url(#wipe)" d="M10.8 15.5Q12.2 12.5 11.3 7.3q2.9 1.9 5.2.4 2.5-1.5 5 .9-1.7 3.6-.3 6.9-2.2 1.2-5.2 1.2t-5.2-1.2Z"/>
<path fill="none" stroke="#A9C3DC" stroke-width=".6" stroke-linecap="round" d="M14.3 9.6q.7 2.9-.4 5.8M18.4 8.9q-1.5 3.3-.7 6.7"/>
<path fill="#fff" opacity=".9" d="M16 18.300q4.8 0 4.8 4.300T16 26.900t-4.8-4.3 4.8-4.300Z"/>
<path fill="url(#drop)" d="M16 19.100q2.5 2.9 2.5 4.500a2.5 2.5 0 0 1-5 0q0-1.6 2.5-4.500Z"/>
<path fill="#fff" opacity=".45" d="M6.2 15.300q.4-.9 1.5-1-.9 5.7-.2 11.7-1.2-.4-1.4-1.5-.5-4.7.1-9.200Z"/>`;

/** Low and wide, with ears at its back and a face on its front. */
const potty = `<defs>
  ${shade('back', '#7FE0C8', '#2FAE94')}${shade('seat', '#C2F7E9', '#5FD0B7')}
  ${shade('bowl', '#74DEC5', '#229C84')}${shade('hole', '#14705F', '#2FA58C')}
</defs>
<circle cx="8.4" cy="7.6" r="3.6" fill="url(#back)"/><circle cx="23.6" cy="7.6" r="3.6" fill="url(#back)"/>
<circle cx="8.4" cy="7.6" r="1.9" fill="#F9B4C8"/><circle cx="23.6" cy="7.6" r="1.9" fill="#F9B4C8"/>
<path fill="url(#back)" d="M5.5 16Q5.5 6 16 6t10.5 10Z"/>
<path fill="#1B8873" d="M8 27.500h16l1.3 1.300q.5 1-.9 1H7.600q-1.4 0-.9-1Z"/>
<path fill="url(#bowl)" d="M2.8 16.500h26.400q.6 7-3.8 11-.9.9-2.2.9H8.800q-1.3 0-2.2-.9-4.4-4-3.8-11Z"/>
<ellipse cx="16" cy="16" rx="14.2" ry="4.4" fill="url(#seat)"/>
<ellipse cx="16" cy="15.4" rx="9.4" ry="2.5" fill="url(#hole)"/>
<path fill="url(#seat)" d="M12.8 18.600q.2-3.2 3.2-3.200t3.2 3.200Z"/>
<circle cx="12" cy="22.8" r="1" fill="#14503F"/><circle cx="20" cy="22.8" r="1" fill="#14503F"/>
<path fill="none" stroke="#14503F" stroke-width=".8" stroke-linecap="round" d="M14 24.300q2 1.9 4 0"/>
<circle cx="9.6" cy="24.8" r="1.3" fill="#F9B4C8" opacity=".8"/><circle cx="22.4" cy="24.8" r="1.3" fill="#F9B4C8" opacity=".8"/>
<path fill="#fff" opacity=".4" d="M4.5 20.600q.7 3.1 2.3 4.9-1.3 0-2-1.5-.9-2-.9-3.7.3-.5.6.300Z"/>`;

/**
 * Looked up by picture name in `makeIcon`, before the icon set, so a key that the set has too
 * would replace its picture. Each value is only the inside of an `<svg>`: `makeIcon` adds the
 * outer element, with the width and height of the icon set as its view box, so a drawing must keep
 * to that grid or it is cut off or comes out too small. Gradients are found by id within the one
 * picture, so `back` in one drawing can't clash with another, but every `url(#...)` needs its
 * `shade` in the same drawing.
 */
export const drawings: Record<string, string> = {potty, 'wet-wipes': wetWipes};
