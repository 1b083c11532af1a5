/*
 * Draws one square tile as an SVG pattern and repeats it over the whole map. The shift comes from
 * projecting a fixed point of the world into the region, so the drawing depends on where the map
 * looks.
 */
import { project } from './mapProjection';
import type { Region } from './PlaceMap';

/**
 * In pixels. The paths below are drawn for 480 and meet at opposite edges, as the river does at
 * height 250, so another size needs new paths.
 */
const tile = 480;

/** Land, water and streets of no real place, which move along when the browser's map moves. */
export function MapGround({ region, duration }: { region: Region; duration: number }) {
  // Only the remainder counts, as the pattern repeats: an x of -1000 shifts it by -40. That stays
  // under one tile either way, which the extra tile on each side covers.
  const { x, y } = project({ latitude: 0, longitude: 0 }, region);
  return (
    <svg
      aria-hidden
      style={{
        position: 'absolute',
        inset: -tile,
        width: `calc(100% + ${2 * tile}px)`,
        height: `calc(100% + ${2 * tile}px)`,
        transform: `translate(${x % tile}px, ${y % tile}px)`,
        transition: `transform ${duration}ms ease-in-out`,
      }}
    >
      <pattern id="ground" width={tile} height={tile} patternUnits="userSpaceOnUse">
        <rect width={tile} height={tile} fill="#eef1ec" />
        <path d="M30 40h110v90H30zM330 350h120v80H330z" fill="#d3e6cb" />
        <g fill="none" stroke="#fff">
          <path
            strokeWidth={5}
            d="M0 20h480M0 150h480M0 330h480M0 450h480M20 0v480M160 0v480M310 0v480M420 0v480"
          />
          <path strokeWidth={2.5} d="M0 85h480M0 390h480M90 0v480M235 0v480M365 0v480" />
          <path
            strokeWidth={11}
            d="M0 480 480 0M-20 20 20-20M460 500 500 460M200 0c0 120 60 120 60 240s-60 120-60 240"
          />
        </g>
        <path
          fill="none"
          stroke="#b9d9ec"
          strokeWidth={34}
          d="M0 250c90 0 110-55 210-55s170 55 270 55"
        />
      </pattern>
      <rect width="100%" height="100%" fill="url(#ground)" />
    </svg>
  );
}
