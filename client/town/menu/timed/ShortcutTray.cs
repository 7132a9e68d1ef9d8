namespace Korvane.Common.GlobalMenu;

/// <summary>Keeps the shortcuts to one short line. Those that do not fit wait behind a button, which unfolds them all.</summary>
public sealed class ShortcutTray : MenuComponent
{
    public Node shortcuts = null!;
    public CommonPushButton foldButton = null!;
    public Text countText = null!;
    public CommonBadge foldBadge = null!;

    /// <summary>The last of them is the button's, once it is needed.</summary>
    public int places = 6;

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
        var count = 0;
        for (var i = 0; i < shortcuts.Children.Count; i++)
            count += shortcuts.Children[i].ActiveInHierarchy ? 1 : 0;
        foldButton.Node.SetActive(count > places || foldButton.IsOn);
        foldBadge.SetActive(FoldBehind(count > places && !foldButton.IsOn ? places - 1 : count));
        if (count != shownCount)
            countText.Value = $"+{(shownCount = count) - places + 1}";
    }

    /// <summary>Answers whether a folded one has a badge.</summary>
    bool FoldBehind(int kept)
    {
        var hasNews = false;
        for (var i = 0; i < shortcuts.Children.Count; i++)
        {
            var shortcut = shortcuts.Children[i];
            if (!shortcut.ActiveInHierarchy)
                continue;
            var isFolded = kept-- <= 0;
            shortcut.IsConcealed = shortcut.Rect.IgnoreLayout = isFolded;
            hasNews |= isFolded && shortcut.GetBelow<CommonBadge>() is not null;
        }
        return hasNews;
    }
}
