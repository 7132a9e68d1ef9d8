namespace Pellox.SceneLoaders;

/// <summary>Back to the boot scene. The curtain stays down until the start-up raises it.</summary>
public sealed class BootstrapLoader : BaseLoader
{
    public override string SceneName => Names.Scenes.Bootstrap;
}
