/*
 * Shows the next reward of a point track: GameEventNextRewardModel picks it from the models and
 * the total, and Setup spreads it over the icons, the gauge and the text.
 */
namespace Korvane.Town.Live.GameEvent;

/// <summary>The next prize of a track, and how far it is.</summary>
public sealed class GameEventLiveResultNextReward : Component
{
    public Gauge gauge = null!;
    public Text nextRewardPointText = null!;
    [Below] public List<CommonItemTypeThumbnail> nextRewards = [];

    public void Setup(IEnumerable<IPointRewardCellModel> models, long totalPoint)
    {
        var next = new GameEventNextRewardModel(models, totalPoint);
        var rewards = next.NextReward?.Rewards ?? [];
        foreach (var (index, icon) in nextRewards.Index())
        {
            // With one reward and three icons, the second and third are switched off; with no next
            // reward, all are.
            icon.Node.SetActive(index < rewards.Length);
            if (index < rewards.Length)
                icon.Setup(rewards[index]);
        }
        gauge.Value = next.IsGetAll ? 1 : next.NextRewardFillAmount;
        nextRewardPointText.Value = next.IsGetAll
            ? LocalizationText.Get("GameEventLiveResultRankingEvent-NoNextPoint")
            : LocalizationText.Format("GameEventLiveResultRankingEvent-NextPoint", next.NextRestRequiredPoint);
    }
}
