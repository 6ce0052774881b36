/** A place on the map, whose width and height are 1. */
export interface Spot {
  readonly x: number;
  readonly y: number;
}

export interface Member extends Spot {
  readonly isFree: boolean;
}

export interface Group<M extends Member> extends Spot {
  /** The first stands for all: a free one, if there is any. */
  readonly members: M[];
}

/** The map service's own projection. */
export function toSpot(latitude: number, longitude: number): Spot {
  const sine = Math.sin((latitude * Math.PI) / 180);
  return { x: longitude / 360 + 0.5, y: 0.5 - Math.log((1 + sine) / (1 - sine)) / (4 * Math.PI) };
}

/** Each member joins the first group in reach, or begins one. */
export function findGroups<M extends Member>(members: Iterable<M>, reach: number): readonly Group<M>[] {
  const groups: Group<M>[] = [];
  // A group in reach can only lie in the squares around the member's own.
  const columns = Math.ceil(1 / reach);
  const squares = new Map<number, Group<M>[]>();
  for (const member of members) {
    const { x, y } = member;
    const square = Math.floor(y / reach) * columns + Math.floor(x / reach);
    let near: Group<M> | undefined;
    for (let row = -columns; row <= columns && !near; row += columns) {
      for (let at = square + row - 1; at <= square + row + 1 && !near; at++)
        near = squares.get(at)?.find((group) => Math.hypot(group.x - x, group.y - y) < reach);
    }
    if (near) {
      if (member.isFree && !near.members[0].isFree) near.members.unshift(member);
      else near.members.push(member);
      continue;
    }
    const group = { x, y, members: [member] };
    groups.push(group);
    if (squares.has(square)) squares.get(square)!.push(group);
    else squares.set(square, [group]);
  }
  return groups;
}
