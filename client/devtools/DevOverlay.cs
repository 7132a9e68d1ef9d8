/*
 * Polls the function keys once per frame and draws one page of debugging text over the game.
 * `OnLateUpdate` works out what the keys change and when to redraw; `Refresh` lets the current
 * `IDevPage` write into a reused builder and copies the result to the two text fields. While the
 * panel is hidden no page is written, since the frame's work ends before the refresh.
 */
using System.Text;

namespace Pellox.Development;

/// <summary>The developers' look inside the running game. F3 shows and hides it, F4 turns the page, F2 opens the gallery.</summary>
public sealed class DevOverlay : Component
{
    const float RefreshSeconds = 0.1f;

    public Node panel = null!;
    public Text titleText = null!;
    public Text bodyText = null!;

    readonly StringBuilder text = new();
    int pageIndex;
    double refreshedAt;

    public List<IDevPage> Pages { get; } = [new ViewStackPage(), new EntitiesPage(), new MessagesPage(), new ClosedViewsPage()];

    /// <summary>
    /// Reuses an overlay that the locator already finds, so that a second call doesn't add another.
    /// </summary>
    public static DevOverlay Create() =>
        ComponentLocator.GetOrNull<DevOverlay>() ?? BuiltIn.Load<Template>(nameof(DevOverlay))!.Instantiate<DevOverlay>();

    protected override void OnCreated() => Node.SurviveSceneLoads();

    protected override void OnLateUpdate()
    {
        if (!Deployment.IsDevelopment)
            return;
        if (Input.WasPressed(Key.F2))
            DevGalleryLayer.Toggle();
        var (isToggled, isTurned) = (Input.WasPressed(Key.F3), Input.WasPressed(Key.F4));
        if (isToggled)
            panel.SetActive(!panel.ActiveSelf);
        if (!panel.ActiveSelf)
            return;
        if (isTurned)
            pageIndex = (pageIndex + 1) % Pages.Count;
        // Opening and turning redraw at once; otherwise the text is renewed about ten times a
        // second.
        if (isToggled || isTurned || Time.Unscaled - refreshedAt >= RefreshSeconds)
            Refresh();
    }

    void Refresh()
    {
        refreshedAt = Time.Unscaled;
        Pages[pageIndex].Write(text.Clear());
        titleText.Value = $"{Pages[pageIndex].Title}   {pageIndex + 1}/{Pages.Count}   F4 next · F3 hide";
        bodyText.Value = text.ToString().TrimEnd();
    }
}
