namespace Pellox.Common;

/// <summary>A button to hear a line again. It shows whether anybody is speaking.</summary>
public sealed class CommonVoicePlayingButton : Component
{
    public CommonPushButton button = null!;
    public Node playingObject = null!;
    public Node stopObject = null!;

    public CommonPushButton ReplayButton => button;

    public void OnPlaying(bool isPlaying)
    {
        playingObject.SetActive(isPlaying);
        stopObject.SetActive(!isPlaying);
    }

    protected override void OnUpdate() => OnPlaying(ComponentLocator.GetOrNull<SoundManager>()?.IsVoicePlayingAll ?? false);
}
