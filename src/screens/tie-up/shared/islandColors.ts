/**
 * Shared by name; `bus` fills the ticket button.
 */
export const colors = { bus: '#295B61', lagoon: '#25B5B5', shallows: '#DCF1F1', mist: '#ECF5F5', sand: '#F5EBE2' };
