/** What a backend sends as a text, if it is one: no screen can draw a record in its place. */
export const textOf = <Sent>(text: Sent) => (typeof text === 'string' ? text : undefined);
