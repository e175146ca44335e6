import Svg, {Circle} from 'react-native-svg';

interface FilledCircularProgressProps {
  /** From 0 to 1. */
  progress: number;
  size: number;
  color: string;
}

const RING = 2;

/** A ring that fills like a clock. */
export function FilledCircularProgress({progress, size, color}: FilledCircularProgressProps) {
  const centre = {cx: size / 2, cy: size / 2, fill: 'none', stroke: color};
  const radius = size / 2 - RING;
  const turn = Math.PI * radius;
  return (
    <Svg width={size} height={size}>
      {/* A pen as wide as the radius fills the circle, and its dashes are slices. */}
      <Circle
        {...centre}
        r={radius / 2}
        strokeWidth={radius}
        // Tasks of none at all: phones end the app at a share that is no number, or endless.
        strokeDasharray={[turn * Math.min(progress || 0, 1), turn]}
        transform={`rotate(-90 ${size / 2} ${size / 2})`}
      />
      <Circle {...centre} r={(size - RING) / 2} strokeWidth={RING} />
    </Svg>
  );
}
