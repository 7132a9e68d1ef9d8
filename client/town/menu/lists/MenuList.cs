namespace Korvane.Common.GlobalMenu;

/// <summary>Cards over the blurred screen, opened and closed by a message. While it is open, the back key is its close button.</summary>
public abstract class MenuList : MenuComponent
{
    public CommonCloseButton closeButton = null!;
    public float enterSeconds = .35f;

    public bool IsCurrentOpen { get; private set; }

    protected abstract void OnOpened();

    protected abstract void OnClickClose();

    protected override void OnCreated()
    {
        Node.SetActive(false);
        closeButton.IsDisableBackButton = true;
        closeButton.Button.OnClickUp.AddListener(OnClickClose);
    }

    protected void SetOpen(bool isOpen)
    {
        if (isOpen)
            Node.SetAsLastSibling();
        if (isOpen == IsCurrentOpen)
            return;
        IsCurrentOpen = isOpen;
        Node.SetActive(isOpen);
        Publish(new BackButtonScreenOverlayMessage(this, isOpen, Node.GetAbove<Canvas>(), closeButton.Button.Click));
        if (!isOpen)
            return;
        this.BlockTapsFor(enterSeconds);
        OnOpened();
    }

    /// <summary>Gives the screen below its own form of the menu back.</summary>
    protected static void RestoreMenu() => Publish(new ForceSwitchGlobalMenuMessage(IsOpen: false, ViewDirector.Current.IsCurrentHome));
}
