/*
 * Finds the quickest way between two places over the road network. Each place is tied to the
 * nearest road point by a track, and a shortest-path search from junction to junction links the
 * two points. The search yields a chain of steps, whose lines are joined with the tracks and
 * measured for the miles and minutes. Highways are avoided by making them dearer in the search,
 * without changing the time that is reported.
 */
import { lengthOf, milesBetween, type Point } from '../geo';
import { wander } from '../map/outlines';
import { cellOf, getRoadNetwork, type Road, type RoadNetwork } from './roadNetwork';

export interface Route {
  line: Point[];
  miles: number;
  minutes: number;
}

/** Miles an hour. */
const speeds: Record<string, number> = { interstate: 67, primary: 54, secondary: 46 };
const TRACK_SPEED = 28;
/**
 * Multiplies the hours on interstates: 67 miles then cost 4 hours instead of 1, so a secondary
 * road wins if it is shorter than 184 miles. An interstate remains possible when nothing else
 * leads there.
 */
const DETOUR_TO_AVOID_HIGHWAYS = 4;
/** How many cells around a place are searched for a road: about 130 miles. */
const MAX_REACH = 8;

interface Access {
  road: Road;
  index: number;
  miles: number;
}

/** The point of a road where a place is left or reached. */
function findAccess({ cells }: RoadNetwork, place: Point): Access | undefined {
  const [column, row] = cellOf(place);
  let best: Access | undefined;
  for (let reach = 0; reach <= MAX_REACH; reach += 1) {
    // Holds the best of the earlier rings only. After a first find in ring 2, ring 3 is still
    // searched before the answer is given.
    const found = best;
    for (let x = column - reach; x <= column + reach; x += 1) {
      for (let y = row - reach; y <= row + reach; y += 1) {
        // Cells inside the ring were searched with a smaller reach, so only its edge is new.
        if (Math.max(Math.abs(x - column), Math.abs(y - row)) !== reach) continue;
        for (const { road, index } of cells.get(`${x},${y}`) ?? []) {
          const miles = milesBetween(place, road.line[index] as Point);
          if (!best || miles < best.miles) best = { road, index, miles };
        }
      }
    }
    // A nearer point may still lie in the next ring, but not beyond it.
    if (found) return best;
  }
  // Reached when the last ring brought the first find, or when there is no road at all within
  // reach.
  return best;
}

/** The part of a road between two of its points, in the direction of travel. */
const cut = (line: Point[], from: number, to: number): Point[] =>
  from <= to ? line.slice(from, to + 1) : line.slice(to, from + 1).reverse();

interface Step {
  at: string;
  /**
   * Total from the start up to the end of this step, not the time of the step alone.
   */
  hours: number;
  line: Point[];
  kind: string;
  previous?: Step;
}

/** Steps by their time, the shortest first. */
class Queue {
  /**
   * A binary heap in an array: the children of index i are at 2i + 1 and 2i + 2, and no step takes
   * longer than its children. The quickest is therefore at index 0.
   */
  private steps: Step[] = [];

  push(step: Step) {
    // Slower steps move down to make room, and the new one is written once at the end. From index
    // 5 the first comparison is with index 2.
    let index = this.steps.length;
    while (index > 0) {
      const above = (index - 1) >> 1;
      if ((this.steps[above] as Step).hours <= step.hours) break;
      this.steps[index] = this.steps[above] as Step;
      index = above;
    }
    this.steps[index] = step;
  }

  pop(): Step | undefined {
    const first = this.steps[0];
    // The last step leaves the end of the array and is then sunk from the top, which keeps the
    // array free of gaps. With one step left, first and last are the same and nothing needs
    // sinking.
    const last = this.steps.pop();
    if (!last || this.steps.length === 0) return first;
    let index = 0;
    for (;;) {
      let below = 2 * index + 1;
      if (below >= this.steps.length) break;
      const [left, right] = [this.steps[below] as Step, this.steps[below + 1]];
      // The quicker child has to move up, or it would end below a slower one.
      if (right && right.hours < left.hours) below += 1;
      if ((this.steps[below] as Step).hours >= last.hours) break;
      this.steps[index] = this.steps[below] as Step;
      index = below;
    }
    this.steps[index] = last;
    return first;
  }
}

