import { Animated, Easing } from 'react-native';

import { isBrowser } from '#/platform/device';

import { boundPlace, type Point, type Size, zoomAround, type ZoomPlace } from './zoomPlace';

type ZoomLimits = {
  smallest: number;
  largest: number;
  initial: number;
  /** The least height that is shown above the middle of the content at first, however low the frame is. */
  headroom?: number;
};

const nothing: Size = { width: 0, height: 0 };
const axes = ['x', 'y', 'zoom'] as const;

/** Where the content of a `ZoomView` stands, while fingers move it and after. */
export class ZoomMotion {
  readonly x = new Animated.Value(0);
  readonly y = new Animated.Value(0);
  readonly zoom: Animated.Value;
  private place: ZoomPlace;
  private frame = nothing;
  private content = nothing;
  private isTouched = false;

  constructor(private limits: ZoomLimits) {
    this.zoom = new Animated.Value(limits.initial);
    this.place = { x: 0, y: 0, zoom: limits.initial };
  }

  // What is hidden has no size, and keeps its place.

  resizeFrame = (frame: Size) => {
    if (!frame.width) return;
    this.frame = frame;
    this.adapt(this.place);
  };

  /** It grows around its middle, so that what is looked at stays near. */
  resizeContent = (content: Size) => {
    if (!content.width) return;
    const growth = (content.height - this.content.height) * this.place.zoom;
    this.content = content;
    this.adapt({ ...this.place, y: this.place.y - growth / 2 });
  };

  /** Until somebody has moved it, the content returns to its start. */
  private adapt(place: ZoomPlace) {
    if (!this.frame.width || !this.content.width) return;
    if (this.isTouched) this.settle(place, 0);
    else this.restart();
  }

  /** Shows the middle of the left edge in the initial size. */
  restart = () => {
    const { initial, headroom = 0 } = this.limits;
    const middle = Math.max(this.frame.height / 2, headroom);
    this.isTouched = false;
    this.settle({ x: 0, y: middle - (this.content.height * initial) / 2, zoom: initial }, 0);
  };

  /** Content that still glides stops under the finger. */
  hold = () => {
    for (const axis of axes)
      this[axis].stopAnimation((value) => (this.place = { ...this.place, [axis]: value }));
  };

  moveBy = (x: number, y: number) => {
    this.show({ ...this.place, x: this.place.x + x, y: this.place.y + y });
  };

  scaleBy = (factor: number, around: Point) => {
    this.show(zoomAround(this.place, this.allowed(this.place.zoom * factor), around));
  };

  /** Lets go of content that moves at this speed, in points a second. */
  release = (speedX: number, speedY: number) => {
    const way = 0.25;
    const { x, y, zoom } = this.place;
    this.settle({ x: x + speedX * way, y: y + speedY * way, zoom }, 450);
  };

  /** A step of a button, around the middle of the frame. */
  zoomBy = (step: number) => {
    const { width, height } = this.frame;
    this.isTouched = true;
    const zoom = this.allowed(this.place.zoom + step);
    this.settle(zoomAround(this.place, zoom, { x: width / 2, y: height / 2 }), 160);
  };

  /** Moves up or down to show what stands between these heights of the frame. */
  bringIntoView = (top: number, bottom: number) => {
    const margin = 20;
    const below = bottom + margin - this.frame.height;
    const way = top < margin ? margin - top : Math.min(0, -below);
    if (way) this.settle({ ...this.place, y: this.place.y + way }, 160);
  };

  private allowed = (zoom: number) => Math.min(this.limits.largest, Math.max(this.limits.smallest, zoom));

  private show(place: ZoomPlace) {
    this.isTouched = true;
    this.place = boundPlace(place, this.frame, this.content);
    for (const axis of axes) this[axis].setValue(this.place[axis]);
  }

  /** The first animation moves the values to the native side, which then needs no render to follow a finger. */
  private settle(place: ZoomPlace, duration: number) {
    this.place = boundPlace(place, this.frame, this.content);
    const moves = axes.map((axis) =>
      Animated.timing(this[axis], {
        toValue: this.place[axis],
        duration,
        easing: Easing.out(Easing.cubic),
        useNativeDriver: !isBrowser,
      }),
    );
    Animated.parallel(moves).start();
  }
}
