namespace Korvane.Common.GlobalMenu;

/// <summary>Keeps the shortcuts to one row. Those that do not fit wait behind a button, which unfolds them all.</summary>
public sealed class ShortcutTray : MenuComponent
{
    public Node shortcuts = null!;
    public CommonPushButton foldButton = null!;
    public Text countText = null!;
    public CommonBadge foldBadge = null!;
    public int placesInRow = 5;

    int shownCount = -1;

    public void Unfold(bool isOpen)
    {
        foldButton.SetStateOn(isOpen);
        Node.SetState("open", isOpen);
        Publish(new BackButtonScreenOverlayMessage(this, isOpen, Node.GetAbove<Canvas>(), foldButton.Click));
    }

    protected override void OnCreated() => foldButton.OnClickUp.AddListener(() => Unfold(foldButton.IsOn));

    // Shortcuts come, go and light their badges by themselves.
    protected override void OnLateUpdate()
    {
        var (count, hasNews) = (0, false);
        for (var i = 0; i < shortcuts.Children.Count; i++)
        {
            var shortcut = shortcuts.Children[i];
            if (!shortcut.ActiveInHierarchy)
                continue;
            var isFolded = ++count > placesInRow && !foldButton.IsOn;
            shortcut.IsConcealed = shortcut.Rect.IgnoreLayout = isFolded;
            hasNews |= isFolded && shortcut.GetBelow<CommonBadge>() is not null;
        }
        foldBadge.SetActive(hasNews);
        foldButton.Node.SetActive(count > placesInRow || foldButton.IsOn);
        if (count != shownCount)
            countText.Value = $"+{Math.Max(0, (shownCount = count) - placesInRow)}";
    }
}
