namespace Pellox.Views;

/// <summary>Which scenes there are: those that ship with the app, and those that the catalogue lists.</summary>
public static class SceneContent
{
    public static bool Exists(string name) => IsBuiltIn(name) || Indexer.Contains(name, isScene: true);

    public static bool IsBuiltIn(string name) => BuiltIn.Store.Contains<Template>(name);
}
