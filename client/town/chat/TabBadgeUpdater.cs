namespace Pellox.Common.Chat;

/// <summary>Marks the tabs with unread messages, and tells the chat button of the menu.</summary>
public sealed class TabBadgeUpdater : Component
{
    const ChatTabType GlobalMenuBadgeTarget = ChatTabType.All;

    /// <summary>In the order of the tabs.</summary>
    public List<CommonBadge> targets = [];

    protected override void OnCreated() => Broker.Default.Subscribe<UpdateTabBadge>(OnUpdateTabBadge).AddTo(this);

    void OnUpdateTabBadge(UpdateTabBadge message)
    {
        if (targets.ElementAtOrDefault((int)message.TargetTabType - 1) is not { } badge)
            return;
        badge.SetActive(message.IsEnabled);
        if (message.TargetTabType == GlobalMenuBadgeTarget)
            Broker.Default.Publish(new ShowBadgeForChat(message.IsEnabled));
    }
}
