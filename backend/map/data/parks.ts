/*
 * Holds a hand-kept table of national parks and parses it once, when the module loads, into
 * objects with a name, a state, a width in miles and a centre. The parsing checks nothing, so a
 * slip in a row shows up as a wrong value or as an error on import.
 */
import type { Point } from '../../geo';

// Name, state, size across in miles, centre.
const rows = `
Yellowstone|WY|62|-110.55,44.6
Glacier|MT|46|-113.8,48.7
Grand Teton|WY|26|-110.7,43.8
Yosemite|CA|38|-119.55,37.85
Sequoia|CA|28|-118.55,36.5
Kings Canyon|CA|26|-118.6,36.9
Death Valley|CA|88|-117.0,36.5
Joshua Tree|CA|42|-115.9,33.9
Redwood|CA|12|-124.0,41.4
Lassen Volcanic|CA|14|-121.4,40.5
Channel Islands|CA|14|-119.75,34.0
Pinnacles|CA|7|-121.18,36.48
Mount Rainier|WA|20|-121.75,46.87
North Cascades|WA|36|-121.2,48.75
Olympic|WA|44|-123.5,47.8
Crater Lake|OR|18|-122.13,42.93
Grand Canyon|AZ|58|-112.5,36.2
Petrified Forest|AZ|16|-109.8,35.0
Saguaro|AZ|9|-110.6,32.2
Zion|UT|17|-113.03,37.3
Bryce Canyon|UT|9|-112.18,37.6
Capitol Reef|UT|26|-111.2,38.2
Canyonlands|UT|26|-109.9,38.25
Arches|UT|13|-109.6,38.73
Great Basin|NV|13|-114.25,38.95
Rocky Mountain|CO|24|-105.7,40.36
Mesa Verde|CO|11|-108.46,37.23
Black Canyon|CO|7|-107.72,38.57
Great Sand Dunes|CO|15|-105.55,37.78
Badlands|SD|26|-102.3,43.8
Wind Cave|SD|8|-103.45,43.6
Theodore Roosevelt|ND|12|-103.45,46.95
Voyageurs|MN|24|-92.85,48.48
Isle Royale|MI|20|-88.8,48.05
Carlsbad Caverns|NM|11|-104.5,32.15
White Sands|NM|17|-106.3,32.8
Guadalupe Mountains|TX|13|-104.87,31.92
Big Bend|TX|42|-103.25,29.25
Hot Springs|AR|4|-93.05,34.52
Great Smoky Mountains|TN|40|-83.5,35.62
Mammoth Cave|KY|11|-86.1,37.19
Shenandoah|VA|26|-78.45,38.5
New River Gorge|WV|12|-81.05,37.9
Congaree|SC|8|-80.75,33.78
Everglades|FL|56|-80.9,25.55
Biscayne|FL|10|-80.25,25.45
Cuyahoga Valley|OH|9|-81.55,41.25
Indiana Dunes|IN|6|-87.05,41.65
Acadia|ME|12|-68.25,44.33
Denali|AK|110|-151.0,63.3
Wrangell-St. Elias|AK|130|-142.8,61.6
Glacier Bay|AK|60|-136.9,58.8
Katmai|AK|76|-155.0,58.6
Kenai Fjords|AK|34|-150.1,59.9
Gates of the Arctic|AK|120|-153.3,67.8
Hawaiʻi Volcanoes|HI|20|-155.3,19.35
Haleakalā|HI|9|-156.15,20.72`;

/**
 * The first line break of the text has to go before the split, or the list would begin with an
 * empty row that has no centre to take apart.
 */
export const nationalParks = rows
  .trim()
  .split('\n')
  .map((row) => {
    // The centre keeps its own comma, since bars part the columns: "Zion|UT|17|-113.03,37.3"
    // leaves "-113.03,37.3" as the fourth part.
    const [name, region, across, at] = row.split('|');
    // Longitude comes first in the pair. Number takes one argument and so ignores the index that
    // map hands over; text that is no number becomes NaN without an error. The cast doesn't check
    // that there are two values.
    return { name, region, acrossMiles: Number(across), at: at.split(',').map(Number) as Point };
  });
