/** Moves the map with fingers, mouse, wheel and keys. */
import { type Camera, scaleOf } from './camera.ts';
import { between, distance, type Spot } from './land/ground.ts';

const tapReach = 5; // px that a finger may slip and still tap
const doubleTapTime = 300; // ms
const glideTime = 240; // ms by which a thrown map runs on

/** Something on the map that a finger drags in place of the ground. */
export interface Grip {
  readonly move: (x: number, y: number) => void;
  readonly drop: () => void;
}

interface Options {
  /** "cooperative" leaves a single finger and the plain wheel to the page, "none" every gesture. */
  readonly handling: () => google.maps.MapOptions['gestureHandling'];
  readonly gripAt: (target: EventTarget | null) => Grip | undefined;
  /** A tap or click that moved nothing; true when something on the map took it. */
  readonly onTap: (event: MouseEvent, point: Spot) => boolean;
}

export function followGestures(
  element: HTMLElement,
  camera: Camera,
  { handling, gripAt, onTap }: Options,
): void {
  const fingers = new Map<number, Spot>();
  // Lies over the map while it is dragged, or the browser would look for the marker under each movement.
  const shield = document.createElement('div');
  shield.style.cssText = 'position: absolute; inset: 0; will-change: transform; transform: translateX(-100%)';
  element.append(shield);
  let grip: Grip | undefined;
  let start: Spot = [0, 0];
  let hasMoved = false;
  let speed: Spot = [0, 0]; // px per ms
  let lastMove = 0;
  let lastTap = { time: 0, point: start };
  let wheel = 0;

  const pointOf = (event: MouseEvent): Spot => {
    const { left, top } = element.getBoundingClientRect();
    return [event.clientX - left, event.clientY - top];
  };
  /** Two fingers, or the wheel with a key held, are meant for the map. */
  const isForPage = (isDeliberate = true) =>
    handling() === 'none' || (handling() === 'cooperative' && !isDeliberate);
  const drag = (x: number, y: number) => {
    const { center, zoom } = camera.view;
    camera.jump({ center: [center[0] - x / scaleOf(zoom), center[1] - y / scaleOf(zoom)] });
  };
  const zoomBy = (levels: number, point: Spot) =>
    camera.go(camera.zoomed(Math.round(camera.goal.zoom) + levels, point));

  element.addEventListener('pointerdown', (event) => {
    if (event.button !== 0) return;
    if (!fingers.size) {
      grip = gripAt(event.target);
      start = pointOf(event);
      hasMoved = false;
      speed = [0, 0];
      lastMove = event.timeStamp;
      // A touch stops a map that still runs on.
      if (camera.goal.zoom === camera.view.zoom) camera.jump(camera.view);
    }
    fingers.set(event.pointerId, pointOf(event));
  });

  element.addEventListener('pointermove', (event) => {
    const before = fingers.get(event.pointerId);
    if (!before) return;
    const point = pointOf(event);
    if (!hasMoved && fingers.size === 1 && distance(start, point) < tapReach) return;
    if (!hasMoved) {
      element.setPointerCapture(event.pointerId);
      shield.style.transform = '';
    }
    hasMoved = true;
    fingers.set(event.pointerId, point);

    const other = [...fingers].find(([id]) => id !== event.pointerId)?.[1];
    if (other) {
      if (isForPage()) return;
      const [from, to] = [between(before, other), between(point, other)];
      drag(to[0] - from[0], to[1] - from[1]);
      const growth = distance(point, other) / Math.max(1, distance(before, other));
      camera.jump(camera.zoomed(camera.view.zoom + Math.log2(growth), to));
      return;
    }
    const [x, y] = [point[0] - before[0], point[1] - before[1]];
    if (grip) {
      grip.move(x, y);
      return;
    }
    if (isForPage(event.pointerType !== 'touch')) return;
    drag(x, y);
    const elapsed = Math.max(1, event.timeStamp - lastMove);
    const weight = Math.min(1, elapsed / 50);
    speed = between(speed, [x / elapsed, y / elapsed], weight);
    lastMove = event.timeStamp;
  });

  const release = (event: PointerEvent) => {
    if (!fingers.delete(event.pointerId) || !hasMoved) return;
    shield.style.transform = 'translateX(-100%)';
    if (grip) {
      grip.drop();
      return;
    }
    if (fingers.size) {
      speed = [0, 0];
      return;
    }
    const { center, zoom } = camera.view;
    if (zoom % 1) {
      camera.go(camera.zoomed(Math.round(zoom), pointOf(event)));
    } else if (event.timeStamp - lastMove < 60 && Math.hypot(...speed) > 0.1) {
      const run = glideTime / scaleOf(zoom);
      camera.go({ center: [center[0] - speed[0] * run, center[1] - speed[1] * run] }, 'glide');
    }
  };
  element.addEventListener('pointerup', release);
  element.addEventListener('pointercancel', release);
  element.addEventListener(
    'touchmove',
    (event) => {
      // The page would scroll with two fingers, too.
      if (event.touches.length > 1 && !isForPage()) event.preventDefault();
    },
    { passive: false },
  );

  element.addEventListener('click', (event) => {
    // The browser also calls the end of a drag a click. One from the keyboard has no detail.
    if (hasMoved && event.detail) return;
    const point = pointOf(event);
    const isSecond = event.timeStamp - lastTap.time < doubleTapTime && distance(point, lastTap.point) < 30;
    lastTap = { time: isSecond ? 0 : event.timeStamp, point };
    const isTaken = onTap(event, point);
    if (isSecond && !isTaken && !isForPage()) zoomBy(1, point);
  });

  element.addEventListener(
    'wheel',
    (event) => {
      if (isForPage(event.ctrlKey || event.metaKey)) return;
      event.preventDefault();
      // A mouse sends its notches one by one, a touchpad many small steps.
      wheel +=
        Math.abs(event.deltaY) >= 50 ? Math.sign(event.deltaY) : event.deltaY / (event.ctrlKey ? 30 : 150);
      const levels = Math.trunc(wheel);
      wheel -= levels;
      if (levels) zoomBy(-levels, pointOf(event));
    },
    { passive: false },
  );

  element.addEventListener('keydown', ({ key }) => {
    const middle: Spot = [camera.width / 2, camera.height / 2];
    const directions: Record<string, Spot> = {
      ArrowLeft: [-1, 0],
      ArrowRight: [1, 0],
      ArrowUp: [0, -1],
      ArrowDown: [0, 1],
    };
    if (key === '+') zoomBy(1, middle);
    if (key === '-') zoomBy(-1, middle);
    if (directions[key]) {
      const [x, y] = directions[key];
      const step = 100 / scaleOf(camera.goal.zoom);
      camera.go({ center: [camera.goal.center[0] + x * step, camera.goal.center[1] + y * step] });
    }
  });
}
