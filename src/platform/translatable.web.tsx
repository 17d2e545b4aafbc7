import { Children, Fragment, isValidElement, type PropsWithChildren, type ReactNode } from 'react';

function apart(child: ReactNode): ReactNode {
  if (typeof child === 'string' || typeof child === 'number') return <span>{child}</span>;
  const isFragment = isValidElement<PropsWithChildren>(child) && child.type === Fragment;
  return isFragment ? Children.map(child.props.children, apart) : child;
}

/**
 * For what a text holds. A browser's own translation puts elements in the place of text nodes. Where an element holds
 * nothing but a text, React changes that all the same; one beside others it could neither change nor remove any more, so
 * each of them gets an element of its own.
 */
export const translatable = (children: ReactNode): ReactNode =>
  typeof children === 'object' ? Children.map(children, apart) : children;
