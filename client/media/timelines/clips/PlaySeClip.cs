namespace Pellox.Timelines;

/// <summary>Plays a sound effect once for each pass.</summary>
public sealed class PlaySeClip : Clip
{
    [Main] public string CueName { get; set; } = "";

    protected override void OnEnter()
    {
        if (CueName.Length > 0)
            ComponentLocator.GetOrNull<SoundManager>()?.PlaySE(CueName);
    }
}
