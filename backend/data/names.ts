import type { Random } from '../random';
import type { Scenery, TownSeed } from './towns';

const words = (text: string) => text.split(', ');

const natural: Record<Scenery, string[]> = {
  desert: words(
    'Juniper, Slickrock, Ocotillo, Coyote, Sagebrush, Painted Rock, Rabbitbrush, Sandstone, Quail, Cottonwood, Roadrunner, Mesquite, Red Ledge, Yucca, Raven, Copper',
  ),
  forest: words(
    'Hemlock, Fern, Owl, Mossy Rock, Black Bear, Trillium, Sassafras, Laurel, Foxglove, Birch, Chestnut, Fiddlehead, Wood Thrush, Salamander, Cedar, Huckleberry',
  ),
  lake: words(
    'Loon, Lily Pad, Heron, Pickerel, Blue Dock, Whitecap, Cattail, Mirror, Osprey, Tamarack, Kingfisher, Birchbark, Sandbar, Walleye, Otter, Lantern',
  ),
  coast: words(
    'Driftwood, Sandpiper, Sea Oats, Lighthouse, Pelican, Salt Marsh, Tidewater, Bayberry, Beach Plum, Foghorn, Gull, Agate, Cormorant, Seagrass, Windward, Shell',
  ),
  mountain: words(
    'Aspen, Marmot, Elkhorn, Granite, Spruce, Larkspur, Timberline, Columbine, Snowberry, Pika, Bighorn, Glacier Lily, Ptarmigan, Whitebark, Avalanche, Sky',
  ),
  prairie: words(
    'Meadowlark, Bluestem, Windmill, Bison, Sunflower, Coneflower, Prairie Dog, Limestone, Cottontail, Pronghorn, Big Sky, Switchgrass, Burr Oak, Plum Thicket, Hawk, Thunderhead',
  ),
  river: words(
    'Sycamore, Riverbend, Gravel Bar, Swallow, Trout, Willow, Ferry, Beaver, Stonefly, Canoe, River Birch, Rapids, Mill, Turtle, Mayfly, Covered Bridge',
  ),
};

const landforms: Record<Scenery, string[]> = {
  desert: words('Wash, Mesa, Draw, Flats, Spring, Arch, Bench, Gulch'),
  forest: words('Hollow, Glen, Ridge, Creek, Grove, Run, Gap, Woods'),
  lake: words('Cove, Point, Bay, Landing, Shore, Narrows, Island, Inlet'),
  coast: words('Beach, Dunes, Point, Harbor, Cove, Sound, Bluff, Spit'),
  mountain: words('Basin, Pass, Meadow, Fork, Peak, Gulch, Lake, Ridge'),
  prairie: words('Flat, Creek, Bluff, Hills, Crossing, Pond, Butte, Bottom'),
  river: words('Bend, Landing, Ford, Bottoms, Eddy, Bridge, Falls, Crossing'),
};

const endings: Record<string, string[]> = {
  public: words('Campground, Campground, Campground, Group Camp, Family Campground, Walk-In Camp'),
  private: words('Camp, Hideaway, Campground & Cabins, Farm Stay, Family Campground, Retreat'),
  rv_park: words('RV Park, RV Resort, RV & Tent Park, Motorcoach Park, RV Ranch'),
  dispersed: words('Dispersed Camping, Road Dispersed, Overlook Dispersed, Trailhead Dispersed'),
  overnight_parking: words('Travel Plaza, Rest Area, Visitor Center Parking, Park & Ride, Truck Stop'),
  water: words('Water Fill, Spring Spigot, Park Water Station'),
  dump: words('Dump Station, RV Dump, Sanitary Station'),
};

/** These are called after the town they serve. */
const services = ['overnight_parking', 'water', 'dump'];

/** An invented name that fits the landscape and the kind of place. */
export function placeName(random: Random, town: TownSeed, kind: string, taken: Set<string>): string {
  const { scenery } = town;
  for (let tries = 0; ; tries += 1) {
    const stem = services.includes(kind)
      ? town.name
      : `${random.pick(natural[scenery])} ${random.pick(landforms[scenery])}`;
    const name = `${stem} ${random.pick(endings[kind] as string[])}`;
    // Names may repeat across the country once the most common ones are used up.
    if (!taken.has(name) || tries > 3) {
      taken.add(name);
      return name;
    }
  }
}
