import { sameValue } from '../records/json';

/** The outcome of whatever can fail: a `Left` with the failure or a `Right` with the value. */
export type Either<L, R> = Left<L, R> | Right<L, R>;

class Left<L, R> {
  constructor(readonly value: L) {}

  isRight(): this is Right<L, R> {
    return false;
  }

  fold<T>(onLeft: (value: L) => T, _onRight: (value: R) => T): T {
    return onLeft(this.value);
  }

  map<T>(_change: (value: R) => T): Either<L, T> {
    return new Left(this.value);
  }

  flatMap<T>(_change: (value: R) => Either<L, T>): Either<L, T> {
    return new Left(this.value);
  }

  getOrElse(fallback: () => R): R {
    return fallback();
  }

  ifRight(_action: (value: R) => void) {}

  equals(other: unknown): boolean {
    return other instanceof Left && sameValue(this.value, other.value);
  }

  toString() {
    return `Left(${this.value})`;
  }
}

class Right<L, R> {
  constructor(readonly value: R) {}

  isRight(): this is Right<L, R> {
    return true;
  }

  fold<T>(_onLeft: (value: L) => T, onRight: (value: R) => T): T {
    return onRight(this.value);
  }

  map<T>(change: (value: R) => T): Either<L, T> {
    return new Right(change(this.value));
  }

  flatMap<T>(change: (value: R) => Either<L, T>): Either<L, T> {
    return change(this.value);
  }

  getOrElse(_fallback: () => R): R {
    return this.value;
  }

  ifRight(action: (value: R) => void) {
    action(this.value);
  }

  equals(other: unknown): boolean {
    return other instanceof Right && sameValue(this.value, other.value);
  }

  toString() {
    return `Right(${this.value})`;
  }
}

export const left = <L, R = never>(value: L): Either<L, R> => new Left(value);
export const right = <R, L = never>(value: R): Either<L, R> => new Right(value);
