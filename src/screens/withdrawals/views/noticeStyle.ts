/** Of a text with links beside an icon. */
export const noticeStyle = { flex: 1 } as const;
