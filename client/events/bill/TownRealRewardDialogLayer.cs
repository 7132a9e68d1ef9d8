/*
 * Asks the server for the player's won prizes on entering, fills three groups with them and opens
 * the dialog. The Normal1 answer runs OpenForm, which has FormUrl build the address from the
 * event's id for the form, the player, the world and the unique id that came with the prizes. The
 * badge is hidden and the browser opened after that address has passed the check.
 */
namespace Korvane.Town.Live;

/// <summary>The real things that the player has won in the Grand Bill, and the way to the form that asks where to send them.</summary>
public sealed class TownRealRewardDialogLayer : ViewLayer<RealRewardProperties>
{
    public CommonUniqueDialog dialog = null!;
    public RealRewardCategoryContents overall = null!;
    public RealRewardCategoryContents bestCharacter = null!;
    public RealRewardCategoryContents lottery = null!;
    public Text endAtText = null!;

    RaidRankingEventData? RankingEvent => RaidType.ranking_event.ToGameEvent(Properties.RankingEventId).AsRankingEvent();

    /// <summary>None where the key would travel unprotected.</summary>
    public static Uri? FormUrl(string urlId, string uniqueId)
    {
        // Escaping keeps a character such as & or / within an id from being read as part of the
        // address's structure.
        var address = string.Format(
            Environment.RealRewardUrl, Uri.EscapeDataString(urlId), Uri.EscapeDataString(PlayerEntity.PlayerId),
            WorldSettings.CurrentWorldId, Uri.EscapeDataString(uniqueId));
        // The address must be absolute; https passes for any host, http for a loopback host alone.
        return Uri.TryCreate(address, UriKind.Absolute, out var url) && url is { Scheme: "https" } or { Scheme: "http", IsLoopback: true }
            ? url
            : null;
    }

    protected override void OnLayerEnter() =>
        this.SendFirst(
            new PhysicalRewardTopRequest { ranking_event_id = Properties.RankingEventId }, answer => Show(answer.physical_reward));

    void Show(PhysicalRewardPlayerPhysicalReward won)
    {
        // OfType leaves out null entries as well as converting the type, so a group gets just the
        // rows it can show.
        overall.Setup([.. won.OverallRankingPhysicalRewards.OfType<IPhysicalReward>()]);
        bestCharacter.Setup([.. won.BestCharacterRankingPhysicalRewards.OfType<IPhysicalReward>()]);
        lottery.Setup(
            [.. won.LotteryPhysicalRewards.OfType<LotteryPhysicalRewardData>().Select(row => (row.RewardName, row.RewardQuantity))]);
        endAtText.Set(RankingEvent?.PhysicalRewardEndAt);
        dialog.OnAnswer(ButtonType.Normal1, () => OpenForm(won.unique_id));
        this.OpenUntilClosed(dialog);
    }

    void OpenForm(string uniqueId)
    {
        if (FormUrl(RankingEvent?.PhysicalRewardUrlId ?? "", uniqueId) is not { } url)
        {
            Log.Error("The form for Prizes by Post has no safe address.");
            return;
        }
        // Done after the check, so a press that finds no address leaves the badge on.
        RealRewardBadgeManager.HideBadge(Properties.RankingEventId);
        Browser.OpenUrl(url.AbsoluteUri);
    }
}

/// <summary>The prizes that were won in one way. Without any it is hidden.</summary>
public sealed class RealRewardCategoryContents : Component
{
    public Text titleText = null!;
    public Text rewardsText = null!;

    /// <summary>All stand under the range of the first.</summary>
    public void Setup(IPhysicalReward[] rows)
    {
        // Without rows the title keeps its old text, which doesn't show because the other Setup
        // hides the node. From 1 to 1 reads as a place, from 1 to 3 as a range.
        if (rows is [var first, ..])
            titleText.Set(LocalizationText.Format(
                first.FromRanking == first.ToRanking ? "ranking.place" : "ranking.range", first.FromRanking, first.ToRanking));
        Setup(Array.ConvertAll(rows, row => (row.RewardName, row.RewardQuantity)));
    }

    public void Setup((string Name, int Quantity)[] prizes)
    {
        Node.SetActive(prizes is not []);
        rewardsText.Value = string.Join('\n', prizes.Select(prize =>
            prize.Quantity == 0 ? prize.Name : LocalizationText.Format("post.prize", prize.Name, prize.Quantity)));
    }
}
