/** What Expo's native modules and objects build on; none of these here has anything to tell. */
export class EventEmitter {
  addListener() {
    return { remove() {} }
  }
  removeAllListeners() {}
}
