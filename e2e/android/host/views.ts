/** A native view, as React commits it. Styles are flattened into the props. */
export interface View {
  tag: number;
  type: string;
  props: {
    [name: string]: unknown;
    text?: string;
    fontSize?: number;
    lineHeight?: number;
    numberOfLines?: number;
    accessibilityState?: { disabled?: boolean };
  };
  children: View[];
  /** React's side of the view, to which events go. */
  handle?: unknown;
}

export const textOf = (view: View): string => view.props.text ?? view.children.map(textOf).join('');

/** These views and their descendants in drawing order, without the subtrees that `children` leaves out. */
export const flatten = (views: View[], children = (view: View) => view.children): View[] =>
  views.flatMap((view) => [view, ...flatten(children(view), children)]);
