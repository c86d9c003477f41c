/** How the stage lies in a window. Lengths in CSS pixels where nothing else is said. */
interface Fit {
  readonly width: number;
  readonly height: number;
  /** CSS pixels for each unit of the stage. */
  readonly unit: number;
  /** The visible area in units. */
  readonly stageWidth: number;
  readonly stageHeight: number;
  /** Pixels of the canvas for each CSS pixel. */
  readonly ratio: number;
}

const least = { width: 750, height: 1334 };
const widest = 1000;

/** At least 750 × 1334 units are seen, more on one side where the window is longer, but never more than 1000 across. */
export function fitStage(windowWidth: number, windowHeight: number, deviceRatio: number): Fit {
  const ratio = Math.min(3, Math.max(1, deviceRatio));
  // Whole pixels of the device, or the browser stretches the canvas and blurs everything.
  const whole = (length: number) => Math.max(1, Math.floor(length * ratio + 0.001)) / ratio;
  const height = whole(windowHeight);
  const fitting = Math.min(whole(windowWidth) / least.width, height / least.height);
  // Rounded up: on a tablet a last thin strip of the page would show beside the stage.
  const width = Math.min(whole(windowWidth), Math.ceil(widest * fitting * ratio - 0.001) / ratio);
  const unit = Math.max(fitting, width / widest);
  return {
    width,
    height,
    unit,
    ratio,
    stageWidth: Math.min(widest, Math.max(least.width, width / unit)),
    stageHeight: Math.max(least.height, height / unit),
  };
}
