import { session } from '../session/Session';
import { type ControllerType, Scope } from './Scope';

const appScope = new Scope();

/** The one living controller of a class. Controllers that need each other ask in their methods, not in constructors. */
export function controllerOf<T>(type: ControllerType<T>): T {
  return (type.lifetime === 'session' ? session.scope : appScope).get(type);
}

/** `controllerOf` for views: after a log-out an observer gets the new session's controller by itself. */
export const useController = controllerOf;
