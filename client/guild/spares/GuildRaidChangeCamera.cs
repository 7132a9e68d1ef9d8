namespace Korvane.Town.Guild.GuildRaid;

public readonly record struct GuildRaidChangeCameraMessage(GuildRaidDisplayMode Mode);

/// <summary>Switches on the camera of one display mode, and mutes the tracks of the others.</summary>
public sealed class GuildRaidChangeCamera : Component
{
    /// <summary>Its tracks are named after the modes.</summary>
    public Timeline rootDirector = null!;

    /// <summary>In the order of the modes.</summary>
    public List<Node> patternCameras = [];

    public void SetCamera(GuildRaidDisplayMode mode)
    {
        if (!Enum.IsDefined(mode))
            return;
        foreach (var (index, camera) in patternCameras.Index())
            camera.SetActive(index == (int)mode);
        rootDirector.Stop();
        TimelinePlayer.PlayWithMute(rootDirector, [$"{mode}"]);
    }

    protected override void OnCreated() =>
        Broker.Default.Subscribe<GuildRaidChangeCameraMessage>(message => SetCamera(message.Mode)).AddTo(this);
}
