/*
 * Opens and closes on OpenOtherListMessage; its close button only publishes that message, so that
 * other listeners hear of the closing too. The tiles are bound to their views once, at creation,
 * while the wording and the tiles that depend on the platform are set at each opening.
 * FollowBadges takes any owner and a callback, so another component can show the same two badges
 * by the same rule.
 */
namespace Korvane.Common.GlobalMenu;

/// <summary>Behind the Menu tile: the shop, settings, the account and the way back to the title.</summary>
public sealed class OtherList : MenuList
{
    public CommonPushButton chargeButton = null!;
    public CommonPushButton loginBonusButton = null!;
    public CommonPushButton optionButton = null!;
    public CommonPushButton dataTransferButton = null!;
    public CommonPushButton contactButton = null!;
    public CommonPushButton coinButton = null!;
    public CommonPushButton communityButton = null!;
    public CommonPushButton noteButton = null!;
    public CommonPushButton walletConnectCheckButton = null!;
    public CommonPushButton titleBackButton = null!;
    public CommonBadge chargeBadge = null!;
    public CommonBadge loginBonusBadge = null!;
    public Text chargeText = null!;

    /// <summary>Tells now and on every change whether a Patron's reward and a Roll Call wait.</summary>
    internal static void FollowBadges(Component owner, Action<bool, bool> show)
    {
        // The contents of these messages are not read. Each one makes Show work out both flags
        // afresh from the entities, so their order does not matter.
        Follow<UpdateHomeEntity>();
        Follow<PlayerVipLevelUpMessage>();
        Follow<UpdateBadgeVipRewardMessage>();
        Follow<CompensatedMessage>();
        Follow<UpdateGlobalMenuLoginBonusBadgeMessage>();
        // Without this call the owner would not hear of the present state until one of the
        // messages came.
        Show();

        // The subscription is tied to the owner, so show is not called once the owner is gone.
        void Follow<T>() => Broker.Default.Subscribe<T>(_ => Show()).AddTo(owner);

        // A missing player or login bonus entity counts as nothing waiting, since null == true is
        // false.
        void Show() =>
            show(Player is { Player.HasVipReward: true }, EntityRepository.GetOrNull<LoginBonusEntity>()?.IsGlobalMenuBadgeOn() == true);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Opens(chargeButton, RealMoneyShopUtility.GetViewName());
        Opens(loginBonusButton, "TownMonthlyLoginBonusListDialog");
        Opens(optionButton, "TownHomeMenuOption");
        Opens(dataTransferButton, "CommonIdPasswordRegisterDialog");
        Opens(contactButton, "CommonContactDialog");
        Opens(coinButton, "TownWalletTokenCheck");
        Opens(communityButton, "TownHomeMenuCommunity");
        Opens(noteButton, "TownHomeMenuNote");
        Opens(walletConnectCheckButton, "TownWalletConnectCheck");
        Opens(titleBackButton, "CommonDialog", () => Questions.BackToTitle("BackToTitle", "door"));

        On<OpenOtherListMessage>(message => SetOpen(message.IsOpen));
        FollowBadges(this, (hasVipReward, hasLoginBonus) =>
        {
            chargeBadge.SetActive(hasVipReward);
            loginBonusBadge.SetActive(hasLoginBonus);
        });
    }

    protected override void OnOpened()
    {
        var isDirect = NetworkSupervisor.IsDirectStorePlatform;
        chargeText.SetLocalizationKey(isDirect ? "menu.more.pay" : "menu.more.store");
        walletConnectCheckButton.Node.SetActive(!isDirect);
    }

    protected override void OnClickClose() => Publish(new OpenOtherListMessage(IsOpen: false));
}
