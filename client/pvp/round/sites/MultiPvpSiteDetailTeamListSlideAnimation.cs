namespace Korvane.Town.MultiPvp;

/// <summary>
/// Slides one side's list of teams up over its stage, and down again. Closed, it is as high as its teams. It holds the state "open".
/// </summary>
public sealed class MultiPvpSiteDetailTeamListSlideAnimation : Component
{
    public Node page = null!;
    public Node stage = null!;
    public float backgroundTopMargin = 96;

    /// <summary>Of a team in the list, with the gap to the next.</summary>
    public float teamHeight;

    /// <summary>What the closed page has besides its teams.</summary>
    public float frameHeight;

    /// <summary>More would hide who is on stage.</summary>
    public int mostTeams = 2;

    public float duration = .3f;
    public readonly LayoutEvent onSlide = new();

    int teamCount;

    public bool IsOpened => Node.HasState("open");

    float ClosedTop => Node.Rect.Size.Y - frameHeight - teamHeight * Math.Clamp(teamCount, 1, mostTeams);

    /// <summary>Without teams there is no page.</summary>
    public void FitTo(int teams)
    {
        teamCount = teams;
        page.SetActive(teams > 0);
        if (IsOpened && teams == 0)
            PlayClose();
        // Whoever is on stage stands on the page.
        stage.Rect.Scale = new(ClosedTop / stage.Rect.Size.Y);
        if (IsOpened)
            return;
        Tweens.Kill(this);
        page.Rect.Top = ClosedTop;
    }

    public void PlayOpen() => Slide(isOpen: true);

    public void PlayClose() => Slide(isOpen: false);

    void Slide(bool isOpen)
    {
        Node.SetState("open", isOpen);
        onSlide.Invoke();
        this.BlockTapsFor(duration);
        stage.FadeTo(isOpen ? 0 : 1, duration);
        Tweens.To(this, () => page.Rect.Top ?? 0, top => page.Rect.Top = top, isOpen ? backgroundTopMargin : ClosedTop, duration)
            .SetEase(Ease.OutQuad);
    }
}
