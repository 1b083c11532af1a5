const twoDigits = (count: number) => String(Math.floor(count)).padStart(2, '0');

/** 125 seconds as "02 m : 05 s". Hours count as minutes. */
export function formatEstimatedWaitTime(seconds: number): string {
  const left = Math.max(0, seconds);
  return `${twoDigits(left / 60)} m : ${twoDigits(left % 60)} s`;
}
