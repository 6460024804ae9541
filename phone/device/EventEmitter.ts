/** The base class of Expo's native modules and objects. It never emits an event. */
export class EventEmitter {
  addListener() {
    return { remove() {} }
  }
  removeAllListeners() {}
}
