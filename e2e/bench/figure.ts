export interface Figure {
  name: string;
  value: number;
  budget: number;
  unit: string;
}

/** One line of the table. */
export const describe = ({ name, value, budget, unit }: Figure) => {
  const figure = `${Number(value.toFixed(1))} ${unit}`.padStart(10);
  return `${name.padEnd(45)}${figure}   at most ${`${budget} ${unit}`.padEnd(9)}${value > budget ? 'over' : 'ok'}`;
};
