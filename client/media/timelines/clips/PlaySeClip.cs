namespace Pellox.Timelines;

/// <summary>Plays a sound effect once for each pass. Timelines that pass together are heard as one.</summary>
public sealed class PlaySeClip : Clip
{
    [Main] public string CueName { get; set; } = "";

    protected override void OnEnter()
    {
        if (CueName.Length > 0)
            ComponentLocator.GetOrNull<SoundManager>()?.StackSE(CueName);
    }
}
