import { Router } from 'express';
import { theme } from '@/ui/theme';

const LINE = `stroke="${theme.dark1}" stroke-width="2" stroke-linecap="round" stroke-linejoin="round"`;

const card = (fill: string) => `<rect width="110" height="70" rx="6" fill="${fill}"/>
<rect x="76" y="20" width="24" height="32" rx="2" fill="${theme.white}"/>
<circle cx="88" cy="32" r="5" fill="none"/><path d="M79 52c0-13 18-13 18 0M34 10h42M10 26h50M10 36h40M10 46h54M10 56h32" fill="none"/>`;

const ID_CARD = card(theme.circleContainer1);

/** In a box of 150 by 240. */
const SELFIE = `<path d="M8 242v-52c0-28 18-46 52-48h30c34 2 52 20 52 48v52z" fill="${theme.greenProgressBar}"/>
<path d="M60 126v16c6 14 24 14 30 0v-16z" fill="${theme.softOrange}"/>
<ellipse cx="75" cy="88" rx="38" ry="46" fill="${theme.softOrange}"/>
<path d="M37 84c-4-62 80-62 76 0c-12-6-20-14-24-24c-12 14-32 22-52 24z" fill="${theme.dark1}"/>
<path d="M61 92v5M89 92v5M63 112c6 8 18 8 24 0" fill="none"/>
<g transform="translate(31 168) scale(.8)">${ID_CARD}</g>
<rect x="19" y="186" width="18" height="30" rx="9" fill="${theme.softOrange}"/>`;

const FAMILY_CARD = `<rect width="110" height="70" rx="2" fill="${theme.white}"/>
<path d="M36 10h38M8 20h94v40H8zM8 30h94M8 40h94M8 50h94M22 20v40M62 20v40" fill="none" stroke-width="1.5"/>`;

const onTable = (document: string) => ({
  height: 108,
  shapes: `<g transform="translate(20 19)">${document}</g>`,
});

const SUBJECTS = {
  identity: onTable(ID_CARD),
  selfie: { height: 240, shapes: SELFIE },
  tax: onTable(card(theme.inCompleteDisabled)),
  family: onTable(FAMILY_CARD),
};
export type GuideSubject = keyof typeof SUBJECTS;
type GuideForm = 'icon' | 'good' | 'bad';

/** The path of a document's icon, or of an example of its photo. */
export const photoGuidePath = (subject: GuideSubject, form: GuideForm) =>
  `/files/photo-guides/${subject}/${form}.svg`;

const draw = (subject: GuideSubject, form: string) => {
  const { height, shapes } = SUBJECTS[subject];
  const svg = (viewBox: string, content: string) =>
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="${viewBox}" fill="none">${content}</svg>`;
  if (form === 'icon')
    return svg(
      subject === 'selfie' ? '-28 32 206 206' : '17 -4 116 116',
      `<g ${LINE.replace('"2"', '"3.5"')}>${shapes}</g>`,
    );
  const isGood = form === 'good';
  const spoiled = `filter="url(#blur)" transform="translate(34 -4) rotate(12)"`;
  return svg(
    `0 0 150 ${height}`,
    `<filter id="blur"><feGaussianBlur stdDeviation="1.8"/></filter>
<clipPath id="frame"><rect width="150" height="${height}" rx="8"/></clipPath>
<g clip-path="url(#frame)"><rect width="150" height="${height}" fill="${isGood ? theme.transparentGreen : theme.lossBg}"/>
<g ${LINE} ${isGood ? '' : spoiled}>${shapes}</g></g>
<circle cx="16" cy="16" r="11" fill="${isGood ? theme.mainColor : theme.red1}"/>
<path d="${isGood ? 'M11 16l4 4l6-8' : 'M12 12l8 8M20 12l-8 8'}" stroke="${theme.white}" stroke-width="2.5" stroke-linecap="round"/>`,
  );
};

export const photoGuides = Router().get('/files/photo-guides/:subject/:form.svg', ({ params }, res, next) => {
  if (!Object.hasOwn(SUBJECTS, params.subject)) return next();
  res
    .type('svg')
    .set('Cache-Control', 'max-age=86400')
    .send(draw(params.subject as GuideSubject, params.form));
});
