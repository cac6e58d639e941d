export interface SweepProps {
  colors: readonly [string, string, string];
}
