namespace Pellox.SceneLoaders.Messages;

// One for each phase of a move between top-level scenes.
public readonly record struct LoaderStarted(string CurrentScene, string NextScene);
public readonly record struct LoadingSceneLoaded(string NextScene);
public readonly record struct PreloadStarted(string CurrentScene, string NextScene);
public readonly record struct LoadStarted(string NextScene);
public readonly record struct PostloadStarted(string NextScene);
public readonly record struct Finished(string NextScene);
