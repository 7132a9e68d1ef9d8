namespace Pellox.Views;

public enum ViewType { General = 0, Resident = 1, Popup = 2 }

/// <summary>What a view is: its kind, its layer scenes, and how its neighbours treat it.</summary>
public sealed record IndexEntry(string Name, ViewType Type)
{
    public string[]? LayerNames { get; init; }

    /// <summary>Asked once by each new view if there are no <see cref="LayerNames"/>.</summary>
    public Func<View, string[]>? LayerNamesGetter { get; init; }

    public Func<IContentLoader>? CreateContentLoader { get; init; }

    /// <summary>The resident views that hide while this one is on top.</summary>
    public string[]? HideViewNames { get; init; }

    /// <summary>A popup that is left for this view stays on screen until the transition has ended.</summary>
    public bool IsDisableDisappearAnimation { get; init; }

    /// <summary>Leaving it closes the open lists of the global menu, even if a popup is involved.</summary>
    public bool IsForceCloseInnerViewOnTransitionEnter { get; init; }

    /// <summary>Leaving this popup for a new screen fades, as leaving a screen does.</summary>
    public bool IsForceTransitionScreenFadeFromPopup { get; init; }

    /// <summary>Entering it lets the background movie stop instead of only hiding.</summary>
    public bool IsForceStopMovieOnEnter { get; init; } = true;
}
