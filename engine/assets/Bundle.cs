namespace Korvane.Engine;

/// <summary>A delivered file of assets. While it is open, its scenes can be loaded by name and layouts can refer to its assets.</summary>
public sealed class Bundle : AssetStore
{
    BundleFile? file;

    Bundle(BundleFile file) : base(file.Root, file.Names) => this.file = file;

    /// <summary>Fails, and gives nothing, if the file is missing or damaged.</summary>
    public static Job<Bundle> OpenAsync(string path) => Job.Run(() => ReadFile(path)).Then(Register);

    /// <summary>For tools: reads the file inside the call, and throws if it is missing or damaged.</summary>
    public static Bundle Open(string path) => Register(ReadFile(path));

    /// <param name="destroyLoaded">Also frees what has been loaded from it, which else lives on with those who use it.</param>
    public void Unload(bool destroyLoaded)
    {
        Assets.Remove(this);
        Forget(destroyLoaded);
        file = null;
    }

    private protected override byte[] Read(string name) =>
        (file ?? throw new InvalidOperationException($"The bundle of {name} has been unloaded."))[name];

    static BundleFile ReadFile(string path) => new(SafeFile.Read(path));

    static Bundle Register(BundleFile file)
    {
        var bundle = new Bundle(file);
        Assets.Add(bundle);
        return bundle;
    }
}