/**
 * Junctions are named by their coordinates, so this name cannot clash with one.
 */
const GOAL = 'goal';

function findSteps(network: RoadNetwork, from: Access, to: Access, avoidHighways: boolean): Step[] {
  const hoursOn = (kind: string, miles: number) =>
    (miles / (speeds[kind] ?? TRACK_SPEED)) *
    (avoidHighways && kind === 'interstate' ? DETOUR_TO_AVOID_HIGHWAYS : 1);
  const queue = new Queue();
  const go = (previous: Step | undefined, at: string, road: Road, line: Point[], miles: number) =>
    queue.push({
      at,
      hours: (previous?.hours ?? 0) + hoursOn(road.kind, miles),
      line,
      kind: road.kind,
      ...(previous && { previous }),
    });
  const goAlong = (previous: Step | undefined, at: string, road: Road, [start, end]: [number, number]) => {
    const line = cut(road.line, start, end);
    go(previous, at, road, line, lengthOf(line));
  };

  const lastOf = ({ line }: Road) => line.length - 1;
  // The start lies somewhere along a road, so the search sets out towards both of its ends.
  goAlong(undefined, from.road.ends[0], from.road, [from.index, 0]);
  goAlong(undefined, from.road.ends[1], from.road, [from.index, lastOf(from.road)]);
  // On a shared road no junction has to be passed. This is still only a candidate, as the way
  // round by other roads may be quicker.
  if (from.road === to.road) goAlong(undefined, GOAL, from.road, [from.index, to.index]);

  const reached = new Set<string>();
  for (let step = queue.pop(); step; step = queue.pop()) {
    // The goal counts when it leaves the queue and not when it enters, because only then can no
    // quicker way be waiting.
    if (step.at === GOAL) {
      const steps: Step[] = [];
      for (let back: Step | undefined = step; back; back = back.previous) steps.unshift(back);
      return steps;
    }
    // A junction may be queued once for each road that leads to it. The first to come out is the
    // quickest, so later ones are dropped.
    if (reached.has(step.at)) continue;
    reached.add(step.at);
    for (const road of network.junctions.get(step.at) ?? []) {
      const isForward = road.ends[0] === step.at;
      const start = isForward ? 0 : lastOf(road);
      // The goal may lie in the middle of a road, so it gets a step of its own with just the part
      // up to it. The whole road is still followed below, for ways that pass the goal by.
      if (road === to.road) goAlong(step, GOAL, road, [start, to.index]);
      // The copy matters: the network is built once and shared, and reversing in place would turn
      // the road around for later searches.
      const line = isForward ? road.line : [...road.line].reverse();
      go(step, road.ends[isForward ? 1 : 0], road, line, road.miles);
    }
  }
  return [];
}

/**
 * Runs from the road to the place, which is why the track at the start has to be reversed.
 */
const buildTrack = ({ road, index }: Access, place: Point) =>
  wander([road.line[index] as Point, place], 0.2, 0.02);

/** The quickest way by road; none to an island or far from every road. */
export function findRoute(from: Point, to: Point, { avoidHighways = false } = {}): Route | undefined {
  const network = getRoadNetwork();
  const [start, end] = [findAccess(network, from), findAccess(network, to)];
  if (!start || !end) return undefined;
  // In and out it is the same track.
  const tracks = [buildTrack(start, from).reverse(), buildTrack(end, to)] as const;
  const steps = findSteps(network, start, end, avoidHighways);
  const trackMiles = lengthOf(tracks[0]) + lengthOf(tracks[1]);
  const roadMiles = steps.map(({ line, kind }) => ({ miles: lengthOf(line), kind }));
  // Worked out anew from the plain speeds, since the hours of the steps may contain the extra cost
  // of interstates.
  const hours = roadMiles.reduce(
    (sum, { miles, kind }) => sum + miles / (speeds[kind] ?? TRACK_SPEED),
    trackMiles / TRACK_SPEED,
  );
  // Even two places at the same spot are at least one minute apart.
  return {
    line: [...tracks[0], ...steps.flatMap(({ line }) => line), ...tracks[1]],
    miles: roadMiles.reduce((sum, { miles }) => sum + miles, trackMiles),
    minutes: Math.max(1, Math.round(hours * 60)),
  };
}
