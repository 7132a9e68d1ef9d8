namespace Korvane.Town.Battle;

/// <summary>A sheet over a battle that plays on beneath it. It is part of the battle's screen, whose layout stores it hidden.</summary>
public abstract class AvatarDialogBase : Component
{
    public CommonUniqueDialog dialog = null!;
    public ClickArea backdrop = null!;

    /// <summary>Nothing happens if it is not open.</summary>
    public virtual void Close()
    {
        if (Node.ActiveInHierarchy && dialog.DialogState is DialogState.Opened or DialogState.PlayOpenAnimation)
            dialog.Close();
    }

    protected void Show() => Node.SetActive(true);

    protected override void OnCreated()
    {
        backdrop.OnClick.AddListener(static () => Broker.Default.Publish(new BackgroundButtonMessage()));
        dialog.OnClosed.AddListener(() =>
        {
            Node.SetActive(false);
            Broker.Default.Publish(new CloseAvatarDialog());
        });
    }

    protected override void OnEnabled() => this.TakeBackKey(true, OnBackKey);

    protected override void OnDisabled() => this.TakeBackKey(false, OnBackKey);

    protected virtual void OnBackKey()
    {
        UISounds.Play(SeType.Select);
        Close();
    }
}
