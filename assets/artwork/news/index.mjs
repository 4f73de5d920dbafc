/*
 * Turns each scene into a complete SVG document paired with its name. The markup in `people` goes
 * into every picture, because the references written by portrait are resolved within the same
 * document.
 */
import art from './art.mjs';
import business from './business.mjs';
import education from './education.mjs';
import entertainment from './entertainment.mjs';
import environment from './environment.mjs';
import health from './health.mjs';
import innovations from './innovations.mjs';
import { HEIGHT, join, WIDTH } from './parts.mjs';
import science from './science.mjs';
import sports from './sports.mjs';
import technology from './technology.mjs';
import travel from './travel.mjs';
import world from './world.mjs';

/**
 * Keys become the first part of the file names, so renaming one renames all its pictures.
 */
const categories = {
  world,
  business,
  technology,
  science,
  health,
  sports,
  entertainment,
  environment,
  education,
  travel,
  innovations,
  art,
};

/** Every news picture by its file name; `people` defines the landing page's figures, which some scenes use. */
export const newsPictures = (people) =>
  Object.entries(categories).flatMap(([category, scenes]) =>
    scenes.map((scene, index) => [
      `${category}-${index + 1}`,
      `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${WIDTH} ${HEIGHT}">${people}${join(scene)}</svg>`,
    ]),
  );
