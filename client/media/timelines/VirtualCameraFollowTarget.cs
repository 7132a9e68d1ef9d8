namespace Pellox.Timelines;

/// <summary>When a clip starts it, it hands the scene's camera brain to the shots of its timeline.</summary>
public sealed class VirtualCameraFollowTarget : Component, ITimeControl
{
    public const string VirtualCameraTrackName = "Camera";

    public Timeline timeline = null!;
    [Below] public List<VirtualCamera> targetVirtualCameras = [];

    public void SetTarget(Node? target) => targetVirtualCameras.ForEach(camera => camera.Follow = target);

    public void OnControlTimeStart()
    {
        if ((Node.GetAbove<CameraBrain>() ?? Scenes.Find<CameraBrain>()) is { } brain)
            timeline.Bind(VirtualCameraTrackName, brain.Node);
    }

    public void SetTime(double time) { }

    public void OnControlTimeStop() { }
}

public static class VirtualCameraExtensions
{
    /// <summary>It ends exactly where it began.</summary>
    public static void Shake(this VirtualCamera camera, float duration, float strength, int vibrato, Action? onComplete = null) =>
        camera.Node.Shake(duration, strength, vibrato).OnComplete(() => onComplete?.Invoke());
}
