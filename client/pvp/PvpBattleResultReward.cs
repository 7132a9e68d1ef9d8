/*
 * Shows whether a fight was won, which items it brought and how the player's place changed. Play
 * fills the panel and makes it active, and that active state is also what IsPlaying reports. The
 * buttons publish messages, which BasePvpTopLayer answers with the detail screen or the end of the
 * fight.
 */
namespace Korvane.Town.Live.Pvp;

/// <summary>What a fight has brought, over the top screen of either contest. Its states are lost and up.</summary>
public sealed class PvpBattleResultReward : Component
{
    [Prototype] public CommonItemTypeThumbnail rewardThumbnail = null!;
    public List<ItemType> rewardOrders = [];
    public Node rankingChange = null!;
    public Text beforeRankingText = null!;
    public Text afterRankingText = null!;
    public Text rankingPointText = null!;
    public Text comboCountText = null!;
    public CommonPushButton closeButton = null!;
    public CommonPushButton resultDetailButton = null!;

    public bool IsPlaying => Node.ActiveSelf;

    ComponentPool Rewards => field ??= new(rewardThumbnail);

    public void Play(IPvpBattleResponse response)
    {
        var (isWin, cup) = (response.BattleResult.IsWin, (response as PvpExBattleResponse)?.battle_result);
        Node.SetActive(true);
        Node.SetState("lost", !isWin);
        (isWin ? SeType.SuccessResult : SeType.FailedResult).Play();

        Rewards.ReturnAll();
        // IndexOf gives -1 for a type that is not listed, which as uint becomes 4294967295, so
        // such items come after the listed ones. Items of the same rank keep the order of the
        // response.
        foreach (var item in response.UpdatedItems.OrderBy(item => (uint)rewardOrders.IndexOf((ItemType)item.type)))
            Rewards.Get<CommonItemTypeThumbnail>().Setup((ItemType)item.type, item.id, item.after_quantity - item.before_quantity);

        // A cup fight shows this even when lost, a duel only when won.
        rankingChange.SetActive(isWin || cup is not null);
        rankingPointText.SetOrHide(cup?.change_point);
        // Null for a duel and for a lost cup fight.
        comboCountText.SetOrHide(isWin ? cup?.combo_count : null);
        if (response.RankingChange is { } change)
            SetupRanking(change.before_attacker_ranking, change.BeforeRankingType, change.after_attacker_ranking);
        else if (cup is not null)
            SetupRanking(cup.before_rank, PvpRankingType.unparticipated, cup.after_rank);
    }

    protected override void OnCreated()
    {
        resultDetailButton.OnClickUp.AddListener(() => TownBroker.Current.Publish(new ClickBattleResultRewardDetailMessage()));
        closeButton.OnClickUp.AddListener(() =>
        {
            // Hidden before the message goes out, so that IsPlaying is already false for its
            // listeners.
            Node.SetActive(false);
            TownBroker.Current.Publish(new StoppedResultRewardScreenMessage());
        });
    }

    void SetupRanking(int before, PvpRankingType beforeType, int after)
    {
        (beforeRankingText.Value, afterRankingText.Value) =
            (PvpPlayerStatus.PlaceText(before, beforeType), PvpPlayerStatus.PlaceText(after));
        // Smaller is better: 12 to 8 is up, 8 to 8 is not. A former place below 1 means there was
        // none, and counts as up too.
        Node.SetState("up", before < 1 || after < before);
    }
}
