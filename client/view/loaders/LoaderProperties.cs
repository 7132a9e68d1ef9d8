namespace Pellox.SceneLoaders;

/// <summary>Carries the view that a change of scene is a short cut to.</summary>
public sealed class LoaderProperties : Properties
{
    public const string KeyShortCutViewInfo = "ShortCutViewInfo";

    public string? ShortCutViewInfo { get => Get<string>(KeyShortCutViewInfo); set => Set(KeyShortCutViewInfo, value); }
}
