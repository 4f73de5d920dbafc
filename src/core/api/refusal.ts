/** A request that was turned down. Its message is for the user; without one the usual words stand in. */
export class Refusal extends Error {}
