namespace Korvane.Engine;

/// <summary>The loaded scenes.</summary>
public static class Scenes
{
    static readonly List<Scene> LoadedList = [];
    static readonly List<SceneLoad> Loading = [];

    /// <summary>Builds the named scene as a detached tree. The assets answer by default; a test can answer instead.</summary>
    public static Func<string, Job<Node>> Source { get; set; } = Assets.BuildScene;

    /// <summary>Where objects wait out single scene loads.</summary>
    public static Scene Survivors { get; } = new("Survivors");

    /// <summary>Where new objects go.</summary>
    public static Scene Active
    {
        get => field.OrNull() ?? (field = LoadedList.Count > 0 ? LoadedList[0] : Open("Untitled"));
        set;
    }

    /// <summary>In the order of their arrival, without <see cref="Survivors"/>.</summary>
    public static IReadOnlyList<Scene> Loaded => LoadedList;

    /// <summary>A scene has come up: its objects are created and enabled.</summary>
    public static event Action<Scene, SceneMode>? SceneLoaded;

    public static SceneLoad Load(string name, SceneMode mode = SceneMode.Single)
    {
        var load = new SceneLoad(name, mode, Source(name));
        Loading.Add(load);
        return load;
    }

    /// <summary>Destroys the objects that still have their root in the scene.</summary>
    public static void Unload(Scene scene)
    {
        if (!LoadedList.Remove(scene))
            return;
        scene.IsDestroyed = true;
        DestroyRoots(scene);
    }

    /// <summary>The first live one anywhere: active ones first, then those that were created and are hidden now.</summary>
    public static T? Find<T>() where T : class
    {
        var all = FindAll<T>();
        return all.Find(static found => found is Component { Node.ActiveInHierarchy: true })
            ?? all.Find(static found => found is Component { IsCreated: true });
    }

    /// <summary>All there are, hidden ones included.</summary>
    public static List<T> FindAll<T>() where T : class
    {
        List<T> found = [];
        foreach (var root in LoadedList.Append(Survivors).SelectMany(scene => scene.Roots).Where(root => !root.IsTemplate))
            root.GetAllBelow(includeInactive: true, found);
        return found;
    }

    internal static void BringUpArrivals()
    {
        for (int i = 0, count = Loading.Count; i < count; i++)
        {
            if (Loading[i].IsDue)
                Loading[i].Activate();
        }
        Loading.RemoveAll(static load => load.IsDone);
    }

    internal static Scene BringUp(string name, SceneMode mode, Node root)
    {
        if (mode == SceneMode.Single)
            UnloadAll();
        var scene = Open(name);
        if (mode == SceneMode.Single)
            Active = scene;
        root.Arrive(scene);
        foreach (var listener in Delegate.EnumerateInvocationList(SceneLoaded))
            Guard.Run(() => listener(scene, mode), scene);
        return scene;
    }

    internal static void Reset()
    {
        Loading.Clear();
        UnloadAll();
        DestroyRoots(Survivors);
        ComponentSchedule.RunLastHooks();
        (SceneLoaded, Source) = (null, Assets.BuildScene);
    }

    static Scene Open(string name)
    {
        var scene = new Scene(name);
        LoadedList.Add(scene);
        return scene;
    }

    // The old scenes say their last words before anything of the new one is created.
    static void UnloadAll()
    {
        foreach (var scene in LoadedList.ToArray())
            Unload(scene);
        ComponentSchedule.RunLastHooks();
    }

    static void DestroyRoots(Scene scene)
    {
        foreach (var root in scene.RootList.ToArray())
            root.Destroy();
    }
}
