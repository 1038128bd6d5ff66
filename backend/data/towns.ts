export type Scenery = 'desert' | 'forest' | 'lake' | 'coast' | 'mountain' | 'prairie' | 'river';

export interface TownSeed {
  name: string;
  region: string;
  latitude: number;
  longitude: number;
  scenery: Scenery;
  /** The public land nearby and its kind. */
  area: string;
  areaCategory: string;
}

const categories: Record<string, string> = {
  NP: 'national_park',
  NF: 'national_forest',
  SP: 'state_park',
  NS: 'national_seashore',
  NL: 'national_lakeshore',
  NRA: 'national_recreation_area',
  BLM: 'blm',
};

// Town, state, latitude, longitude, scenery, public land, its kind.
const rows = `
Gulf Shores|AL|30.25|-87.70|coast|Gulf|SP
Mentone|AL|34.57|-85.59|forest|DeSoto|SP
Homer|AK|59.65|-151.52|coast|Kachemak Bay|SP
Talkeetna|AK|62.32|-150.11|mountain|Denali|NP
Seward|AK|60.12|-149.44|coast|Kenai Fjords|NP
Page|AZ|36.91|-111.46|desert|Glen Canyon|NRA
Flagstaff|AZ|35.20|-111.65|forest|Coconino|NF
Sedona|AZ|34.87|-111.76|desert|Red Rock|SP
Quartzsite|AZ|33.66|-114.23|desert|La Posa|BLM
Show Low|AZ|34.25|-110.03|lake|Apache-Sitgreaves|NF
Jasper|AR|36.01|-93.19|river|Ozark|NF
Hot Springs|AR|34.50|-93.06|lake|Ouachita|NF
Joshua Tree|CA|34.13|-116.31|desert|Joshua Tree|NP
Big Sur|CA|36.27|-121.81|coast|Pfeiffer Big Sur|SP
Lee Vining|CA|37.96|-119.12|mountain|Inyo|NF
Mendocino|CA|39.31|-123.80|coast|Russian Gulch|SP
Crescent City|CA|41.76|-124.20|forest|Redwood|NP
South Lake Tahoe|CA|38.94|-119.98|lake|Eldorado|NF
Kernville|CA|35.75|-118.43|river|Sequoia|NF
Borrego Springs|CA|33.26|-116.37|desert|Anza-Borrego Desert|SP
Mount Shasta|CA|41.31|-122.31|mountain|Shasta-Trinity|NF
Estes Park|CO|40.38|-105.52|mountain|Rocky Mountain|NP
Salida|CO|38.53|-106.00|river|San Isabel|NF
Ouray|CO|38.02|-107.67|mountain|Uncompahgre|NF
Fruita|CO|39.16|-108.73|desert|McInnis Canyons|BLM
Buena Vista|CO|38.84|-106.13|mountain|Arkansas Headwaters|SP
Grand Lake|CO|40.25|-105.82|lake|Arapaho|NF
Kent|CT|41.72|-73.48|river|Kent Falls|SP
Rehoboth Beach|DE|38.72|-75.08|coast|Delaware Seashore|SP
Islamorada|FL|24.92|-80.63|coast|Long Key|SP
Ocala|FL|29.19|-82.14|forest|Ocala|NF
Apalachicola|FL|29.73|-84.98|coast|St. George Island|SP
Everglades City|FL|25.86|-81.38|river|Everglades|NP
Blue Ridge|GA|34.86|-84.32|mountain|Chattahoochee|NF
Folkston|GA|30.83|-82.01|river|Stephen C. Foster|SP
Hana|HI|20.76|-155.99|coast|Waianapanapa|SP
Stanley|ID|44.22|-114.94|mountain|Sawtooth|NF
Arco|ID|43.64|-113.30|desert|Big Butte|BLM
Sandpoint|ID|48.28|-116.55|lake|Idaho Panhandle|NF
McCall|ID|44.91|-116.10|lake|Ponderosa|SP
Makanda|IL|37.62|-89.21|forest|Shawnee|NF
Oregon|IL|42.01|-89.33|river|Castle Rock|SP
Nashville|IN|39.21|-86.25|forest|Brown County|SP
Chesterton|IN|41.61|-87.06|coast|Indiana Dunes|NP
Decorah|IA|43.30|-91.79|river|Pikes Peak|SP
Okoboji|IA|43.39|-95.14|lake|Gull Point|SP
Council Grove|KS|38.66|-96.49|prairie|El Dorado|SP
Scott City|KS|38.48|-100.91|prairie|Historic Lake Scott|SP
Slade|KY|37.79|-83.70|forest|Daniel Boone|NF
Cave City|KY|37.14|-85.96|forest|Mammoth Cave|NP
St. Francisville|LA|30.78|-91.38|river|Kisatchie|NF
Grand Isle|LA|29.24|-89.99|coast|Grand Isle|SP
Bar Harbor|ME|44.39|-68.20|coast|Acadia|NP
Greenville|ME|45.46|-69.59|lake|Lily Bay|SP
Millinocket|ME|45.66|-68.71|mountain|Baxter|SP
Berlin|MD|38.32|-75.22|coast|Assateague|NS
Oakland|MD|39.41|-79.41|lake|Deep Creek Lake|SP
Wellfleet|MA|41.93|-70.03|coast|Cape Cod|NS
North Adams|MA|42.70|-73.11|mountain|Mount Greylock|SP
Munising|MI|46.41|-86.65|lake|Hiawatha|NF
Empire|MI|44.81|-86.06|coast|Sleeping Bear Dunes|NL
Copper Harbor|MI|47.47|-87.89|forest|Fort Wilkins|SP
Grand Marais|MN|47.75|-90.33|lake|Superior|NF
Ely|MN|47.90|-91.87|lake|Bear Head Lake|SP
Lanesboro|MN|43.72|-91.98|river|Forestville|SP
Ocean Springs|MS|30.41|-88.83|coast|Gulf Islands|NS
Tupelo|MS|34.26|-88.70|forest|Tishomingo|SP
Eminence|MO|37.15|-91.36|river|Current River|SP
Branson|MO|36.64|-93.22|lake|Table Rock|SP
West Glacier|MT|48.50|-113.98|mountain|Glacier|NP
Ennis|MT|45.35|-111.73|river|Beaverhead-Deerlodge|NF
Gardiner|MT|45.03|-110.71|mountain|Custer Gallatin|NF
Polson|MT|47.69|-114.16|lake|Flathead|NF
Valentine|NE|42.87|-100.55|river|Smith Falls|SP
Ogallala|NE|41.13|-101.72|lake|Lake McConaughy|SP
Ely|NV|39.25|-114.89|mountain|Great Basin|NP
Overton|NV|36.54|-114.45|desert|Valley of Fire|SP
Elko|NV|40.83|-115.76|mountain|Humboldt-Toiyabe|NF
Lincoln|NH|44.05|-71.67|mountain|White Mountain|NF
Conway|NH|43.98|-71.12|river|Crawford Notch|SP
Barnegat Light|NJ|39.76|-74.11|coast|Island Beach|SP
Taos|NM|36.41|-105.57|mountain|Carson|NF
Truth or Consequences|NM|33.13|-107.25|lake|Elephant Butte Lake|SP
Alamogordo|NM|32.90|-105.96|desert|Lincoln|NF
Farmington|NM|36.73|-108.21|desert|Angel Peak|BLM
Lake Placid|NY|44.28|-73.98|mountain|Adirondack|SP
Watkins Glen|NY|42.38|-76.87|lake|Finger Lakes|NF
Phoenicia|NY|42.08|-74.31|forest|Catskill|SP
Asheville|NC|35.60|-82.55|mountain|Pisgah|NF
Hatteras|NC|35.22|-75.69|coast|Cape Hatteras|NS
Bryson City|NC|35.43|-83.45|river|Nantahala|NF
Medora|ND|46.91|-103.52|prairie|Theodore Roosevelt|NP
Logan|OH|39.54|-82.41|forest|Hocking Hills|SP
Put-in-Bay|OH|41.65|-82.82|lake|South Bass Island|SP
Talihina|OK|34.75|-95.05|forest|Ouachita|NF
Medicine Park|OK|34.73|-98.50|prairie|Quartz Mountain|SP
Bend|OR|44.06|-121.32|river|Deschutes|NF
Joseph|OR|45.35|-117.23|lake|Wallowa Lake|SP
Florence|OR|43.98|-124.10|coast|Siuslaw|NF
Frenchglen|OR|42.83|-118.92|desert|Steens Mountain|BLM
Government Camp|OR|45.30|-121.76|mountain|Mount Hood|NF
Cannon Beach|OR|45.89|-123.96|coast|Ecola|SP
Wellsboro|PA|41.75|-77.30|forest|Leonard Harrison|SP
Ohiopyle|PA|39.87|-79.49|river|Ohiopyle|SP
Narragansett|RI|41.43|-71.46|coast|Fishermen's Memorial|SP
Edisto Island|SC|32.50|-80.30|coast|Edisto Beach|SP
Walhalla|SC|34.77|-83.06|forest|Sumter|NF
Custer|SD|43.77|-103.60|mountain|Black Hills|NF
Wall|SD|43.99|-102.24|prairie|Badlands|NP
Gatlinburg|TN|35.71|-83.51|mountain|Great Smoky Mountains|NP
Tellico Plains|TN|35.36|-84.30|river|Cherokee|NF
Cookeville|TN|36.16|-85.50|lake|Edgar Evins|SP
Terlingua|TX|29.32|-103.62|desert|Big Bend|NP
Port Aransas|TX|27.83|-97.06|coast|Mustang Island|SP
Fredericksburg|TX|30.28|-98.87|prairie|Enchanted Rock|SP
Canyon|TX|34.98|-101.92|desert|Palo Duro Canyon|SP
Jefferson|TX|32.76|-94.35|lake|Caddo Lake|SP
Moab|UT|38.57|-109.55|desert|Sand Flats|BLM
Springdale|UT|37.19|-113.00|desert|Zion|NP
Torrey|UT|38.30|-111.42|desert|Capitol Reef|NP
Escalante|UT|37.77|-111.60|desert|Hole-in-the-Rock|BLM
Kamas|UT|40.64|-111.28|mountain|Uinta-Wasatch-Cache|NF
Garden City|UT|41.95|-111.39|lake|Bear Lake|SP
Stowe|VT|44.47|-72.69|mountain|Smugglers' Notch|SP
Grand Isle|VT|44.72|-73.30|lake|Grand Isle|SP
Luray|VA|38.67|-78.46|mountain|Shenandoah|NP
Damascus|VA|36.63|-81.78|river|Grayson Highlands|SP
Chincoteague|VA|37.93|-75.38|coast|Kiptopeke|SP
Forks|WA|47.95|-124.39|forest|Olympic|NP
Winthrop|WA|48.48|-120.19|mountain|Okanogan-Wenatchee|NF
Port Townsend|WA|48.12|-122.76|coast|Fort Worden|SP
Chelan|WA|47.84|-120.02|lake|Lake Chelan|SP
Packwood|WA|46.61|-121.67|mountain|Gifford Pinchot|NF
Davis|WV|39.13|-79.47|forest|Monongahela|NF
Fayetteville|WV|38.05|-81.10|river|New River Gorge|NP
Bayfield|WI|46.81|-90.82|lake|Big Bay|SP
Baraboo|WI|43.47|-89.74|lake|Devil's Lake|SP
Eagle River|WI|45.92|-89.24|lake|Chequamegon-Nicolet|NF
Jackson|WY|43.48|-110.76|mountain|Grand Teton|NP
Cody|WY|44.53|-109.06|mountain|Shoshone|NF
Lander|WY|42.83|-108.73|mountain|Sinks Canyon|SP
Pinedale|WY|42.87|-109.86|lake|Bridger-Teton|NF
`;

export const towns: TownSeed[] = rows
  .trim()
  .split('\n')
  .map((row) => {
    const [name, region, latitude, longitude, scenery, area, kind] = row.split('|') as [string, ...string[]];
    return {
      name,
      region: region as string,
      latitude: Number(latitude),
      longitude: Number(longitude),
      scenery: scenery as Scenery,
      area: `${area} ${areaSuffix(kind as string)}`,
      areaCategory: categories[kind as string] as string,
    };
  });

function areaSuffix(kind: string): string {
  const suffixes: Record<string, string> = {
    NP: 'National Park',
    NF: 'National Forest',
    SP: 'State Park',
    NS: 'National Seashore',
    NL: 'National Lakeshore',
    NRA: 'National Recreation Area',
    BLM: 'Public Lands',
  };
  return suffixes[kind] as string;
}
