// All six cities side by side on the horizon, for the login screen.
import { drawing, grove, haze, palmTop, place } from "../maps/src/toy.mjs";
import { liberty, needleTower, crownTower } from "../scenery/src/cities/new_york.mjs";
import { operaHouse } from "../scenery/src/cities/sydney.mjs";
import { pagoda, redTower } from "../scenery/src/cities/tokyo.mjs";
import { eiffel } from "../scenery/src/cities/paris.mjs";
import { capitol, pencil } from "../scenery/src/cities/dc.mjs";
import { pyramid } from "../scenery/src/cities/egypt.mjs";
/**
 * Common ground line for buildings and trees, so scaling one does not need a new height.
 */
const Y = 556;
/**
 * Only the buildings pass through haze(), which sets them back. The trees are joined on
 * afterwards, so they keep their full colours and are painted in front. An entry gives x, ground
 * line, drawing and scale.
 */
const body = haze(place([[70, Y, needleTower(), 0.8], [262, Y, crownTower(), 0.7], [166, Y, liberty(), 1.06], [384, Y, operaHouse(), 0.44], [560, Y, pagoda(4), 0.9], [660, Y, redTower(), 0.62], [800, Y, pyramid(), 0.6], [1180, Y, eiffel(), 0.92], [986, Y, capitol(), 0.6], [1102, Y, pencil(), 0.62]]), "#FFEBD2", 0.16) +
  place([[20, Y, grove("#8FCB7A", 3, 5, 46), 1], [286, Y, grove("#8FCB7A", 5, 4, 30), 0.9], [494, Y, palmTop(60), 1], [742, Y, grove("#FFA3C4", 3, 4, 30), 0.9], [900, Y, palmTop(64), 1], [1270, Y, grove("#8FCB7A", 8, 5, 46), 1], [1330, Y, grove("#FFB0CB", 5, 4, 30), 1]]);
/**
 * The box matches the 1334 by 750 of the other screens.
 */
export default { "login-coast": drawing(body, [0, 0, 1334, 750]) };
