/*
 * Draws two still pictures as SVG text and packs each into a data address, so that a camera view
 * needs no image file. Both scenes start with the same sky and are then painted from back to
 * front.
 */
import type { Facing } from '@/platform/views/PhotoCameraProps';

/**
 * The drawings use a box of 90 by 160, so one unit is 10 pixels. Another ratio here would leave
 * bare edges, as SVG keeps the proportions of the box.
 */
export const viewSize = { width: 900, height: 1600 };

/**
 * `btoa` throws on characters beyond Latin-1, so a drawing must not contain them.
 */
const picture = (drawing: string) =>
  `data:image/svg+xml;base64,${btoa(
    `<svg xmlns="http://www.w3.org/2000/svg" width="${viewSize.width}" height="${viewSize.height}" viewBox="0 0 90 160">${drawing}</svg>`,
  )}`;

/**
 * The lower colour is reached at 60% of the height, at y = 96, and stays the same below. Both
 * scenes can use the id `sky` because each becomes a document of its own.
 */
const sky = (top: string, bottom: string) =>
  `<linearGradient id="sky" x2="0" y2="1"><stop stop-color="${top}"/><stop offset=".6" stop-color="${bottom}"/></linearGradient><path d="M0 0h90v160H0z" fill="url(#sky)"/>`;

/**
 * The horizon is at y = 92: the hills end there and the water begins. Later shapes cover earlier
 * ones, so their order matters.
 */
const harbour = `${sky('#4f8fd0', '#fbe0b5')}
<circle cx="24" cy="56" r="13" fill="#fff6dc" opacity=".35"/><circle cx="24" cy="56" r="7" fill="#fff6dc"/>
<path d="M48 34a6 6 0 0 1 11-3 5 5 0 0 1 9 3 3 3 0 0 1 0 6H48a3 3 0 0 1 0-6z" fill="#fff" opacity=".8"/>
<path d="M0 92V78l14-10 13 12 17-16 18 15 12-7 16 11v9z" fill="#8496bb"/><path d="m38 69.6 6-5.6 7 5.8-4-1-3 3-3-3z" fill="#fff"/>
<path d="M0 92h90v68H0z" fill="#2f78a8"/>
<path d="M16 96h16M19 100h11M13 105h14M22 110h8M8 128h12M34 136h14M14 146h18" stroke="#fde9c4" stroke-width=".7" stroke-linecap="round" opacity=".7"/>
<path d="M48 112c8-12 24-16 42-15v22c-14 2-30 0-42-7z" fill="#3e6b4f"/>
<path d="m64 102 2-32h6l2 32z" fill="#fff"/><path d="m64.5 94 .5-8h8l.5 8zM65.5 78l.3-5h6.4l.3 5z" fill="#d4403a"/>
<path d="M66.5 65h5v5h-5z" fill="#ffe28a"/><path d="m65 65 4-4 4 4zM64.5 69.5h9v1h-9z" fill="#33394a"/>
<path d="M22 120h18l-3 4H25z" fill="#7a3b2e"/><path d="M31 119v-19l-9 19z" fill="#fff"/><path d="M32 119v-16l7 16z" fill="#f4b23e"/>`;

/**
 * The hair is drawn in two parts, one before the face and one after it, so that the fringe falls
 * over the forehead.
 */
const selfie = `${sky('#8cc4ea', '#e6f3e0')}
<g fill="#6ea86a"><circle cx="4" cy="72" r="22"/><circle cx="88" cy="62" r="24"/></g><path d="M0 88h90v72H0z" fill="#8fc27a"/>
<path d="M22 106c-5-30-1-62 23-62s28 32 23 62z" fill="#4b2e22"/>
<path d="M6 160c0-36 10-52 39-54 29 2 39 18 39 54z" fill="#e0574b"/>
<path d="M38 90h14v17c-3 7-11 7-14 0z" fill="#dba483"/><ellipse cx="45" cy="75" rx="16" ry="20" fill="#eebc9a"/>
<path d="M28 74c-2-16 6-24 17-24s19 8 17 24c-3-5-6-9-8-14-6 6-17 9-26 14z" fill="#4b2e22"/>
<g fill="#33231c"><circle cx="38.5" cy="76" r="1.5"/><circle cx="51.5" cy="76" r="1.5"/></g>
<g fill="#e8907c" opacity=".5"><circle cx="35" cy="82" r="3"/><circle cx="55" cy="82" r="3"/></g>
<path d="M39 85h12c-1 6-11 6-12 0z" fill="#fff" stroke="#b8514b" stroke-linejoin="round"/>`;

/** What lies before each of the phone's cameras, as the address of a picture. */
export const cameraViews: Record<Facing, string> = {
  back: picture(harbour),
  front: picture(selfie),
};
