/*
 * Moves the tiles, their background, the spending card and the footer in and out, and opens the
 * views behind the tiles. CommonGlobalMenuLayer calls DoSwitch with the state of the switch and
 * whether the player is at home; the tiles show if either holds. OnCreated connects the buttons
 * and subscribes to the messages that light the badges, which UpdateBadges otherwise reads from
 * the current entities.
 */
using Korvane.Town.Information;

namespace Korvane.Common.GlobalMenu;

/// <summary>Everything that stands at home, and that the town menu lays over other places. The tiles are its own.</summary>
public sealed class SwitchMenuButtons : MenuComponent
{
    public CanvasGroup whole = null!;
    public Tween bgAnimation = null!;
    public CanvasGroup leftButtonsGroup = null!;
    public CanvasGroup rightButtonsGroup = null!;
    public Tween leftButtonsAnimation = null!;
    public Tween rightButtonsAnimation = null!;
    public FooterAnimation footerAnimation = null!;
    [Below] public List<ShortcutTray> trays = [];
    public ConsumptionPointInfo consumptionPointInfo = null!;

    public CommonPushButton information = null!;
    public CommonPushButton present = null!;
    public CommonPushButton mission = null!;
    public CommonPushButton ranking = null!;
    public CommonPushButton shop = null!;
    public CommonPushButton exchange = null!;
    public CommonPushButton marketplace = null!;
    public CommonPushButton other = null!;
    public CommonBadge informationBadge = null!;
    public CommonBadge presentBadge = null!;
    public CommonBadge missionBadge = null!;
    public CommonBadge shopBadge = null!;
    public CommonBadge otherBadge = null!;

    /// <summary>
    /// Whether the tiles are shown, which is also true at home with the switch closed. It starts
    /// false, so the first call at home plays the animations.
    /// </summary>
    public bool IsCurrentOn { get; private set; }

    public void DoSwitch(bool isOn, bool isHome)
    {
        // The object is switched off once its tween has rewound, so it must be active again before
        // the tween plays forward.
        if (isOn)
            bgAnimation.Node.SetActive(true);
        bgAnimation.PlayToward(isOn);
        trays.ForEach(tray => tray.Unfold(false));
        // The card belongs to the menu opened away from home; at home it stays hidden even with
        // the switch on.
        consumptionPointInfo.Interactable(isOn && !isHome);

        var isShown = isOn || isHome;
        leftButtonsGroup.SetTouchable(isShown);
        rightButtonsGroup.SetTouchable(isShown);
        // Opening the switch at home changes isOn but not isShown, so the side buttons and footer
        // are not played again. Background, trays and card do depend on such a change and are
        // handled above.
        if (isShown == IsCurrentOn)
            return;
        IsCurrentOn = isShown;
        leftButtonsAnimation.PlayToward(isShown);
        rightButtonsAnimation.PlayToward(isShown);
        footerAnimation.Play(isShown);
    }

    protected override void OnCreated()
    {
        bgAnimation.Rewind();
        // Waits for the end of the rewind, as switching the object off earlier would cut the
        // closing animation short.
        bgAnimation.Rewound.AddListener(() => bgAnimation.Node.SetActive(false));

        Opens(information, "TownInformationTop", () => new InformationTopProperties { IsManuallyOpen = true });
        Opens(present, "TownPresentDialog");
        Opens(mission, "TownMissionDialog");
        Opens(ranking, "TownRanking");
        // Shop and exchange open the same view and differ only in MenuTypes. The properties are
        // built on each click, so no instance is shared between openings.
        Opens(shop, "TownShopTop", () => new ShopTopProperties { MenuTypes = [ShopMenuType.shop] });
        Opens(exchange, "TownShopTop", () => new ShopTopProperties { MenuTypes = [ShopMenuType.exchange] });
        Opens(marketplace, "TownScoutScoutTop");
        other.OnClickUp.AddListener(() =>
        {
            if (!ViewDirector.Current.IsTransitionRunning)
                Publish(new OpenOtherListMessage(IsOpen: true));
        });

        // The tiles and the other list take turns: any message that closes the list brings the
        // tiles back, including those sent by OnClickMenu and PutAway.
        On<OpenOtherListMessage>(message => whole.SetShown(!message.IsOpen));
        // Lights the badge without a look at the home entity; the next UpdateBadges sets it by
        // HasPresent again.
        On<UpdatePresentBoxBadgeMessage>(() => presentBadge.SetActive(true));
        On<UpdateHomeEntity>(UpdateBadges);
        OtherList.FollowBadges(this, (hasVipReward, hasLoginBonus) => otherBadge.SetActive(hasVipReward || hasLoginBonus));
        // Covers entities that were loaded before the subscriptions above existed.
        UpdateBadges();
    }

    void UpdateBadges()
    {
        var home = Home;
        var missions = EntityRepository.GetOrNull<PlayerInstantMissionEntity>();
        // Without a home entity, the conditions drawn from it count as false and their badges go
        // out unless another source lights them.
        informationBadge.SetActive(home is { HasNewInformation: true });
        presentBadge.SetActive(home is { HasPresent: true });
        missionBadge.SetActive(home is { IsClearedMission: true } || missions is { IsClearedNormalMission: true });
        shopBadge.SetActive(home is { HasFreeShopArticles: true }
            || EntityRepository.GetOrNull<PlatformProductsEntity>() is { HasBadge: true });
    }
}
