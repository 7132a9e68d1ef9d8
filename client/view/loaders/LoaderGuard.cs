namespace Pellox.SceneLoaders;

/// <summary>Tells which top-level scene it came with, and takes its object away on that scene's first frame.</summary>
public class LoaderGuard : Component
{
    public virtual string SceneName => Scenes.Active.Name;
    public virtual IReadOnlyDictionary<string, string>? Arguments => null;

    protected override void OnStart() => Node.Destroy();
}
