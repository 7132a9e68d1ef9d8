namespace Korvane.Town.Member.PartySelect;

/// <summary>Changes between the editor's two sets of pages, and blocks taps meanwhile.</summary>
public sealed class PartySelectTweenAnimation : Component
{
    /// <summary>Each stands on its set of pages, and ends with that set in its place.</summary>
    public Tween top = null!;
    public Tween batch = null!;

    public void PlayForward() => Change(top, batch);

    public void PlayBackwards() => Change(batch, top);

    protected override void OnCreated() => top.SkipAnimation();

    void Change(Tween leaving, Tween coming)
    {
        var block = this.BlockTaps();
        coming.Node.SetActive(true);
        coming.PlayAnimation();
        leaving.PlayBackward();
        Timers.After(Math.Max(leaving.Seconds, coming.Seconds), () =>
        {
            leaving.Node.SetActive(false);
            block.Dispose();
        }).AddTo(this);
    }
}
