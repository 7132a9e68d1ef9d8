namespace Korvane.Town.Guild.GuildRaid;

public readonly record struct GuildRaidChangeCameraMessage(GuildRaidDisplayMode Mode);

/// <summary>Shows the one view of the catch that belongs to a display mode. Each brings its own motion.</summary>
public sealed class GuildRaidChangeCamera : Component
{
    /// <summary>In the order of the modes.</summary>
    public List<Node> patternCameras = [];

    public void SetCamera(GuildRaidDisplayMode mode)
    {
        if (!Enum.IsDefined(mode))
            return;
        foreach (var (index, camera) in patternCameras.Index())
            camera.SetActive(index == (int)mode);
    }

    protected override void OnCreated() =>
        Broker.Default.Subscribe<GuildRaidChangeCameraMessage>(message => SetCamera(message.Mode)).AddTo(this);
}
