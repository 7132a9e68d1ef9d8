namespace Korvane.Common.GlobalMenu;

/// <summary>Ties the badges of head and doors to the messages that switch them.</summary>
public sealed class UIBadgeUpdater : MenuComponent
{
    public CommonBadge? playerBadge;
    public CommonBadge? chatBadge;
    public CommonBadge? produceBadge;
    public CommonBadge? liveBadge;
    public CommonBadge? gachaBadge;
    public CommonBadge? memberBadge;
    public CommonBadge? guildBadge;
    public CommonBadge? archiveBadge;
    public CommonBadge? homeBadge;

    protected override void OnCreated()
    {
        playerBadge.Follow<ShowBadgeForPlayer>(() => Node.GetAbove<CommonGlobalMenuLayer>()?.IsUnveiledPlayerEvolution() != false);
        chatBadge.Follow<ShowBadgeForChat>();
        produceBadge.Follow<ShowBadgeForProduce>();
        liveBadge.Follow<ShowBadgeForLive>();
        gachaBadge.Follow<ShowBadgeForGacha>();
        memberBadge.Follow<ShowBadgeForManagement>();
        guildBadge.Follow<ShowBadgeForGuild>();
        archiveBadge.Follow<ShowBadgeForArchive>();
        homeBadge.Follow<ShowBadgeForHome>();
    }
}

static class BadgeBinding
{
    /// <summary>Hides the badge, and from now on shows it as the messages of that type say.</summary>
    public static void Follow<T>(this CommonBadge? badge, Func<bool>? isHeard = null) where T : IShowBadgeForGlobalMenu
    {
        if (badge is null)
            return;
        badge.SetActive(false);
        Broker.Default.Subscribe<T>(message =>
        {
            if (isHeard?.Invoke() != false)
                badge.SetActive(message.IsEnabled);
        }).AddTo(badge);
    }
}
