/*
 * Wires the event top's link buttons and decides which of them are shown or can be pressed. Link
 * is worked out from currentModel each time it is read, so a press follows the event chosen at
 * that moment. RefreshLinkButtons hides or disables what has no target, and the click handlers
 * rely on that when they use Link without a null check.
 */
using Korvane.Common;
using Korvane.Town.Gacha;

namespace Korvane.Town.Live.GameEvent;

public sealed partial class TownGameEventTopLayer
{
    public CommonPushButton descriptionButton = null!;
    public CommonPushButton rewardButton = null!;
    public CommonPushButton shopButton = null!;
    public CommonPushButton gachaButton = null!;
    public CommonPushButton historyButton = null!;

    /// <summary>The row of the first three.</summary>
    public Node topButtons = null!;

    IGameEventExternalLink? Link => currentModel?.GetExternalLink();

    void WireLinks()
    {
        descriptionButton.OnClickUp.AddListener(() => OpenInformation(Link!.EventDescInformationId));
        rewardButton.OnClickUp.AddListener(OnClickEventReward);
        shopButton.OnClickUp.AddListener(OnClickEventShop);
        gachaButton.OnClickUp.AddListener(OnClickGacha);
        historyButton.OnClickUp.AddListener(OnClickHistory);
        // The gacha and history can also be asked for by message, and these run the same handlers
        // as the buttons.
        this.WhileShown<GameEventTopClickGachaMessage>(TownBroker.Current, _ => OnClickGacha());
        this.WhileShown<GameEventTopClickHistoryMessage>(TownBroker.Current, _ => OnClickHistory());
    }

    void RefreshLinkButtons(GameEventRaidInfo model)
    {
        // Link comes from currentModel and not from the parameter, so currentModel must already be
        // the same event when this is called.
        var link = Link;
        historyButton.Node.SetActive(!model.IsRaidBoss);
        // Without a link the comparison with true fails and the button is hidden.
        gachaButton.Node.SetActive(link?.HasGachaMenuId() == true);
        topButtons.SetActive(link is not null);
        page.Node.SetState("tall", link is null);
        if (link is null)
            return;
        descriptionButton.IsInteractable = link.HasEventDescInformationId();
        shopButton.IsInteractable = link.HasShopMenuId();
        rewardButton.Node.SetActive(model.RaidType is not (RaidType.encore_event or RaidType.raid_boss));
        // Guild and area events open a point reward dialog of their own and need no information
        // id; the other kinds do.
        rewardButton.IsInteractable = model.IsGuildEvent || model.IsAreaEvent || link.HasRewardInformationId();
    }

    /// <summary>
    /// Falls back to menu id 0 when there is no link, since the message can arrive without one.
    /// </summary>
    void OnClickGacha() => ViewDirector.Replace("TownGachaTop", new TownGachaTopProperties { MenuId = Link?.GachaMenuId ?? 0 });

    void OnClickHistory() => ViewDirector.Push("TownGameEventHistoryDialog", new GameEventHistoryProperties().For(Properties));

    /// <summary>
    /// Takes the same cases as the rule for rewardButton.IsInteractable; change the two together.
    /// </summary>
    void OnClickEventReward()
    {
        var model = currentModel!;
        if (model.IsGuildEvent)
            GameEventUtility.ShowPointRewardDialog(
                model.raid_id, model.guild_event.total_guild_point, model.guild_event.rank,
                (AggregationStatus)model.guild_event.ranking_status);
        else if (model.IsAreaEvent)
            GameEventUtility.ShowAreaEventPointRewardDialog(model.raid_id, model.area_event.total_point);
        else
            OpenInformation(Link!.RewardInformationId);
    }

    void OnClickEventShop() => ShopLink.Open(this, ShopMenuType.exchange, Link!.ShopMenuId);

    void OpenInformation(string bodyTextId) => ViewDirector.Push(
        "CommonInformationComponent",
        new CommonInformationProperties { BodyTextId = bodyTextId, DialogTitle = currentModel?.GameEvent?.NameOneliner() });
}
