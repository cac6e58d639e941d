/** The stores that have an emblem: its ink, and a line drawing on a grid of 24. */
export const MARKS: Record<string, [ink: string, line: string]> = {
  'fern-thread': ['#1f4d3a', 'M12 22V4M12 8 9 5M12 8l3-3M12 13 7 9M12 13l5-4M12 18l-7-5M12 18l7-5'],
  'sunday-linen': [
    '#c2621b',
    'M7 14a5 5 0 0 1 10 0M3 14h18M5 18h14M9 21.5h6M12 3v2.5M4.5 6.5l1.7 1.7M19.5 6.5l-1.7 1.7',
  ],
  'stride-yard': ['#16181d', 'M3 6l6 6-6 6M9.5 6l6 6-6 6M16 6l6 6-6 6'],
  'copper-kettle-co': [
    '#a9532a',
    'M5 20h13l-1.5-9h-10zM7.5 11a4 6 0 0 1 8 0M17.3 15 21 11M10 11V9.5h3V11',
  ],
  'little-acorns': [
    '#6b4016',
    'M5 11a7 5.5 0 0 1 14 0zM7 11c0 6 2.5 9 5 10.5 2.5-1.5 5-4.5 5-10.5M12 5.5 13.5 2.5',
  ],
  'pixel-pantry': ['#3b2fd6', 'M4 4h6v6H4zM14 4h6v6h-6zM4 14h6v6H4zM15.5 15.5h3v3h-3z'],
  'glow-counter': [
    '#b3204d',
    'M11 4c1 6 2.5 7.5 8 9-5.5 1.5-7 3-8 9-1-6-2.5-7.5-8-9 5.5-1.5 7-3 8-9zM19 3v4M17 5h4',
  ],
  'harbour-tailors': [
    '#14304f',
    'M12 7a2 2 0 1 0 0-4 2 2 0 0 0 0 4v14M8 10.5h8M4 14c0 4 4 7 8 7s8-3 8-7',
  ],
  'trail-tarn': ['#2e6f73', 'M2 16 9 5l4 6.5L15.5 8 22 16zM6 20c2-1.5 4 1.5 6 0s4 1.5 6 0'],
  'velvet-row': ['#5a1238', 'M5 9h14l1.5 12h-17zM8.5 12V7a3.5 3.5 0 0 1 7 0v5'],
  'the-paper-boat': ['#1b5e9e', 'M2 12l10 3 10-3-4 8H6zM7 13.5 12 4l5 9.5M12 4v11'],
  'volt-corner': ['#16181d', 'M13.5 2 5 13.5h6L10 22l9-12h-6.5z'],
  'marlow-sofas': ['#4b3a2a', 'M5 11V6h14v5M2.5 11H6.5v3h11v-3h4v7h-19zM5 18v2M19 18v2'],
  'bright-bare': [
    '#e0562f',
    'M12 3c4 5 6.5 8.5 6.5 11.5a6.5 6.5 0 0 1-13 0C5.5 11.5 8 8 12 3zM9 15a3 3 0 0 0 3 3',
  ],
  'oak-street-barbers': [
    '#2b2b2b',
    'M6 9a3 3 0 1 0 0-6 3 3 0 0 0 0 6zM6 21a3 3 0 1 0 0-6 3 3 0 0 0 0 6zM8.3 8 21 19M8.3 16 21 5',
  ],
  'petal-nail-studio': [
    '#7431b0',
    'M12 20C7 15 8 8 12 4c4 4 5 11 0 16zM12 20C6 20 3 16 2.5 11c2.5 0 4.5.8 6 2M12 20c6 0 9-4 9.5-9-2.5 0-4.5.8-6 2',
  ],
  'northside-grocer': [
    '#3f9142',
    'M3 10h18l-2.5 10h-13zM7.5 10 11 4M16.5 10 13 4M9.5 13.5v3M14.5 13.5v3',
  ],
  'blue-door-books': ['#1d56c4', 'M6 21V9a6 6 0 0 1 12 0v12M3.5 21h17M14.5 13v1.5'],
  'loop-cycles': [
    '#e23d28',
    'M5.5 19a3.5 3.5 0 1 0 0-7 3.5 3.5 0 0 0 0 7zM18.5 19a3.5 3.5 0 1 0 0-7 3.5 3.5 0 0 0 0 7zM5.5 15.5 9 9h7l-4 6.5L8 6.5M18.5 15.5 15 5.5h2.5',
  ],
  'saffron-table': [
    '#4a1d05',
    'M3 12h18a9 8.5 0 0 1-18 0zM8 8.5C6.5 7 9.5 5.5 8 4M12 8.5c-1.5-1.5 1.5-3 0-4.5M16 8.5c-1.5-1.5 1.5-3 0-4.5',
  ],
  'ivory-lane': ['#2b2622', 'M9 2.5v4l1 4L5 21h14l-5-10.5 1-4v-4M9 6.5l3 1.5 3-1.5M10 10.5h4'],
  'hollow-pine': ['#33402b', 'M12 2.5 7 10h2.5L5 18h14l-4.5-8H17zM12 18v4'],
  'quiet-room-audio': ['#20242f', 'M4 11v2M8 8v8M12 4v16M16 7v10M20 10.5v3'],
  'tidewater-swim': [
    '#0c8c9d',
    'M3 7c3-3 6 3 9 0s6 3 9 0M3 12c3-3 6 3 9 0s6 3 9 0M3 17c3-3 6 3 9 0s6 3 9 0',
  ],
};
