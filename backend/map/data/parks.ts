import type { Point } from '../../geo';

// Name, size across in miles, centre.
const rows = `
Yellowstone|62|-110.55,44.6
Glacier|46|-113.8,48.7
Grand Teton|26|-110.7,43.8
Yosemite|38|-119.55,37.85
Sequoia|28|-118.55,36.5
Kings Canyon|26|-118.6,36.9
Death Valley|88|-117.0,36.5
Joshua Tree|42|-115.9,33.9
Redwood|12|-124.0,41.4
Lassen Volcanic|14|-121.4,40.5
Channel Islands|14|-119.75,34.0
Pinnacles|7|-121.18,36.48
Mount Rainier|20|-121.75,46.87
North Cascades|36|-121.2,48.75
Olympic|44|-123.5,47.8
Crater Lake|18|-122.13,42.93
Grand Canyon|58|-112.5,36.2
Petrified Forest|16|-109.8,35.0
Saguaro|9|-110.6,32.2
Zion|17|-113.03,37.3
Bryce Canyon|9|-112.18,37.6
Capitol Reef|26|-111.2,38.2
Canyonlands|26|-109.9,38.25
Arches|13|-109.6,38.73
Great Basin|13|-114.25,38.95
Rocky Mountain|24|-105.7,40.36
Mesa Verde|11|-108.46,37.23
Black Canyon|7|-107.72,38.57
Great Sand Dunes|15|-105.55,37.78
Badlands|26|-102.3,43.8
Wind Cave|8|-103.45,43.6
Theodore Roosevelt|12|-103.45,46.95
Voyageurs|24|-92.85,48.48
Isle Royale|20|-88.8,48.05
Carlsbad Caverns|11|-104.5,32.15
White Sands|17|-106.3,32.8
Guadalupe Mountains|13|-104.87,31.92
Big Bend|42|-103.25,29.25
Hot Springs|4|-93.05,34.52
Great Smoky Mountains|40|-83.5,35.62
Mammoth Cave|11|-86.1,37.19
Shenandoah|26|-78.45,38.5
New River Gorge|12|-81.05,37.9
Congaree|8|-80.75,33.78
Everglades|56|-80.9,25.55
Biscayne|10|-80.25,25.45
Cuyahoga Valley|9|-81.55,41.25
Indiana Dunes|6|-87.05,41.65
Acadia|12|-68.25,44.33
Denali|110|-151.0,63.3
Wrangell-St. Elias|130|-142.8,61.6
Glacier Bay|60|-136.9,58.8
Katmai|76|-155.0,58.6
Kenai Fjords|34|-150.1,59.9
Gates of the Arctic|120|-153.3,67.8
Hawaiʻi Volcanoes|20|-155.3,19.35
Haleakalā|9|-156.15,20.72`;

export const nationalParks = rows
  .trim()
  .split('\n')
  .map((row) => {
    const [name, across, at] = row.split('|');
    return { name, acrossMiles: Number(across), at: at.split(',').map(Number) as Point };
  });
