import { makeAutoObservable, observableRef } from 'mobx';
import { EnvironmentEndpoints } from '@/core/environment/EnvironmentEndpoints';
import { jsonAt, sameValue } from '@/core/records/json';
import { Box } from '@/core/storage/Box';
import { ContentPaths } from '../fetching/ContentPaths';
import { fetchItem } from '../fetching/fetchDocument';
import { iconKeyFor } from './iconIds';
import { builtInRemoteIcons, RemoteIconList } from './RemoteIcon';

const box = Box.open('preferences');
const storedListKey = 'tesselIcons';

/** The current picture of every icon: built in at first, then what the content server lists. */
export class RemoteIconRegistry {
  icons = builtInRemoteIcons();
  /** The radius of circles and corners behind icons. */
  shapes = RemoteIconList.empty.shapesMetadata;

  constructor() {
    makeAutoObservable(this, { icons: observableRef, shapes: observableRef });
  }

  /** Icons' paths are appended to this. */
  get hostBase() {
    return EnvironmentEndpoints.contentBaseUrl;
  }

  /** Shows the list of the last time at once and the server's current one when it comes. */
  async load() {
    const stored = box.get(storedListKey);
    this.apply(stored);
    const answer = await fetchItem(ContentPaths.iconsUrl, 'iconListByPath');
    answer.ifRight(document => {
      const list = jsonAt(document, 'data', 'iconListByPath', 'item');
      if (!sameValue(list, stored) && this.apply(list)) box.set(storedListKey, list);
    });
  }

  /** False for a list without icons, which changes nothing. */
  private apply(json: unknown): boolean {
    const list = RemoteIconList.decode(json);
    if (list.icons.length === 0) return false;
    const icons = new Map(this.icons);
    for (const icon of list.icons) {
      const key = iconKeyFor(icon.iconId);
      if (key) icons.set(key, icon);
    }
    this.icons = icons;
    this.shapes = list.shapesMetadata;
    return true;
  }
}

export const remoteIconRegistry = new RemoteIconRegistry();
