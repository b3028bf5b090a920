interface ProjectEvent {
  readonly projectId: string;
}

/** Makes handlers that hear only the events of one project. */
export const ownEvents =
  (projectId: string) =>
  <E extends ProjectEvent>(handle: (event: E) => void) =>
  (event: E): void => {
    if (event.projectId === projectId) handle(event);
  };
