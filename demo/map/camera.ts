/** What part of the ground a map shows, and how it gets there. */
import { type Box, type Spot, worldSize } from './land/ground.ts';

export interface View {
  readonly center: Spot;
  readonly zoom: number;
}

export const scaleOf = (zoom: number) => (256 * 2 ** zoom) / worldSize; // px per m

const smallestZoom = 3;
const largestZoom = 20;

/** How quickly the map comes to rest: the time in which it covers two thirds of the way. */
const pace = { zoom: 80, glide: 240 }; // ms

const prefersRest = matchMedia('(prefers-reduced-motion: reduce)');

export class Camera {
  /** What is on screen. */
  view: View;
  /** What it is on its way to. */
  goal: View;
  width = 0; // px
  height = 0; // px
  private pace = pace.zoom;
  private last = 0;
  private frame = 0;
  private readonly draw: (isAtRest: boolean) => void;

  constructor(view: View, draw: (isAtRest: boolean) => void) {
    this.view = this.goal = view;
    this.draw = draw;
  }

  /** Moves there softly: "zoom" is brisk, "glide" runs out slowly. */
  go(goal: Partial<View>, kind: keyof typeof pace = 'zoom'): void {
    if (prefersRest.matches && kind === 'glide') return;
    this.goal = within({ ...this.goal, ...goal });
    this.pace = prefersRest.matches ? 0 : pace[kind];
    this.wake();
  }

  /** Is there at once, as when a finger moves the ground. */
  jump(view: Partial<View>): void {
    this.view = this.goal = within({ ...this.goal, ...view });
    this.wake();
  }

  /** The view with another zoom in which a point of the screen keeps its ground. */
  zoomed(zoom: number, [x, y]: Spot): View {
    const view = within({ ...this.goal, zoom });
    const [before, after] = [scaleOf(this.goal.zoom), scaleOf(view.zoom)];
    const move = (at: number, size: number) => (at - size / 2) * (1 / before - 1 / after);
    return {
      zoom: view.zoom,
      center: [this.goal.center[0] + move(x, this.width), this.goal.center[1] + move(y, this.height)],
    };
  }

  resize(width: number, height: number): void {
    this.width = width;
    this.height = height;
    this.wake();
  }

  /** Draws with the next frame. */
  wake(): void {
    this.frame ||= requestAnimationFrame((now) => this.step(now));
  }

  boxOf({ center: [x, y], zoom }: View): Box {
    const [east, south] = [this.width / 2 / scaleOf(zoom), this.height / 2 / scaleOf(zoom)];
    return [x - east, y - south, x + east, y + south];
  }

  toScreen([x, y]: Spot): Spot {
    const scale = scaleOf(this.view.zoom);
    const { center } = this.view;
    return [(x - center[0]) * scale + this.width / 2, (y - center[1]) * scale + this.height / 2];
  }

  toGround([x, y]: Spot): Spot {
    const scale = scaleOf(this.view.zoom);
    const { center } = this.view;
    return [center[0] + (x - this.width / 2) / scale, center[1] + (y - this.height / 2) / scale];
  }

  private step(now: number): void {
    this.frame = 0;
    if (this.view !== this.goal) {
      const elapsed = Math.min(50, now - this.last || 16);
      this.view = this.approach(this.pace ? 1 - Math.exp(-elapsed / this.pace) : 1);
    }
    const isAtRest = this.view === this.goal;
    this.last = isAtRest ? 0 : now;
    if (!isAtRest) this.wake();
    this.draw(isAtRest);
  }

  /** A share of the way to the goal. While the zoom changes, the point that both views have in common stays. */
  private approach(share: number): View {
    const { view, goal } = this;
    const zoom = view.zoom + (goal.zoom - view.zoom) * share;
    const [from, now, to] = [view.zoom, zoom, goal.zoom].map((level) => 1 / scaleOf(level));
    const way = Math.abs(goal.zoom - view.zoom) > 0.01 ? (from - now) / (from - to) : share;
    const [x, y] = [0, 1].map((axis) => view.center[axis] + (goal.center[axis] - view.center[axis]) * way);
    const rest = Math.hypot(goal.center[0] - x, goal.center[1] - y) * scaleOf(zoom);
    return rest < 0.7 && Math.abs(goal.zoom - zoom) < 0.003 ? goal : { center: [x, y], zoom };
  }
}

function within({ center: [x, y], zoom }: View): View {
  return {
    center: [Math.min(worldSize, Math.max(0, x)), Math.min(worldSize, Math.max(0, y))],
    zoom: Math.min(largestZoom, Math.max(smallestZoom, zoom)),
  };
}
