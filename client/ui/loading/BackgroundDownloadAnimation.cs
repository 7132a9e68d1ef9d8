namespace Pellox.Common;

/// <summary>A row of dots that light up together and go out in turn, beside the progress of a download.</summary>
public sealed class BackgroundDownloadAnimation : Component
{
    public Text progressText = null!;

    /// <summary>A lit one is in the state on.</summary>
    public List<Node> dot = [];

    public float dotInterval = 0.4f;

    public void SetProgress(float progress) => progressText.Set(progress);

    protected override void OnUpdate()
    {
        var goneOut = (long)(Time.Unscaled / dotInterval) % (dot.Count + 1);
        for (var i = 0; i < dot.Count; i++)
            dot[i].SetState(States.On, i >= goneOut);
    }
}
