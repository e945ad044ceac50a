import type { GalleryFamily } from './GalleryFamily';
import { family as buttons } from './buttons.gallery';
import { family as cards } from './cards.gallery';
import { family as charts } from './charts.gallery';
import { family as choices } from './choices.gallery';
import { family as controls } from './controls.gallery';
import { family as dates } from './dates.gallery';
import { family as forms } from './forms.gallery';
import { IconsGallery } from './icons.gallery';
import { family as links } from './links.gallery';
import { family as logos } from './logos.gallery';
import { family as messages } from './messages.gallery';
import { PictogramsGallery } from './pictograms.gallery';
import { family as progress } from './progress.gallery';
import { family as rows } from './rows.gallery';
import { family as screenParts } from './screen-parts.gallery';
import { family as screenSkeletons } from './screen-skeletons.gallery';
import { family as screenTitle } from './screen-title.gallery';
import { family as skeletons } from './skeletons.gallery';
import { family as spinners } from './spinners.gallery';
import { family as surfaces } from './surfaces.gallery';
import { family as text } from './text.gallery';

/** All groups of components in the gallery. Add new groups here. */
export const families: readonly GalleryFamily[] = [
  buttons,
  text,
  links,
  spinners,
  surfaces,
  rows,
  cards,
  logos,
  controls,
  forms,
  choices,
  dates,
  screenTitle,
  messages,
  screenParts,
  progress,
  charts,
  skeletons,
  screenSkeletons,
  { title: 'Icons', variants: { 'icons and logo marks': <IconsGallery /> } },
  { title: 'Pictograms', variants: { pictograms: <PictogramsGallery /> } },
];
