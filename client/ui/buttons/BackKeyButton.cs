namespace Pellox.Common;

/// <summary>Lets the back key stand for the button on its object.</summary>
public class BackKeyButton : Component
{
    public CommonPushButton button = null!;

    /// <summary>It leaves the key to a sheet or panel that lies over it.</summary>
    public bool yieldsWhenCovered;

    public CommonPushButton Button => button;
    public bool IsDisableBackButton { get; set; }

    public void OnBackButton()
    {
        if (IsDisableBackButton || !Node.ActiveInHierarchy || (yieldsWhenCovered && !(button.IsReachable && button.IsInteractable)))
            return;
        button.PlaySe();
        button.OnClickUp.Invoke();
    }

    protected override void OnCreated() => Broker.Default.Subscribe<BackButtonMessage>(_ => OnBackButton()).AddTo(this);
}
